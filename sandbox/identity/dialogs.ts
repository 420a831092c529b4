import type { GoogleAnswer } from '../../platform/googleSignIn/types';
import type { WebSignInAnswer, WebSignInRequest } from '../../platform/webSignIn/types';
import { endpoint, fields, Refusal } from '../server/endpoint';
import { steer } from '../server/steer';
import { worldState, type World } from '../world/World';
import { isKnownIdentity } from './identities';

type Dialog =
  | 'google/play_services'
  | 'google/saved_credential'
  | 'google/create_account'
  | 'google/explicit'
  | 'apple/page';

/** How a dialog ends. "noToken" and "wrongState" are Apple's; a record is an error. */
type Ending =
  | 'success'
  | 'cancelled'
  | 'noSavedCredentialFound'
  | 'noToken'
  | 'wrongState'
  | { code?: string; message: string };

/** Who holds the phone, by e-mail address at each provider, and how the providers' dialogs end. */
type Script = {
  google: string;
  apple: string;
  /** Answers for Google once. */
  newcomer?: string;
} & Partial<Record<Dialog, Ending>>;

// With Google somebody new, with Apple the owner of the demo wallet.
const scriptOf = worldState<Script>(() => ({ google: 'alex@example.com', apple: 'sandy@example.com' }));

/** Where one Google account is refused, a real user would choose another. */
export function sendNewcomer(world: World): void {
  let number = 1;
  while (isKnownIdentity(world, 'google', `robin${number}@example.com`)) number++;
  scriptOf(world).newcomer = `robin${number}@example.com`;
}

const googleUser = (world: World) => scriptOf(world).newcomer ?? scriptOf(world).google;

function endingOf(world: World, dialog: Dialog, usual: Ending = 'success') {
  const ending = scriptOf(world)[dialog] ?? usual;
  if (typeof ending === 'object') throw new Refusal(400, ending.code ?? 'failure', ending.message);
  return ending;
}

/** A provider's token: the address, and behind a blank the nonce that it was asked for with. */
const credentialOf = (email: string, nonce?: string) => (nonce ? `${email} ${nonce}` : email);

function googleAnswer(world: World, ending: Ending, nonce?: string): GoogleAnswer {
  if (ending === 'cancelled' || ending === 'noSavedCredentialFound') return { type: ending };
  const idToken = credentialOf(googleUser(world), nonce);
  delete scriptOf(world).newcomer;
  return { type: 'success', idToken };
}

/** What Google and Apple show on a phone, answered at once in the user's place. */
export const dialogs = [
  endpoint('POST google/play_services', ({ world }) => void endingOf(world, 'google/play_services')),

  endpoint('POST google/saved_credential', ({ world }) => {
    const usual = isKnownIdentity(world, 'google', googleUser(world)) ? 'success' : 'noSavedCredentialFound';
    return googleAnswer(world, endingOf(world, 'google/saved_credential', usual));
  }),

  endpoint('POST google/create_account', ({ world, body }) =>
    googleAnswer(
      world,
      endingOf(world, 'google/create_account'),
      fields<{ nonce: string }>(body, 'nonce').nonce,
    ),
  ),

  endpoint('POST google/sign_out', () => ({})),

  endpoint('POST google/explicit', ({ world }) => googleAnswer(world, endingOf(world, 'google/explicit'))),

  endpoint('POST google/sign_out', () => ({})),

  endpoint('POST apple/page', ({ world, body }): WebSignInAnswer | null => {
    const { nonce, state } = fields<WebSignInRequest>(body, 'nonce');
    const ending = endingOf(world, 'apple/page');
    if (ending === 'cancelled') return null;
    return {
      id_token: ending === 'noToken' ? undefined : credentialOf(scriptOf(world).apple, nonce),
      state: ending === 'wrongState' ? 'of another request' : state,
    };
  }),
];

export const dialogsControl = [
  steer(
    'PATCH dialogs',
    'how the sign-in dialogs end: {google: an address, apple/page: cancelled, …}',
    ({ world, body }) =>
      Object.assign(scriptOf(world), { newcomer: undefined }, fields<Partial<Script>>(body)),
  ),
];
