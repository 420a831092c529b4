/** Lets a touchable take touches this far beyond its content, without taking room. Browsers know no `hitSlop`. */
export const touchReach = (length: number) => ({ padding: length, margin: -length });

/** Styles an empty view within a touchable whose own style is its caller's: it reaches above and below. */
export const innerTouchReach = (length: number) =>
  ({ position: 'absolute', top: -length, bottom: -length, start: 0, end: 0 }) as const;
