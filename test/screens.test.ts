/*
 * Walks through the screens as a player would, by pressing buttons at their places on one stage
 * that all tests share. Each test begins with a new welcome screen, presses, lets ticks pass and
 * reads the outcome from the shared state: which screens exist, which music has a handle and which
 * level is current. Buttons take some time before they change the screen, so most presses are
 * followed by a wait. Two presses close together check that the first one wins.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { mainStage } from '../src/controller/main-stage.ts';
import { decideMusic } from '../src/controller/music.ts';
import { controller } from '../src/game/controller.ts';
import { handles, sound } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { tidora } from '../src/game/tidora.ts';
import { volume } from '../src/game/volume.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { catalogue } from '../src/art/catalogue.ts';
import { loadPictures } from '../tools/load-pictures.ts';

// The pictures that touches can hit here
const touchable = Object.entries(catalogue).filter(
  ([name]) => name.startsWith('buttons/') || name === 'screens/welcome-background',
);
await loadPictures(touchable.map(([, [id]]) => id));

const stage = new Stage(new Clip(mainStage));
stage.tick();

/** Lets some milliseconds pass. */
const wait = (length: number) => {
  // Counts 25 milliseconds for each tick and rounds up, so 400 takes 16 ticks and 10 would still
  // take one.
  for (; length > 0; length -= 25) stage.tick();
};
/** Touches a button at its place on the stage. */
const press = (name: string) => {
  // While the panel after a level is up, buttons are looked for in it and not in the screen behind
  // it. Their places are relative to the panel, so its height is added to get a place on the
  // stage.
  const panel = state.levelUp?.child('mc');
  const button = (panel ?? state.currentScreen!).child(name)!;
  const [x, y] = [button.x, button.y + (panel?.y ?? 0)];
  stage.press(x, y);
  stage.release(x, y);
};
const pressTime = 250;

const screens = ['welcome', 'instruction', 'creditScreen', 'levelInstruction', 'currentStep', 'levelUp', 'youWin'] as const;
/**
 * Names come out in the order of the list above, which is why a panel over the welcome screen
 * reads "welcome and levelUp".
 */
const shownScreens = () => screens.filter((screen) => state[screen]).join(' and ');
/**
 * Music is told from other sounds by the ending of its handle's name, and counts as playing while
 * its handle is set. The cast merely satisfies the type of the index.
 */
const music = () => Object.keys(handles).filter((name) => name.endsWith('MSC') && handles[name as 'winMSC']);

describe('the way from screen to screen', () => {
  beforeEach(() => {
    controller.createWelcome();
    wait(50);
  });

  it('the buttons lead through the settings to instructions and credits, back, and on to the level card', () => {
    const steps = [
      ['BtnSetting', 'welcome'],
      ['BtnInstruction', 'instruction'],
      ['BtnBack', 'welcome'],
      ['BtnSetting', 'welcome'],
      ['BtnCredit', 'creditScreen'],
      ['BtnBack', 'welcome'],
      ['BtnPlay', 'levelInstruction'],
    ] as const;
    for (const [button, screen] of steps) {
      press(button);
      wait(400);
      assert.equal(shownScreens(), screen, `after ${button}`);
    }
    assert.deepEqual(music(), ['ingame1MSC']);
  });

  it('only the first button that leaves a screen counts', () => {
    press('BtnSetting');
    wait(400);
    press('BtnPlay');
    // After four ticks the first button has not yet changed the screen, so the second press still
    // finds the welcome screen and has to be ignored.
    wait(100);
    press('BtnInstruction');
    wait(400);
    assert.equal(shownScreens(), 'levelInstruction');
  });

  it('the Play button works at any point of its pulsing animation', () => {
    // Tries eight moments, from 25 to 1250 ms. The welcome screen is made anew for each, so that
    // the pulse is counted from its beginning.
    for (let pulse = 25; pulse < 1400; pulse += 175) {
      controller.createWelcome();
      wait(pulse);
      press('BtnPlay');
      wait(pressTime);
      assert.equal(shownScreens(), 'levelInstruction', `after ${pulse} ms`);
    }
  });

  it('the buttons of the settings open to the right heights', () => {
    press('BtnSetting');
    wait(400);
    const heights = ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => state.welcome!.child(name)!.y.toFixed(2));
    assert.deepEqual(heights, ['343.88', '260.47', '181.45']);
  });

  it('the settings stay open when they are opened again while they close', () => {
    const areShown = () => ['BtnSound', 'BtnInstruction', 'BtnCredit'].map((name) => state.welcome!.child(name)!.visible);
    press('BtnSetting');
    wait(400);
    press('BtnSetting');
    // The third press comes while the buttons are still closing. The long wait after it gives that
    // closing time to finish, which would show if it still hid them at its end.
    wait(150);
    press('BtnSetting');
    wait(600);
    assert.deepEqual(areShown(), [true, true, true]);
    stage.press(400, 420);
    stage.release(400, 420);
    wait(400);
    assert.deepEqual(areShown(), [false, false, false], 'a press beside them should close them');
  });

  it('the sound stays off on every screen, and after a pause, until it is switched on again', () => {
    press('BtnSetting');
    wait(400);
    press('BtnSound');
    wait(pressTime);
    for (const button of ['BtnPlay', 'BtnStart']) {
      press(button);
      wait(pressTime);
      assert.equal(sound.volume, volume.silent);
    }
    controller.callPause();
    controller.callUnpause();
    assert.equal(sound.volume, volume.silent);
    // Making the welcome screen again does not bring the sound back by itself; the same button has
    // to be pressed a second time.
    controller.createWelcome();
    wait(50);
    press('BtnSetting');
    wait(400);
    press('BtnSound');
    wait(pressTime);
    assert.equal(sound.volume, volume.on);
  });
});

