import { getSpeed, type Moment } from './speed';

const MOST_MOMENTS = 20;

/**
 * Stands in the browser for the gesture library's own module (metro.config.js). That lays a curve through the last
 * moves, and takes a swipe for one backwards if its last move comes late.
 */
export default class VelocityTracker {
  private trail: Moment[] = [];

  add({ x, y, time }: { x: number; y: number; time: number }): void {
    this.trail.push({ x, y, timeStamp: time });
    if (this.trail.length > MOST_MOMENTS) this.trail.shift();
  }

  get velocity(): [x: number, y: number] {
    const now = this.trail.at(-1);
    return now ? [getSpeed(this.trail, now, 'x'), getSpeed(this.trail, now, 'y')] : [0, 0];
  }

  reset(): void {
    this.trail = [];
  }
}
