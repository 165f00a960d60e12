/*
 * Checks how the advertising wrapper `ads.ts` drives a plugin, and what that does to sound,
 * messages and the lock on the next level. `start` puts a fake plugin, network and message box
 * into the shared `host`, resets the shared `state` and `sound`, and imports a fresh wrapper. A
 * test then calls the wrapper as the game would, plays the plugin's part with `fire`, and compares
 * the log in `calls` with the requests it expects. Time is mocked, so timeouts pass when a test
 * ticks the clock.
 */
import assert from 'node:assert/strict';
import { beforeEach, mock, test } from 'node:test';
import { host, type AdPlugin } from '../src/container/container.ts';
import { controller } from '../src/game/controller.ts';
import { sound } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';

type AdEvent = Parameters<AdPlugin['on']>[0];

/** A fake advertising plugin, which logs what it is asked to do. `fire` sends an event to the game. */
class FakePlugin implements AdPlugin {
  readonly calls: string[] = [];
  readonly requests: { autoShow: boolean }[] = [];
  /**
   * Tracks interstitials only: `loaded` sets it, and any other event of that kind clears it again,
   * so one load covers one showing.
   */
  private isReady = false;
  private readonly handlers: [AdEvent, (kind: string) => void][] = [];

  on(event: AdEvent, handler: (kind: string) => void): void {
    this.handlers.push([event, handler]);
  }
  fire(event: AdEvent, kind: string): void {
    if (kind === 'interstitial') this.isReady = event === 'loaded';
    // Handlers run before `fire` returns, so a test can assert on the next line without waiting.
    for (const [heard, handler] of this.handlers) if (heard === event) handler(kind);
  }
  request(kind: string, options: { autoShow: boolean }): void {
    this.calls.push(`load ${kind}`);
    this.requests.push(options);
  }
  isInterstitialReady(answer: (isReady: boolean) => void): void {
    // Answers at once, within the call, although the interface would let a plugin answer later.
    answer(this.isReady);
  }
  show(kind: string): void {
    this.calls.push(`show ${kind}`);
  }
  /**
   * Leaves no entry in `calls`, so the expected logs do not depend on banners.
   */
  createBanner(): void {}
}

/**
 * `start` replaces these before each test. Helpers and table rows must read them when they run,
 * not keep a copy from when the file loads.
 */
let plugin: FakePlugin;
let messages: { text: string; press?: () => void }[];
let connection: string;
let wrapper: typeof import('../src/ads/ads.ts');
let unlocked: number;

/** Loads a fresh copy of `ads.ts`, in the state in which the page starts. */
async function start({ houseCard }: { houseCard?: FakePlugin } = {}) {
  plugin = new FakePlugin();
  messages = [];
  connection = 'wifi';
  unlocked = 0;
  // The wrapper is imported anew for each test, but `state` and `sound` are single shared objects,
  // so what an earlier test left in them must be overwritten here.
  Object.assign(state, { isSound: true, active: true, isAdPlaying: false, lockGame: null, Paused: false, currentLevel: 1 });
  Object.assign(sound, { volume: 1, muted: false });
  controller.levelupLockUnlock = () => unlocked++;
  host.container = {
    ready: Promise.resolve(),
    on() {},
    ads: houseCard ? undefined : plugin,
    network: {
      // A getter, so that a test can change `connection` after the container was built and the
      // wrapper sees the new value at its next look.
      get connection() {
        return connection;
      },
    },
    messages: { show: (text, _duration, _button, press) => void messages.push({ text, press }) },
  };
  // Without a house card both the fallback and its `ads` are set anew, so a card from an earlier
  // test cannot linger.
  host.fallback = { ads: houseCard };
  // Node caches modules by their full URL. The random query makes each URL new, so the variables
  // inside `ads.ts` start afresh.
  wrapper = await import(`../src/ads/ads.ts?${Math.random()}`);
}

// The arrow returns the promise of `start`, so a test begins only after the import has finished.
beforeEach(() => start());
mock.timers.enable({ apis: ['setTimeout'] });

/**
 * The default for `by` is evaluated at each call, so it is the plugin of the running test.
 */
const loaded = (kind: 'rewardvideo' | 'interstitial', by = plugin) => {
  wrapper.loadAd(kind, false);
  by.fire('loaded', kind);
};
const soundState = () => ({ isAdPlaying: state.isAdPlaying, muted: sound.muted, volume: sound.volume });
const withoutAd = { isAdPlaying: false, muted: false, volume: 1 };

test('a reward video unlocks the next level when it starts; when it ends, the sound returns and the next video loads', () => {
  wrapper.initAd();
  loaded('rewardvideo');
  // The kind is in mixed case here, while the log below expects lower case: the wrapper has to
  // accept both.
  wrapper.playAd('RewardVideo', 'levelup');
  assert.equal(unlocked, 0);
  // Both events of one start are sent. The count of 1 below shows that together they unlock a
  // single level.
  plugin.fire('willPresent', 'rewardvideo');
  plugin.fire('present', 'rewardvideo');
  assert.equal(unlocked, 1);
  assert.deepEqual(soundState(), { isAdPlaying: true, muted: true, volume: 0.001 });
  plugin.fire('dismissed', 'rewardvideo');
  assert.deepEqual(soundState(), withoutAd);
  // The second load follows from `dismissed`; the test does not ask for it.
  assert.deepEqual(plugin.calls, ['load rewardvideo', 'show rewardvideo', 'load rewardvideo']);
});

