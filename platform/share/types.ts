/** Opens the phone's share sheet. Fails when it can't be opened; closing it without sharing is no failure. */
export type ShareText = (message: string) => Promise<void>;

/** Opens the share sheet with a text and a picture, which comes as a data URI. */
export type SharePicture = (message: string, picture: string) => Promise<void>;
