/*
 * Signs in through a web page and turns its answer into the shared answer types. Both ways that
 * can succeed lead through `showPage`; the other steps answer at once.
 */
import { random } from '../random';
import { signInOnWeb } from '../webSignIn';
import type { GoogleAnswer, GoogleSignIn } from './types';

async function showPage(nonce: string): Promise<GoogleAnswer> {
  // Each request has its own state, which the answer must bring back: one that belongs to another
  // request is refused.
  const state = random.uuid();
  const answer = await signInOnWeb('google', { nonce, state });
  if (!answer) return { type: 'cancelled' };
  if (answer.state !== state || !answer.id_token) throw new Error('Google gave no valid answer');
  return { type: 'success', idToken: answer.id_token };
}

/** Without Google's own kit no account is remembered here: every sign-in goes through Google's page. */
export const googleSignIn: GoogleSignIn = {
  checkPlayServices: async () => undefined,
  signIn: async () => ({ type: 'noSavedCredentialFound' }),
  createAccount: showPage,
  presentExplicitSignIn: () => showPage(random.uuid()),
  signOut: async () => undefined,
};
