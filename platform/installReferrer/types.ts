/** What the store link from which the app was installed carried; may be empty. Only Android knows. */
export type GetInstallReferrer = () => Promise<string>;
