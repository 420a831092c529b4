import { googleSignIn } from 'platform/googleSignIn';
import { GoogleStatus, type GoogleAnswer } from 'platform/googleSignIn/types';
import { random } from 'platform/random';
import { hashNonce } from './hashNonce';

export type GoogleOutcome =
  | (GoogleAnswer & { nonce?: string })
  /** Google's dialog is open already, and whoever opened it goes on. */
  | { type: 'inProgress' }
  | { type: 'playServicesNotAvailable' };

interface Options {
  /** Leaves the one-tap dialogs out. */
  isExplicit: boolean;
  /** Google has answered whether it remembers an account. */
  onFirstAnswer?: () => void;
}

/** Goes through Google's dialogs, from the shortest on, until one has an answer. Fails with what the user must hear. */
export async function askGoogle({ isExplicit, onFirstAnswer }: Options): Promise<GoogleOutcome> {
  const outcome = isExplicit ? undefined : await askWithOneTap(onFirstAnswer);
  return outcome ?? googleSignIn.presentExplicitSignIn();
}

/** Nothing where one tap is not enough. */
async function askWithOneTap(onFirstAnswer?: () => void): Promise<GoogleOutcome | undefined> {
  try {
    await googleSignIn.checkPlayServices();
    const saved = await googleSignIn.signIn();
    onFirstAnswer?.();
    if (saved.type !== 'noSavedCredentialFound') return saved;

    const nonce = random.bytes(32).join('');
    const created = await googleSignIn.createAccount(await hashNonce(nonce));
    return created.type === 'noSavedCredentialFound' ? undefined : { ...created, nonce };
  } catch (error) {
    switch ((error as { code?: unknown } | undefined)?.code) {
      case GoogleStatus.IN_PROGRESS:
        return { type: 'inProgress' };
      case GoogleStatus.PLAY_SERVICES_NOT_AVAILABLE:
        return { type: 'playServicesNotAvailable' };
      case GoogleStatus.ONE_TAP_START_FAILED:
        return undefined;
      default:
        throw error;
    }
  }
}
