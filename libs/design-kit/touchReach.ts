/** Lets a touchable take touches this far beyond its content, without taking room. Browsers know no `hitSlop`. */
export const touchReach = (length: number) => ({ padding: length, margin: -length });

/** The same above and below a touchable whose own style is its caller's: for an empty view within it. */
export const innerTouchReach = (length: number) =>
  ({ position: 'absolute', top: -length, bottom: -length, start: 0, end: 0 }) as const;
