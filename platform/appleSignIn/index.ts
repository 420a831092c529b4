/*
 * Gets the Apple identity token through a web sign-in instead of the system's dialog.
 */
import { askStandIn } from '../webSignIn/askStandIn';
import type { WebSignInAnswer } from '../webSignIn/types';
import type { ShowAppleDialog } from './types';

export const isAppleSignInSupported: boolean = true;

export const showAppleDialog: ShowAppleDialog = async (nonce) => {
  const answer = await askStandIn<WebSignInAnswer | null>('apple/page', { nonce });
  // No answer counts as a cancel, under one of the codes in APPLE_AUTHORIZATION_ERRORS.
  if (!answer) throw Object.assign(new Error('Cancelled'), { code: 'ERR_REQUEST_CANCELED' });
  return { identityToken: answer.id_token ?? null };
};
