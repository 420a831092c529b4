/** Opens the inbox of the user's mail app. Fails where there is none. */
export type OpenInbox = () => Promise<void>;
