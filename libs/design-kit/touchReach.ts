/** Lets a touchable take touches this far beyond its content, without taking room. Browsers know no `hitSlop`. */
export const touchReach = (length: number) => ({ padding: length, margin: -length });
