/** Opens the phone's share sheet. Fails when it can't be opened; closing it without sharing is no failure. */
export type ShareText = (message: string) => Promise<void>;

/** The same with a picture, which comes as a data URI. */
export type SharePicture = (message: string, picture: string) => Promise<void>;
