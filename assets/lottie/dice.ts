/** The same numbers from 0 to 1 every time, so that the document never changes. */
export function createDice(seed: number) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return from + (state / 2 ** 32) * (to - from);
  };
}
export type Dice = ReturnType<typeof createDice>;

export const pick = <T>(list: readonly T[], dice: Dice) => list[Math.floor(dice(0, list.length))]!;
