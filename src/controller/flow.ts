/**
 * The order of the screens: welcome, from where instructions and credits open; then card, level and level-up panel for each
 * level; and the feast after the last one.
 */
import { loadAd, playAd } from '../ads/ads.ts';
import type { Level } from '../game/level.ts';
import { page } from '../game/page.ts';
import { handles, sound, stopSounds } from '../game/sounds.ts';
import { resetGame, state } from '../game/state.ts';
import { volume } from '../game/volume.ts';
import { bedroomRules } from '../levels/bedroom/level.ts';
import { bedroom } from '../levels/bedroom/scene.ts';
import { gardenRules } from '../levels/garden/level.ts';
import { garden } from '../levels/garden/scene.ts';
import { kitchenRules } from '../levels/kitchen/level.ts';
import { kitchen } from '../levels/kitchen/scene.ts';
import { livingRoomRules } from '../levels/living-room/level.ts';
import { livingRoom } from '../levels/living-room/scene.ts';
import { creditsScreen } from '../screens/credits.ts';
import { instructionsScreen } from '../screens/instructions.ts';
import { levelCard } from '../screens/level-card.ts';
import { levelUpPanel } from '../screens/level-up.ts';
import { welcomeScreen } from '../screens/welcome.ts';
import { winScreen } from '../screens/win.ts';
import { after, Clip, ease, tween, type ClipSymbol, type Part } from '../stage/index.ts';
import { createStep } from './level.ts';
import { decideMusic, playJingle, playMusic, stopLoopSFX, stopOtherMusic } from './music.ts';
import { press, pressSilently } from './press.ts';
import { clearStage, leave, nameButtons, showPointerOverButtons, showScreen, type ButtonActions } from './screens.ts';
import { fanButtons, spreadFan } from './settings-fan.ts';
import { setSound, toggleSound } from './sound-switch.ts';

/** The levels in their order. */
export const levels: readonly (readonly [scene: ClipSymbol, rules: Level])[] = [
  [kitchen, kitchenRules],
  [bedroom, bedroomRules],
  [livingRoom, livingRoomRules],
  [garden, gardenRules],
];

/** Everything that is ever put on the stage, including the levels. */
export const screens: readonly ClipSymbol[] = [
  welcomeScreen,
  instructionsScreen,
  creditsScreen,
  levelCard,
  levelUpPanel,
  winScreen,
  ...levels.map(([scene]) => scene),
];

/** What a new game may show soon: a child gets to the first room quickly. */
export const firstScreens: readonly (ClipSymbol | Part)[] = [
  welcomeScreen,
  instructionsScreen,
  creditsScreen,
  levelCard.atFrame(0),
  kitchen,
];

/** Starts a new game, but not its music. */
export function createWelcome(): void {
  resetGame();
  page.preparePictures(firstScreens);
  if (handles.welcomeMSC) handles.welcomeMSC.volume = 1;
  const screen = showScreen('welcome', welcomeScreen, {
    BtnPlay: createLevelInstruction,
    BtnInstruction: createInstruction,
    BtnCredit: createCreditScreen,
  });
  nameButtons(screen, ['BtnSetting', 'BtnSound']);
  for (const name of fanButtons) screen.child(name)!.visible = false;
  screen.on('click', ({ name, target }) => {
    if (name === 'BtnSetting') {
      press(target);
      spreadFan(screen, !state.setting_open);
    } else if (name === 'BtnSound') pressSilently(target, toggleSound);
    else if (!name && state.setting_open) spreadFan(screen, false);
  });
  tween(screen.child('BtnPlay')!)
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, ease.quadInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, ease.quadInOut)
    .forever();
  loadAd('rewardvideo', false);
}

function createInstruction(): void {
  showScreen('instruction', instructionsScreen, { BtnBack: createWelcome });
}

function createCreditScreen(): void {
  showScreen('creditScreen', creditsScreen, { BtnBack: createWelcome });
}

/** Shows the card that introduces the next level. */
export function createLevelInstruction(): void {
  const { currentLevel, maxLevel } = state;
  const card = levelCard.atFrame(currentLevel - 1);
  const next = currentLevel < maxLevel ? levelCard.atFrame(currentLevel) : winScreen;
  page.preparePictures([card, levels[currentLevel - 1]![0], levelUpPanel, next]);
  showScreen('levelInstruction', levelCard, { BtnStart: startGame }).goToAndStop(currentLevel - 1);
  decideMusic();
}

export function startGame(): void {
  const [scene, rules] = levels[state.currentLevel - 1]!;
  clearStage();
  createStep(scene, rules, showLevelup);
  setSound();
}

/** The panel drops over the finished level. */
export function showLevelup(): void {
  state.levelupDone = true;
  playJingle();
  const overlay = new Clip(levelUpPanel);
  state.root!.add(overlay);
  state.levelUp = overlay;
  const panel = overlay.child('mc')!;
  tween(panel).to({ y: 20 }, 1000, ease.backOut);
  tween(overlay.child('alphaPatch')!).to({ alpha: 0.5 }, 500, ease.backOut);

  const actions: ButtonActions = {
    BtnHome() {
      playMusic('welcome', 'welcomeSound');
      createWelcome();
    },
    BtnReplay() {
      startGame();
      decideMusic();
    },
    BtnNext() {
      state.currentLevel++;
      if (state.currentLevel <= state.maxLevel) createLevelInstruction();
      else createWinScreen();
    },
  };
  nameButtons(panel, Object.keys(actions));
  showPointerOverButtons(overlay);
  overlay.on('press', ({ name = '', target }) => {
    const action = actions[name];
    if (!action) return;
    if (name === 'BtnNext') {
      const lock = panel.child('lockMC')!;
      if (state.isAdPlaying) return;
      if (lock.label === 'lock') return askForReward(lock);
    }
    stopLoopSFX();
    // On the way to the next level the music plays on until the card starts another
    if (name !== 'BtnNext') stopOtherMusic();
    stopSounds('levelupSND');
    leave(overlay, target, action);
  });
}

/** The next level opens as soon as a reward video begins. */
function askForReward(lock: Clip): void {
  // From now on presses on the lock reach the button below
  lock.mouseEnabled = false;
  stopSounds('levelupSND');
  playAd('rewardvideo', 'levelup');
}

export function levelupLockUnlock(): void {
  state.levelUp?.child('mc')!.child('lockMC')!.goToAndStop('unlock');
}

/** All four rooms are tidy. The button that leads back appears a little later, when everybody has seen the feast. */
export function createWinScreen(): void {
  page.preparePictures([winScreen, welcomeScreen]);
  const screen = showScreen('youWin', winScreen, {});
  playMusic('win', 'winSound');
  const button = screen.child('BtnPlayAgain')!;
  const { x } = button;
  button.place({ x: 1000, y: 430, scale: 0.7 });
  after(1500, () => {
    tween(button)
      .to({ x }, 300, ease.backOut)
      .call(() => nameButtons(screen, ['BtnPlayAgain']));
  });
  screen.on('click', ({ name }) => {
    if (name !== 'BtnPlayAgain') return;
    playAd('interstitial', 'welcome');
    playMusic('welcome', 'welcomeSound');
    if (state.isAdPlaying) sound.volume = volume.silent;
    createWelcome();
  });
}
