import type { Id } from 'src/utils/ids';

/** Each thing has a screen of its own: another one opens above it, and finds nothing that was chosen for the first. */
export const oneForEach =
  <Key extends string>(key: Key) =>
  ({ params }: { params: Record<Key, Id> }): string =>
    String(params[key]);

/** The open screen turns to the next thing: nothing is chosen on it, or the steps after it know of one only. */
export const oneForAll = (): string => '';
