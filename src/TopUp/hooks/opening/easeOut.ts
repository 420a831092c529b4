/** From 0 to 1, fast at first. */
export function easeOut(part: number) {
  'worklet';
  return 1 - (1 - Math.min(Math.max(part, 0), 1)) ** 3;
}
