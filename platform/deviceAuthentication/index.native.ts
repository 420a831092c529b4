import {
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationOptions,
} from 'expo-local-authentication';
import { appState } from '../appState';
import { afterReturn } from '../appState/afterReturn';
import { OS } from '../os';
import type { DeviceAuthentication, DeviceSecurityLevel } from './types';

/** In milliseconds. What was answered on a screen of the system's own has come by then. */
const ANSWER_TIME = 1000;
/** In milliseconds. So long Android may take to clear away a cancelled question, and until then it shows no other one. */
const CLEARING_TIME = 300;

const ask = async (question: LocalAuthenticationOptions) => (await authenticateAsync(question)).success;

const waitForFront = () =>
  new Promise<void>((resolve) => {
    if (appState.getCurrent() !== 'background') return resolve();
    const stop = appState.subscribe((status) => {
      if (status !== 'active') return;
      stop();
      resolve();
    });
  });

/**
 * Android drops a question that comes while the app is away: it never answers, and takes no other one until that is
 * cancelled. The user may also leave between the look at the app's state and the question, or while it is open.
 */
async function askInFront(question: LocalAuthenticationOptions): Promise<boolean> {
  await waitForFront();
  let isDropped = false;
  const stop = afterReturn(ANSWER_TIME, () => {
    isDropped = true;
    void cancelAuthenticate();
  });
  const isOwner = await ask(question).finally(stop);
  if (isOwner || !isDropped) return isOwner;
  await new Promise((resolve) => setTimeout(resolve, CLEARING_TIME));
  return askInFront(question);
}

let pending: Promise<boolean> | undefined;

/** Android may throw the app's screen away, and the next one asks while the question of the first is still open. */
const askOnce = (question: LocalAuthenticationOptions) =>
  (pending ??= askInFront(question).finally(() => (pending = undefined)));

export const deviceAuthentication: DeviceAuthentication = {
  getEnrolledLevel: async () => (await getEnrolledLevelAsync()) as DeviceSecurityLevel,
  getSupportedTypes: supportedAuthenticationTypesAsync,
  authenticate(promptMessage, cancelLabel) {
    const question = { promptMessage, cancelLabel, requireConfirmation: false };
    return OS === 'ios' ? ask(question) : askOnce(question);
  },
};
