/*
 * Builds the seated Mom of the last screen: her own body group and eyes are set over the pose
 * `merrySeated`, and `breathing` makes the clip from it.
 */
import { picture } from '../art/words.ts';
import { seatedEyesAside } from '../cast/mom/eyes.ts';
import { breathing, merrySeated } from '../cast/mom/breath.ts';
import { momDressSeated, momDressSeatedBack } from '../cast/mom/parts.ts';
import { seated } from '../cast/mom/seated.ts';
import { group, symbol } from '../stage/index.ts';

const legs = symbol('momsittinglegjhjh', {
  layers: [
    picture('mom/legs/mom-seated-leg-near').at({ x: -19.1, y: -56.4, scale: 0.343 }),
    picture('mom/legs/mom-seated-leg-far').at({ x: -41.2, y: -65.8, scale: [0.44, 0.444] }),
  ],
});

/**
 * The legs lie between the front and the back of the dress, so the front covers them.
 */
const body = group({
  layers: [
    momDressSeated.at({ x: 78.3, y: 48.3, scale: 0.591, mirrored: true }),
    legs.at({ x: 59, y: 156.5, reg: [0, -0.5] }),
    momDressSeatedBack.at({ x: 44.8, y: 129.1 }),
  ],
});

/** Mom at the feast: she sits, rocks with laughter and looks at Pemma. */
export const momAtFeast = breathing('Mom_sitinghappyWIN', seated, { ...merrySeated, body, eyes: seatedEyesAside });
