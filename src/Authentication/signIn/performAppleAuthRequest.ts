import { showAppleDialog } from 'platform/appleSignIn';
import { APPLE_AUTHORIZATION_ERRORS } from 'platform/appleSignIn/types';
import { OS } from 'platform/os';
import { random } from 'platform/random';
import { signInOnWeb } from 'platform/webSignIn';
import { hashNonce } from './hashNonce';

const WEB_SIGN_IN_CANCELLED = 'The sign-in with Apple was cancelled';

export interface AppleAnswer {
  identityToken?: string | null;
  nonce: string;
}

/** Asks Apple who the user is: by the system's dialog on iOS, by Apple's web page elsewhere. */
export async function performAppleAuthRequest(): Promise<AppleAnswer> {
  const nonce = random.uuid();
  const hash = await hashNonce(nonce);
  if (OS === 'ios') return { identityToken: (await showAppleDialog(hash)).identityToken, nonce };

  const state = random.uuid();
  const answer = await signInOnWeb('apple', { nonce: hash, state });
  if (!answer) throw new Error(WEB_SIGN_IN_CANCELLED);
  // Any app can send a link that looks like Apple's answer.
  if (answer.state !== state) throw new Error('The answer from Apple does not belong to this sign-in');
  return { identityToken: answer.id_token, nonce };
}

/** Whether the request ended in a way that the user has seen already. */
export function isAppleDismissal(error: unknown): boolean {
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  return APPLE_AUTHORIZATION_ERRORS.includes(code) || message === WEB_SIGN_IN_CANCELLED;
}
