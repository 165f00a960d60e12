/*
 * Sends the page to the background and back in several situations and compares the sound and
 * activity flags, then derives the device from user agents. Both tests write straight into the
 * shared game state, so each row first sets the fields that it depends on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { controller } from '../src/game/controller.ts';
import { sound } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { getMobileOperatingSystem, isPhone } from '../src/shell/device.ts';
import { onPause, onResume } from '../src/shell/life-cycle.ts';

const playing = {
  isSound: true,
  active: true,
  gameStarted: true,
  isAdPlaying: false,
  Paused: false,
  lockGame: null,
  gameMode: 'landscape',
};

// Each row overrides a few fields of the playing state; isFrozen is what the pause request leaves
// in state.Paused, and the last number is the volume after coming back. Full volume needs sound
// switched on and nothing holding the game: a level that stays paused returns at 0.001, a plain
// screen at 1.
for (const [situation, now, isFrozen, volumeAfter] of [
  ['a level', {}, true, 0.001],
  ['a screen', {}, false, 1],
  ['a screen without sound', { isSound: false }, false, 0.001],
  ['an advertisement', { isAdPlaying: true }, false, 0.001],
  ['a phone held upright', { gameMode: 'portrait', lockGame: 1 }, false, 0.001],
  ['the loading screen', { gameStarted: false, gameMode: undefined }, false, 0.001],
] as const)
  test(`${situation} is silent in the background, and has the right volume after coming back`, () => {
    Object.assign(state, playing, now);
    let asked = false;
    controller.callPause = () => {
      asked = true;
      state.Paused = isFrozen;
    };
    onPause();
    assert.deepEqual([sound.muted, sound.volume, state.active], [true, 0.0001, false]);
    assert.equal(asked, !state.isAdPlaying && state.gameStarted && !state.lockGame);
    onResume();
    assert.deepEqual([sound.muted, sound.volume, state.active], [false, volumeAfter, state.gameStarted]);
  });

test('phones and computers are recognised by their user agent and touch support', () => {
  for (const [agent, isMobile, device, screen = 'without touch'] of [
    ['Linux; Android 14 AppleWebKit Chrome/120 Mobile Safari/537', true, 'Android'],
    ['iPhone; CPU iPhone OS 17 AppleWebKit Mobile', true, 'IOS'],
    ['Macintosh AppleWebKit Version/17 Safari/605', true, 'IOS'],
    ['Macintosh AppleWebKit', true, 'IOS', 'with touch'],
    ['Macintosh AppleWebKit Chrome/120 Safari/537', false, 'windows'],
    ['Windows NT 10.0 AppleWebKit Chrome/120 Safari/537', false, 'windows', 'with touch'],
    ['Android pretending to be an iPhone', true, 'IOS'],
  ] as const) {
    Object.assign(state, { isMobile: isPhone(agent), detectDevice: 'windows' });
    // Without touch this assigns false, which adds nothing. With touch the presence of the
    // property has to be enough, as its value is null; it is deleted again so that the next row
    // does not inherit it.
    Object.assign(globalThis, screen === 'with touch' && { ontouchend: null });
    getMobileOperatingSystem(agent);
    Reflect.deleteProperty(globalThis, 'ontouchend');
    assert.deepEqual([state.isMobile, state.detectDevice], [isMobile, device], agent);
  }
});
