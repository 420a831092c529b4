/** The speed of a pointer is that of so many last milliseconds. */
const LAST_MOMENT = 100;

export interface Moment {
  x: number;
  y: number;
  timeStamp: number;
}

/** Points a second along the axis. A pointer that has rested before `now` has no speed. */
export function getSpeed(trail: Moment[], now: Moment, axis: 'x' | 'y'): number {
  const recent = trail.findIndex(({ timeStamp }) => timeStamp > now.timeStamp - LAST_MOMENT);
  const from = recent < 0 ? undefined : trail[Math.max(0, recent - 1)];
  return from ? ((now[axis] - from[axis]) / Math.max(1, now.timeStamp - from.timeStamp)) * 1000 : 0;
}
