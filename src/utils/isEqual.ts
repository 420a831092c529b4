import equal from 'fast-deep-equal';

/** Deep equality of plain data. */
export const isEqual: (a: unknown, b: unknown) => boolean = equal;
