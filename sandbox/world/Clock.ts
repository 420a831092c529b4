/** The world's time: the system's, or any other source's, plus what it was moved ahead. */
export class Clock {
  private ahead = 0;

  constructor(private readonly source: () => number = Date.now) {}

  /** Milliseconds since the epoch. */
  now(): number {
    return this.source() + this.ahead;
  }

  /** Time only moves forward: blocks, quotes and lock-ups rely on that. */
  advance(milliseconds: number): void {
    this.ahead += Math.max(milliseconds, 0);
  }
}
