/** How it stands with what must have been read before the app may speak of it: until then it is neither 0 nor none. */
export interface Reading {
  /** There is an answer, of this run or an earlier one. */
  isKnown: boolean;
  /** There is none, and the last try has failed. */
  hasFailed: boolean;
  reload: () => unknown;
}

interface Query {
  data?: unknown;
  isError: boolean;
  refetch: () => unknown;
}

export const toReading = ({ data, isError, refetch }: Query): Reading => {
  const isKnown = data !== undefined;
  return { isKnown, hasFailed: isError && !isKnown, reload: refetch };
};

/** The reading of what is whole only with all of its parts. */
export const allOf = (...parts: readonly Reading[]): Reading => ({
  isKnown: parts.every(({ isKnown }) => isKnown),
  hasFailed: parts.some(({ hasFailed }) => hasFailed),
  reload: () => parts.forEach(({ hasFailed, reload }) => hasFailed && void reload()),
});
