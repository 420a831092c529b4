/** A phone's scroll view keeps the finger that it has taken to itself. */
export const installTouchScrolling = (): void => undefined;
