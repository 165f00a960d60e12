/**
 * What hangs on a character, such as bows, hair and skirts, lags behind her, swings past and comes to rest, whatever moves her.
 * Her clips don't define this: the free end is simulated as a weight on a spring, which pulls it towards its place in the clip.
 */
import { currentTick } from './clip.ts';

/**
 * Where it is fixed and where its free end is, in its own pixels. It turns about the fixed point or, with `bends`, bends to the
 * side by up to that share of its length. All clips of a character that use the same object share one swing, which carries over
 * from one to the next: two ears need an object each.
 */
export interface Hanging {
  readonly from: readonly [x: number, y: number];
  readonly to: readonly [x: number, y: number];
  readonly bends?: number;
}

/** How strongly it is pulled back, and the share of its speed that is left a tick later. */
const [spring, slowing] = [0.14, 0.72];
/** What turns rather than bends gives way by this share of its length at most. */
const turns = 0.3;
/** After more ticks than this without being drawn, or a jump of more pixels than this, everything starts at rest. */
const [maxUndrawnTicks, maxJump] = [8, 100];

export class Swing {
  private tick = -Infinity;
  /** Where its end would be at rest, how far from there it is and how fast it goes, on the stage. */
  private x = 0;
  private y = 0;
  private offX = 0;
  private offY = 0;
  private speedX = 0;
  private speedY = 0;

  /** Bends the matrix of what hangs; `size` is the number of canvas pixels per pixel of the game. */
  bend(matrix: Float64Array, { from, to, bends }: Hanging, size: number): void {
    const [a, b, c, d] = [matrix[0]!, matrix[1]!, matrix[2]!, matrix[3]!];
    const [reachX, reachY] = [to[0] - from[0], to[1] - from[1]];
    const length = Math.hypot(a * reachX + c * reachY, b * reachX + d * reachY) / size;
    this.follow(
      (a * to[0] + c * to[1] + matrix[4]!) / size,
      (b * to[0] + d * to[1] + matrix[5]!) / size,
      (bends ?? turns) * length,
    );

    // How far off its end is in its own pixels, and so how far it is bent or turned
    const [offX, offY] = [this.offX * size, this.offY * size];
    const area = a * d - b * c;
    const [aside, along] = [(d * offX - c * offY) / area, (a * offY - b * offX) / area];
    const bent = bends ? aside / reachY : 0;
    const turn = bends ? 0 : (reachX * along - reachY * aside) / (reachX ** 2 + reachY ** 2);
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const [p, q, r, s] = [a * cos + c * sin, b * cos + d * sin, c * cos - a * sin + a * bent, d * cos - b * sin + b * bent];
    matrix.set([p, q, r, s]);
    matrix[4]! += (a - p) * from[0] + (c - r) * from[1];
    matrix[5]! += (b - q) * from[0] + (d - s) * from[1];
  }

  private follow(x: number, y: number, most: number): void {
    const ticks = currentTick - this.tick;
    // Already done in this tick: a walking figure's skirt is drawn in two parts
    if (ticks === 0) return;
    const [wayX, wayY] = [x - this.x, y - this.y];
    this.tick = currentTick;
    this.x = x;
    this.y = y;
    if (ticks > maxUndrawnTicks || Math.hypot(wayX, wayY) > maxJump) this.offX = this.offY = this.speedX = this.speedY = 0;
    else
      for (let i = 0; i < ticks; i++) {
        this.speedX = slowing * this.speedX - spring * this.offX;
        this.speedY = slowing * this.speedY - spring * this.offY;
        this.offX += this.speedX - wayX / ticks;
        this.offY += this.speedY - wayY / ticks;
        const off = Math.hypot(this.offX, this.offY);
        // Stops a swing that is too small to see: it would be repainted for seconds
        const kept = off > most ? most / off : off + Math.hypot(this.speedX, this.speedY) < 0.05 ? 0 : 1;
        this.offX *= kept;
        this.offY *= kept;
      }
  }
}
