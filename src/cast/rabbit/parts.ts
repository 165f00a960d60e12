/** The single pictures that the rabbit is put together from, each with the point about which it turns. */
import { cutout, cutoutOnFirst } from '../../art/words.ts';

/**
 * The turning point is the origin, and x and y say where the picture's corner lies from there.
 * They are not scaled along, so a new scale needs new offsets in proportion.
 */
export const rabbitHead = cutout('Mc_Rabbit_face', 'animals/rabbit/rabbit-head', { x: -47.3, y: -44.1, scale: [0.292, 0.298] });
export const rabbitEar = cutout('Mc_Rabbit_ear', 'animals/rabbit/rabbit-ear', { x: 0.2, y: -59.4, scale: 0.197 });
export const rabbitBody = cutoutOnFirst(3, 'Mc_Rabbit_body', 'animals/rabbit/rabbit-body', { x: -65.1, y: -43.3, scale: [0.296, 0.297] });
export const rabbitArm = cutout('Mc_rabbit_arm', 'animals/rabbit/rabbit-arm', { x: -12.8, y: -19.8, scale: 0.199 });
export const rabbitTail = cutout('Mc_Rabbit_teal', 'animals/rabbit/rabbit-tail', { x: -10.8, y: -17.4, scale: 0.198 });
/**
 * At scale 0.5, offsets of -9 and -9.5 put the turning point 18 by 19 pixels into the picture.
 */
export const rabbitIris = cutout('Symbol33', 'animals/rabbit/rabbit-iris', { x: -9, y: -9.5, scale: 0.5 });
export const rabbitTear = cutout('Symbol35', 'animals/rabbit/rabbit-tear', { x: -10, y: -4, scale: 0.6 });
