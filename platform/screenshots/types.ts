/** Calls the listener after each screenshot that the user takes. Gives what ends the listening. */
export type OnScreenshot = (listener: () => void) => () => void;
