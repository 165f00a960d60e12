/** A list that is written anew 40 times a second. What stood on it is used again rather than left to the collector. */
export class Reused<T> {
  private readonly things: T[] = [];
  length = 0;

  constructor(private readonly make: () => T) {}

  /** For whoever asks only now and then. */
  get all(): readonly T[] {
    return this.things.slice(0, this.length);
  }

  at(place: number): T {
    return this.things[place]!;
  }

  /** The next thing on the list, as it was when it last stood there. */
  next(): T {
    return (this.things[this.length++] ??= this.make());
  }

  /** Takes one off; the last one moves up to its place. */
  remove(place: number): void {
    const thing = this.things[place]!;
    this.things[place] = this.things[--this.length]!;
    this.things[this.length] = thing;
  }
}
