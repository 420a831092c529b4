const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const onWallClock = (time: number) => time - new Date(time).getTimezoneOffset() * MINUTE;

/** The days between two moments, as a fraction. A day across a change of the clocks counts as one. */
export const wallClockDays = (from: number, to: number) => (onWallClock(to) - onWallClock(from)) / DAY;
