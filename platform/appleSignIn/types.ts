/** The `code`s with which the system's dialog ends without a sign-in. It has told the user what there is to tell. */
export const APPLE_AUTHORIZATION_ERRORS: readonly unknown[] = [
  'ERR_REQUEST_CANCELED',
  'ERR_REQUEST_FAILED',
  'ERR_INVALID_RESPONSE',
  'ERR_REQUEST_NOT_HANDLED',
  'ERR_REQUEST_UNKNOWN',
];

/** The system's own dialog on iOS, asking for e-mail address and name. Elsewhere Apple has a web page. */
export type ShowAppleDialog = (nonce: string) => Promise<{ identityToken: string | null }>;
