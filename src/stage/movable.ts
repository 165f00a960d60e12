/**
 * Something that has a place. Its timeline sets that until code does; from then on the timeline no longer moves it.
 */
import { field, matrixSize, placed, writeMatrix, type Place, type Pose } from './pose.ts';

export interface Point {
  x: number;
  y: number;
}

export abstract class Movable {
  /** What it stands in. */
  abstract readonly parent: Movable | null;
  /** Where its timeline places it. */
  protected abstract readonly timelinePose: Pose;
  /** Where code has placed it. */
  private ownPose: Pose | null = null;
  /** The same as a matrix. */
  ownMatrix: Float64Array | null = null;

  private get pose(): Pose {
    return this.ownPose ?? this.timelinePose;
  }

  private stand(pose: Pose): void {
    this.ownPose = pose;
    writeMatrix(pose, (this.ownMatrix ??= new Float64Array(matrixSize)));
  }

  private set(which: number, value: number): void {
    const pose = this.ownPose ?? this.timelinePose.slice();
    pose[which] = value;
    this.stand(pose);
  }

  /** Moves it to `place`; what that leaves out stays as it is. */
  place(place: Place): void {
    this.stand(placed(this.pose, place));
  }

  /** Puts it where the other one stands. */
  protected standLike(other: Movable): void {
    this.stand(other.pose.slice());
  }

  get x(): number {
    return this.pose[field.x]!;
  }
  set x(value: number) {
    this.set(field.x, value);
  }
  get y(): number {
    return this.pose[field.y]!;
  }
  set y(value: number) {
    this.set(field.y, value);
  }
  get scaleX(): number {
    return this.pose[field.scaleX]!;
  }
  set scaleX(value: number) {
    this.set(field.scaleX, value);
  }
  get scaleY(): number {
    return this.pose[field.scaleY]!;
  }
  set scaleY(value: number) {
    this.set(field.scaleY, value);
  }
  get rotation(): number {
    return this.pose[field.rotation]!;
  }
  set rotation(value: number) {
    this.set(field.rotation, value);
  }
  get alpha(): number {
    return this.pose[field.alpha]!;
  }
  set alpha(value: number) {
    this.set(field.alpha, value);
  }

  /** Writes its matrix, relative to its parent, to `out`. */
  readMatrix(out: Float64Array): void {
    writeMatrix(this.pose, out);
  }

  /** One of its own points, on the stage. */
  toStage(x: number, y: number): Point {
    this.readMatrix(scratch);
    const [a, b, c, d, e, f] = scratch as unknown as [number, number, number, number, number, number];
    const point = { x: a * x + c * y + e, y: b * x + d * y + f };
    return this.parent ? this.parent.toStage(point.x, point.y) : point;
  }

  /** A point of the stage, in its own pixels. */
  fromStage(x: number, y: number): Point {
    const point = this.parent ? this.parent.fromStage(x, y) : { x, y };
    this.readMatrix(scratch);
    const [a, b, c, d, e, f] = scratch as unknown as [number, number, number, number, number, number];
    const size = a * d - b * c;
    const [dx, dy] = [point.x - e, point.y - f];
    return { x: (d * dx - c * dy) / size, y: (a * dy - b * dx) / size };
  }
}

const scratch = new Float64Array(matrixSize);
