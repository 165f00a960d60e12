/**
 * What the app around the page offers. An app sets its own as `window.appContainer` before the page's scripts run; in a plain
 * browser a stand-in takes its place.
 */
export interface AppContainer {
  /** Resolves when the app is ready: before, while or after the game loads. */
  readonly ready: Promise<unknown>;
  on(event: 'pause' | 'resume' | 'offline' | 'online', handler: () => void): void;
  /** Each of these may be missing, and `ads` may be set late. The page then shows its own house card and messages. */
  readonly ads?: AdPlugin;
  readonly network?: { readonly connection: string };
  readonly messages?: MessageBar;
}

export type AdKind = 'interstitial' | 'rewardvideo';

interface AdRequest {
  readonly unit: string;
  readonly autoShow: boolean;
  readonly childDirected: 'yes';
}

export interface AdPlugin {
  /** The handler receives the kind of the advertisement, in any letter case. */
  on(event: 'loaded' | 'loadFailed' | 'willPresent' | 'present' | 'dismissed', handler: (kind: string) => void): void;
  request(kind: AdKind, options: AdRequest): void;
  isInterstitialReady(answer: (isReady: boolean) => void): void;
  show(kind: AdKind): void;
  createBanner(options: BannerOptions): void;
}

interface BannerOptions {
  readonly unit: string;
  readonly position: 'bottomCenter';
  readonly overlap: boolean;
  readonly offsetTopBar: boolean;
  readonly background: string;
  readonly childDirected: 'yes';
}

export interface MessageBar {
  show(text: string, duration: 'short' | 'long' | 'endless', button: string, onButton?: () => void): void;
}

/** The value of `connection` while offline. */
export const noConnection = 'none';

/** The container in use. Until the page's first script sets it, it does nothing. */
export const host: { container: AppContainer; fallback: Pick<AppContainer, 'ads' | 'messages'> } = {
  container: { ready: new Promise(() => {}), on() {} },
  /** The page's own replacements for what the container lacks. */
  fallback: {},
};
