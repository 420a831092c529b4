/** Calls the listener after each screenshot that the user takes. Gives what ends the listening. */
export type OnScreenshot = (listener: () => void) => () => void;

/** From then on the phone's list of open apps shows nothing that can be read. Screenshots stay possible. */
export type CoverRecentPicture = () => void;
