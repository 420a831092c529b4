/** After this time the server is believed again: what the app has noted may be wrong. */
const LONGEST_LAG = 5 * 60_000;

/** Whether an answer of now may be from before a change. Phones change their clocks, in both directions. */
export const mayServerLag = (changedAt: number | undefined, now: number): boolean =>
  changedAt !== undefined && Math.abs(now - changedAt) < LONGEST_LAG;
