export type WebProvider = 'google' | 'apple';

export interface WebSignInRequest {
  /** Written into the identity token. */
  nonce: string;
  /** Comes back with the answer, which tells that it answers this request. */
  state: string;
}

export interface WebSignInAnswer {
  id_token?: string;
  state?: string;
}

/** Shows a provider's sign-in page. Gives nothing when the user has left it. */
export type SignInOnWeb = (
  provider: WebProvider,
  request: WebSignInRequest,
) => Promise<WebSignInAnswer | null>;

/** Where the maker's redirect page sends the answer. It holds a token, and is no link for the app's routes. */
export const ANSWER_LINK = 'roziv://auth/callback';
