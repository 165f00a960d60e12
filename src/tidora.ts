/** The library: every clip of the game, and the one that is the whole game. */
import { firstScreens, screens } from './controller/flow.ts';
import { mainStage } from './controller/main-stage.ts';
import { provideGameClips } from './game/controller.ts';
import { expose } from './game/tidora.ts';
import { properties } from './properties.ts';

provideGameClips({ mainStage, screens, firstScreens });
expose({ properties, libraryShared: '%shared%' });