describe('the panel after a level', () => {
  /** Shows the panel as after a level, with the next one unlocked or locked. */
  const showPanel = (level: number, isOpen = true) => {
    controller.createWelcome();
    state.currentLevel = level;
    (tidora.showLevelup as () => void)();
    wait(1100);
    if (isOpen) controller.levelupLockUnlock();
  };

  it('only the first button counts', () => {
    for (const second of ['BtnNext', 'BtnReplay']) {
      showPanel(1);
      press('BtnHome');
      wait(100);
      press(second);
      wait(400);
      assert.equal(shownScreens(), 'welcome', `home, then ${second}`);
      // Had Next counted as well, the level would be 2 by now; had Replay counted, the music of
      // the level would play.
      assert.equal(state.currentLevel, 1);
      assert.deepEqual(music(), ['welcomeMSC']);
    }
  });

  it('the Next button works only once the lock is open, and the panel stays usable until then', () => {
    showPanel(1, false);
    press('BtnNext');
    wait(400);
    assert.equal(shownScreens(), 'welcome and levelUp');
    controller.levelupLockUnlock();
    press('BtnNext');
    wait(400);
    assert.equal(shownScreens(), 'levelInstruction');
    // Frames count from 0, so frame 1 is the card of level 2.
    assert.deepEqual([state.currentLevel, state.levelInstruction!.frame], [2, 1]);
  });

  it('the music is silent during the jingle, and then comes back', () => {
    state.currentLevel = 1;
    // Starts the music of level 1 before the panel appears, so that there is a handle whose volume
    // can be followed through the jingle.
    decideMusic();
    showPanel(1);
    assert.equal(handles.ingame1MSC!.volume, 0);
    wait(2100);
    assert.equal(handles.ingame1MSC!.volume, 0.5);
  });

  it('the Replay button starts the same level from its beginning', () => {
    showPanel(1);
    press('BtnReplay');
    wait(400);
    assert.equal(shownScreens(), 'currentStep');
    assert.deepEqual([state.currentLevel, state.levelupDone, music()], [1, false, ['ingame1MSC']]);
  });

  it('the Next button leads to the feast after the last level, and from there a new game can start', () => {
    showPanel(4);
    press('BtnNext');
    wait(400);
    assert.equal(shownScreens(), 'youWin');
    assert.deepEqual(music(), ['winMSC']);
    wait(1000);
    press('BtnPlayAgain');
    // Checked without a tick in between, so it is the later press that must bring back the welcome
    // screen. Once the button has arrived, a single tick is enough.
    assert.equal(shownScreens(), 'youWin', 'the button must not work while it still moves to its place');
    wait(1000);
    press('BtnPlayAgain');
    wait(25);
    assert.equal(shownScreens(), 'welcome');
    assert.equal(state.currentLevel, 1);
  });
});
