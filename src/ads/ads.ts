/**
 * Full-screen advertisements, and messages about the connection. After every level a reward video unlocks the next one as soon
 * as the video starts; an interstitial may be shown when the player starts over.
 */
import { host, noConnection, type AdKind, type AdPlugin, type MessageBar } from '../container/container.ts';
import { controller } from '../game/controller.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';
import { settings } from '../settings.ts';

export const ads = {
  /** What follows the advertisement: the next level or the welcome screen. */
  actionOnClose: '' as '' | 'levelup' | 'welcome',
  isRewardLoaded: false,
  isRewardLoading: false,
  isInterstitialReady: false,
  isInterstitialLoading: false,
};

const flags = {
  rewardvideo: { loaded: 'isRewardLoaded', loading: 'isRewardLoading' },
  interstitial: { loaded: 'isInterstitialReady', loading: 'isInterstitialLoading' },
} as const;

function setStatus(kind: AdKind, status: 'idle' | 'loading' | 'loaded'): void {
  ads[flags[kind].loaded] = status === 'loaded';
  ads[flags[kind].loading] = status === 'loading';
}

/** Plugins name the kinds in any letter case. */
function fullScreenKind(adType: string): AdKind | undefined {
  const kind = adType.toLowerCase();
  return kind in flags ? (kind as AdKind) : undefined;
}

// The plugin

let isDeviceReady = false;
let plugin: AdPlugin | undefined;
/** Advertisements that were requested before there was a plugin, each with its `autoShow`. */
const wanted = new Map<AdKind, boolean>();

export function initAd(): void {
  isDeviceReady = true;
  if (!host.container.ads) alert('The advertising plugin is not ready');
  findPlugin();
}

/**
 * Some containers provide the plugin late, and some never: until then, the house card unlocks the next level. So this is called
 * for each new advertisement. It adds the listeners when it first finds the plugin.
 */
function findPlugin(): AdPlugin | undefined {
  const found = host.container.ads ?? host.fallback.ads;
  if (!isDeviceReady || !found || found === plugin) return plugin;
  plugin = found;
  // Forgets what the house card had loaded
  setStatus('rewardvideo', 'idle');
  setStatus('interstitial', 'idle');
  plugin.on('loaded', onLoaded);
  plugin.on('loadFailed', onLoadFailed);
  plugin.on('willPresent', onWillPresent);
  plugin.on('present', onPresent);
  plugin.on('dismissed', onDismissed);
  for (const [kind, autoShow] of wanted) loadAd(kind, autoShow);
  wanted.clear();
  return plugin;
}

function onLoaded(adType: string): void {
  const kind = fullScreenKind(adType);
  if (!kind) return;
  setStatus(kind, 'loaded');
  if (kind === 'interstitial') loadAd('rewardvideo', false);
}

function onLoadFailed(adType: string): void {
  console.warn(`No ${adType} has loaded`);
  const kind = fullScreenKind(adType);
  if (!kind) return;
  setStatus(kind, 'idle');
  if (kind === awaited?.kind) giveUp(kind);
}

function onWillPresent(adType: string): void {
  stopWaiting();
  if (fullScreenKind(adType)) state.isAdPlaying = true;
  sound.muted = true;
  sound.volume = volume.low;
}

function onPresent(adType: string): void {
  onWillPresent(adType);
  if (fullScreenKind(adType) === 'rewardvideo' && ads.actionOnClose === 'levelup') controller.levelupLockUnlock();
}

function onDismissed(adType: string): void {
  const kind = fullScreenKind(adType);
  if (!kind) return;
  close(kind);
  const wasLastLevel = kind === 'rewardvideo' && ads.actionOnClose === 'levelup' && state.currentLevel >= state.maxLevel;
  loadAd(wasLastLevel ? 'interstitial' : 'rewardvideo', false);
}

function close(kind: AdKind): void {
  stopWaiting();
  setStatus(kind, 'idle');
  // In the background it stays quiet until the app comes back
  sound.muted = !state.active;
  state.isAdPlaying = false;
  if (mayBeHeard()) sound.volume = volume.on;
}

// Advertisements that do not appear when they should

/** Milliseconds after which an advertisement that has not appeared is given up. */
const patience = 6000;
let awaited: { kind: AdKind; timer: ReturnType<typeof setTimeout> } | null = null;

function show(kind: AdKind): void {
  state.isAdPlaying = true;
  awaited = { kind, timer: setTimeout(giveUp, patience, kind) };
  plugin!.show(kind);
}

function stopWaiting(): void {
  clearTimeout(awaited?.timer);
  awaited = null;
}

/** The game goes on, and a new advertisement is loaded for the next try. The next level stays locked. */
function giveUp(kind: AdKind): void {
  close(kind);
  loadAd(kind, false);
}

// What the game asks for

/** Loads an advertisement, unless one has loaded or is loading. */
export function loadAd(adType: string, autoShow: boolean): void {
  const kind = fullScreenKind(adType);
  if (!kind || ads[flags[kind].loaded] || ads[flags[kind].loading]) return;
  if (!findPlugin()) {
    wanted.set(kind, autoShow);
    return;
  }
  setStatus(kind, 'loading');
  plugin!.request(kind, { unit: settings.admobid[kind], autoShow, childDirected: 'yes' });
}

export function playAd(adType: string, closeAction: 'levelup' | 'welcome'): void {
  ads.actionOnClose = closeAction;
  if (!plugin) return;
  switch (adType.toLowerCase()) {
    case 'interstitial':
      plugin.isInterstitialReady((isReady) => isReady && show('interstitial'));
      break;
    case 'rewardvideo':
      if (ads.isRewardLoaded) {
        sound.muted = true;
        show('rewardvideo');
      } else if (closeAction === 'levelup') {
        state.isAdPlaying = false;
        if (isOffline()) startInternet();
        else waitForReward();
      }
      break;
    case 'banner':
      createSelectedBanner();
  }
}

export function createSelectedBanner(): void {
  findPlugin()?.createBanner({
    unit: settings.admobid.banner,
    position: 'bottomCenter',
    overlap: false,
    offsetTopBar: false,
    background: 'black',
    childDirected: 'yes',
  });
}

// The connection

export const checkConnection = (): string | undefined => host.container.network?.connection;

const showMessage: MessageBar['show'] = (...message) => (host.container.messages ?? host.fallback.messages)?.show(...message);

const isOffline = () => checkConnection() === noConnection;

function waitForReward(): void {
  showMessage('Reward is loading...', 'long', 'Dismiss');
  loadAd('rewardvideo', false);
}

export function startInternet(): void {
  showMessage('Internet is required to fetch you the reward', 'endless', 'Ok', () => {
    if (isOffline()) startInternet();
    else if (ads.actionOnClose === 'levelup' && !ads.isRewardLoaded) waitForReward();
  });
}

export function onOnline(): void {
  if (state.gameStarted) showMessage('Connected', 'short', 'Done');
}

export function onOffline(): void {
  showMessage('Turn on Data/Wi-Fi!', 'endless', 'OK');
}
