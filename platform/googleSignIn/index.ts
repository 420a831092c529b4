/*
 * Turns each step into one request under a path of its own and hands the answer on; only
 * `createAccount` sends data along, its nonce.
 */
import { askStandIn } from '../webSignIn/askStandIn';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  checkPlayServices: () => askStandIn('google/play_services'),
  signIn: () => askStandIn('google/saved_credential'),
  createAccount: (nonce) => askStandIn('google/create_account', { nonce }),
  presentExplicitSignIn: () => askStandIn('google/explicit'),
  signOut: () => askStandIn('google/sign_out'),
};
