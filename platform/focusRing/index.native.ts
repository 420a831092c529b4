/** Phones draw their own. */
export const installFocusRing = (): void => undefined;
