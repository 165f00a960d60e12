/** A list that is rebuilt 40 times a second. It reuses its objects, to spare the garbage collector. */
export class Reused<T> {
  private readonly things: T[] = [];
  length = 0;

  constructor(private readonly make: () => T) {}

  /** A copy, for occasional use. */
  get all(): readonly T[] {
    return this.things.slice(0, this.length);
  }

  at(place: number): T {
    return this.things[place]!;
  }

  /** Extends the list by one object and returns it. It still holds what was last written to it. */
  next(): T {
    return (this.things[this.length++] ??= this.make());
  }

  /** Removes an object; the last one takes its place. */
  remove(place: number): void {
    const thing = this.things[place]!;
    this.things[place] = this.things[--this.length]!;
    this.things[this.length] = thing;
  }
}
