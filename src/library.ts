/** Every symbol of the game. Who imports this has the whole library. */
import './cast/mom/eyes.ts';
import './cast/mom/hands.ts';
import './cast/mom/moods.ts';
import './cast/mom/mouth.ts';
import './cast/mom/parts.ts';
import './cast/pemma/parts.ts';
import './cast/rabbit/parts.ts';
import './levels/bedroom/things.ts';
import './levels/garden/things.ts';
import './levels/kitchen/things.ts';
import './levels/living-room/things.ts';
import './props/things.ts';
import './screens/things.ts';

export { library } from './stage/index.ts';
