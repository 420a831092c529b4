/** Servers send ids as numbers or as texts; links and flags always bring texts. */
export type Id = string | number;

export const isSameId = (one: Id | undefined, other: Id | undefined): boolean =>
  one !== undefined && String(one) === String(other);
