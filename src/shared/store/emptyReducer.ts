const NOTHING = {};

/** Holds the place of a slice whose feature is not part of the app yet, so that every key is settled from the start. */
export const emptyReducer = (state: Record<string, never> = NOTHING): Record<string, never> => state;
