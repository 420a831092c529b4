/** Calls the listener after each screenshot that the user takes. Gives what ends the listening. */
export type OnScreenshot = (listener: () => void) => () => void;

/** Has the phone's list of open apps show nothing that can be read. Screenshots stay possible. */
export type CoverRecentPicture = () => void;
