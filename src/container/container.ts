/**
 * What the app around the page offers. An app sets its own as `window.appContainer` before the page's scripts run; in a plain
 * browser a stand-in takes its place.
 */
export interface AppContainer {
  /** Comes when the app is ready, before, during or after the loading. */
  readonly ready: Promise<unknown>;
  on(event: 'pause' | 'resume' | 'offline' | 'online', handler: () => void): void;
  /** Each of these may be missing, and the advertising may come late. The page has a house card and messages of its own. */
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
  /** Every event tells the kind of its advertisement. */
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

/** What `connection` says without one. */
export const noConnection = 'none';

/** Nobody is there until the page's first script has looked around; in tests, nobody at all. */
export const around: { container: AppContainer; spare: Pick<AppContainer, 'ads' | 'messages'> } = {
  container: { ready: new Promise(() => {}), on() {} },
  /** What the page itself does in the place of what the container lacks. */
  spare: {},
};
