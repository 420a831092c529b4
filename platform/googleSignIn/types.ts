export type GoogleAnswer =
  { type: 'success'; idToken: string } | { type: 'noSavedCredentialFound' } | { type: 'cancelled' };

/** The `code` of errors that callers tell apart. */
export const GoogleStatus = {
  IN_PROGRESS: 'IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
  ONE_TAP_START_FAILED: 'ONE_TAP_START_FAILED',
} as const;

/** Google's dialogs, from the shortest to the longest. The client's id is a setting of the build. */
export interface GoogleSignIn {
  checkPlayServices(): Promise<void>;
  /** One tap on an account that has been used here before. */
  signIn(): Promise<GoogleAnswer>;
  /** One tap on any account of the phone. The nonce is written into the token. */
  createAccount(nonce: string): Promise<GoogleAnswer>;
  presentExplicitSignIn(): Promise<GoogleAnswer>;
  /** Forgets the account that has been used here. */
  signOut(): Promise<void>;
}
