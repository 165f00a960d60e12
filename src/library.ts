/** Every symbol of the game. Who imports this has the whole library. */
import './cast/mom/eyes.ts';
import './cast/mom/hands.ts';
import './cast/mom/moods.ts';
import './cast/mom/mouth.ts';
import './cast/mom/parts.ts';
import './cast/pemma/arms.ts';
import './cast/pemma/cookie.ts';
import './cast/pemma/eyes.ts';
import './cast/pemma/hair.ts';
import './cast/pemma/hearts.ts';
import './cast/pemma/moods.ts';
import './cast/pemma/mouths.ts';
import './cast/pemma/parts.ts';
import './cast/rabbit/parts.ts';
import './levels/bedroom/props.ts';
import './levels/bedroom/things.ts';
import './levels/garden/things.ts';
import './levels/kitchen/things.ts';
import './levels/living-room/things.ts';
import './props/clothes-and-toys.ts';
import './props/things.ts';
import './screens/things.ts';
import './speech/mom.ts';
import './speech/pemma.ts';

export { library } from './stage/index.ts';