test('after the last level an interstitial loads and shows, but unlocks nothing', () => {
  wrapper.initAd();
  state.currentLevel = 4;
  loaded('rewardvideo');
  wrapper.playAd('rewardvideo', 'levelup');
  plugin.fire('dismissed', 'rewardvideo');
  // The fake has not fired `loaded` for an interstitial yet, so it reports that none is ready and
  // nothing may play.
  wrapper.playAd('interstitial', 'welcome');
  assert.equal(state.isAdPlaying, false, 'it should not play before it has loaded');
  plugin.fire('loaded', 'interstitial');
  wrapper.playAd('interstitial', 'welcome');
  plugin.fire('present', 'interstitial');
  assert.equal(unlocked, 0);
  assert.deepEqual(plugin.calls.slice(2), ['load interstitial', 'load rewardvideo', 'show interstitial']);
});

test('while the reward video loads, every press shows a message, and only one request is sent', () => {
  wrapper.initAd();
  // `loaded` is never fired, so all three presses meet a request that is still pending.
  for (let i = 0; i < 3; i++) wrapper.playAd('rewardvideo', 'levelup');
  assert.deepEqual(
    messages.map(({ text }) => text),
    Array(3).fill('Reward is loading...'),
  );
  assert.deepEqual(plugin.calls, ['load rewardvideo']);
});

test('without a connection the message comes back until there is one; the video then loads, but does not show by itself', () => {
  wrapper.initAd();
  connection = 'none';
  wrapper.playAd('rewardvideo', 'levelup');
  // Still offline, so this press brings the same message again as `messages[1]`. The press on that
  // one, with wifi back, starts the loading.
  messages[0]!.press!();
  connection = 'wifi';
  messages[1]!.press!();
  assert.deepEqual(
    messages.map(({ text }) => text),
    ['Internet is required to fetch you the reward', 'Internet is required to fetch you the reward', 'Reward is loading...'],
  );
  assert.equal(plugin.requests[0]!.autoShow, false);
});

// Each row becomes a test of its own. `happens` is a function because it must act on the plugin
// and the clock of that test, after the video was asked to show.
for (const [fault, happens] of [
  ['never starts', () => mock.timers.tick(10_000)],
  ['fails after it had loaded', () => plugin.fire('loadFailed', 'rewardvideo')],
] as const)
  test(`when a video ${fault}, the game goes on, the next level stays locked, and another video loads`, () => {
    wrapper.initAd();
    loaded('rewardvideo');
    wrapper.playAd('rewardvideo', 'levelup');
    happens();
    assert.deepEqual(soundState(), withoutAd);
    assert.equal(unlocked, 0);
    assert.deepEqual(plugin.calls, ['load rewardvideo', 'show rewardvideo', 'load rewardvideo']);
  });

test('when a video never starts and the app is in the background, the sound stays off', () => {
  wrapper.initAd();
  loaded('rewardvideo');
  wrapper.playAd('rewardvideo', 'levelup');
  state.active = false;
  mock.timers.tick(10_000);
  // The advertisement counts as over, but the mute remains because `active` is false.
  assert.deepEqual([state.isAdPlaying, sound.muted], [false, true]);
});

test('a video that starts in time may run for any length of time', () => {
  wrapper.initAd();
  loaded('rewardvideo');
  wrapper.playAd('rewardvideo', 'levelup');
  plugin.fire('willPresent', 'rewardvideo');
  // `willPresent` alone must be enough to call off the timeout: sixty seconds is six times the
  // wait that ends a video that never starts.
  mock.timers.tick(60_000);
  assert.equal(state.isAdPlaying, true);
});

test('a video that is requested before the plugin is ready loads as soon as it is', () => {
  wrapper.loadAd('rewardvideo', false);
  assert.deepEqual(plugin.calls, []);
  wrapper.initAd();
  assert.deepEqual(plugin.calls, ['load rewardvideo']);
});

test('without a plugin there is an alert and the house card shows instead; a plugin that arrives later takes over', async () => {
  const card = new FakePlugin();
  // Runs `start` a second time, after the one in `beforeEach`, now with no plugin in the container
  // and the card as fallback.
  await start({ houseCard: card });
  const alert = mock.fn();
  Object.assign(globalThis, { alert });
  wrapper.initAd();
  assert.equal(alert.mock.callCount(), 1);
  loaded('rewardvideo', card);
  Object.assign(host.container, { ads: plugin });
  // First pass: the card plays and the count becomes 1. By its end the plugin must have been asked
  // for a video, which `loaded` then completes. Second pass: the plugin plays and the count
  // becomes 2.
  for (const [times, shown] of [card, plugin].entries()) {
    wrapper.playAd('rewardvideo', 'levelup');
    shown.fire('present', 'rewardvideo');
    assert.equal(unlocked, times + 1);
    shown.fire('dismissed', 'rewardvideo');
    plugin.fire('loaded', 'rewardvideo');
  }
  assert.deepEqual(card.calls, ['load rewardvideo', 'show rewardvideo']);
  assert.deepEqual(plugin.calls, ['load rewardvideo', 'show rewardvideo', 'load rewardvideo']);
});

for (const [why, now] of [
  ['the phone is held upright', { lockGame: 1 }],
  ['the game is paused', { Paused: true }],
  ['sound is switched off', { isSound: false }],
] as const)
  test(`the sound stays off after an advertisement while ${why}`, () => {
    wrapper.initAd();
    loaded('rewardvideo');
    wrapper.playAd('rewardvideo', 'levelup');
    plugin.fire('present', 'rewardvideo');
    // The change comes while the advertisement runs, so the wrapper has to look at the state when
    // it ends, not when it starts.
    Object.assign(state, now);
    plugin.fire('dismissed', 'rewardvideo');
    // Here the mute is lifted and the low volume keeps the game quiet, unlike in the background,
    // where the mute itself stays.
    assert.deepEqual(soundState(), { isAdPlaying: false, muted: false, volume: 0.001 });
  });
