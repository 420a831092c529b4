import type { IntlShape } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { identityProvider } from 'platform/identityProvider';
import type { SocialProvider } from 'platform/identityProvider/types';
import {
  claimIfNeeded,
  getOidcToken,
  noFirebaseAuthSessionErrorMessage,
} from 'src/Authentication/signIn/claimOidc';
import { authenticationActions } from 'src/Authentication/store';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { authenticationApi, type AddKeyState } from 'src/shared/api/authenticationApi';
import { changeOnce } from 'src/shared/api/changeOnce';
import { FRESH } from 'src/shared/api/fresh';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { getNetwork, getPrivateKey } from 'src/shared/chain/account';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { inTurn } from 'src/shared/chain/keyQueue';
import { KeyPair } from 'src/shared/chain/keys';
import { getUserCredentials } from 'src/shared/chain/mpc/userCredentials';
import { getNetworkString } from 'src/shared/chain/network';
import { inTime } from 'src/shared/chain/patience';
import { ErrorReporter } from 'src/shared/errorReporter';
import { runningPaymentsActions } from 'src/shared/payments/runningPaymentsSlice';
import { RunError } from 'src/shared/relayer/RunError';
import type { AppDispatch, WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { sleep } from 'src/utils/sleep';
import { hasAccessKey, hasNewAccessKey } from './accessKeys';
import { changeMethods, securityApi } from './securityApi';
import { securityActions } from './securitySlice';

const messages = {
  identityTaken: {
    id: 'Dashboard.store.security.addSocialRecovery.identityTaken',
    defaultMessage: 'This sign-in already opens another wallet',
  },
};

const POLLING_INTERVAL = 2500;
const MAX_ANSWERS = 16;
const MAX_FAILED_READS = 8;

const { updateAddingSocialRecoveryState: setAddingState } = securityActions;

class IdentityTakenError extends RunError {
  constructor() {
    super(messages.identityTaken);
  }
}

/**
 * Makes whoever is signed in at the identity provider a Magic Key of the account. Completes when the long part has
 * started; every end, a failure too, shows in the adding state.
 */
export async function addSocialRecovery(
  store: WalletStore,
  method: SocialProvider,
  intl: Pick<IntlShape, 'formatMessage'>,
): Promise<void> {
  const { dispatch } = store;
  const session = watchSession(store);

  const fail = (error: unknown) => {
    if (!session.isCurrent()) return;
    triggerHaptic('notificationError');
    const message = getErrorMessage(error);
    analytics.trackEvent(securityEvent.SOCIAL_RECOVERY_FAILED, { method, message });
    if (message === noFirebaseAuthSessionErrorMessage)
      return void dispatch(setAddingState({ state: 'default' }));
    ErrorReporter.leaveBreadcrumb(`Error message is ${message}`);
    ErrorReporter.reportException(error instanceof Error ? error : new Error(message));
    // Whom the server has refused it refuses again: the next try begins with the choice of an account.
    const retried = error instanceof IdentityTakenError || isFinalRefusal(error) ? undefined : method;
    const errorMessage = getErrorMessage(error, intl);
    dispatch(setAddingState({ state: 'failed', errorMessage, method: retried }));
  };

  const add = async (token: string, keyPair: KeyPair) => {
    const firebase_token = await claimIfNeeded(store, token, keyPair);
    const recovery_public_key = await getUserCredentials(store, firebase_token, keyPair);
    const isOnAccount = await dispatch(hasAccessKey(recovery_public_key)).unwrap();
    session.ensureCurrent();
    if (!isOnAccount) {
      // The server would refuse such a sign-in only after its key has got full access to this account.
      const isTaken = await opensAnotherWallet(store, method, firebase_token).catch(() => false);
      if (isTaken) throw new IdentityTakenError();
      session.ensureCurrent();
      await addMpcKey(store, recovery_public_key);
    }
    session.ensureCurrent();
    const meta = { firebase_token, recovery_public_key };
    const request = securityApi.endpoints.addAuthMethod.initiate({ kind: method, meta });
    await changeMethods(
      store,
      () => dispatch(request).unwrap(),
      (list) =>
        list.some((listed) => listed.type === method && listed.recovery_public_key === recovery_public_key),
    );
    session.ensureCurrent();
    dispatch(authenticationActions.updateRecoveryPublicKey(recovery_public_key));
    dispatch(setAddingState({ state: 'enabled' }));
    triggerHaptic('notificationSuccess');
    analytics.trackEvent(securityEvent.SOCIAL_RECOVERY_ADDED, { method });
  };

  if (!session.isCurrent()) return;
  dispatch(setAddingState({ state: 'activating', method }));
  try {
    const keyPair = KeyPair.fromPrivateKey(await requirePrivateKey());
    const token = await getOidcToken(store);
    dispatch(runningPaymentsActions.began({ id: method, kind: 'social_recovery' }));
    const end = () => void (session.isCurrent() && dispatch(runningPaymentsActions.ended(method)));
    void BackgroundTasks.run(() => add(token, keyPair).catch(fail).finally(end), 'Adding recovery key');
  } catch (error) {
    fail(error);
  }
}

/** Whether the server knows for sure that whoever is signed in at the identity provider has another wallet. */
async function opensAnotherWallet(
  { dispatch, getState }: WalletStore,
  method: SocialProvider,
  firebase_token: string,
): Promise<boolean> {
  const query = { firebase_token, network: getNetworkString(getState()) };
  const request = authenticationApi.endpoints.getAccountByToken.initiate(query, FRESH);
  const { account_id, authentication_providers } = await dispatch(request).unwrap();
  if (!account_id || account_id === getAccountId(getState())) return false;
  // A wallet may be found by the e-mail address alone.
  const uid = identityProvider.getCurrentUser()?.uid;
  return authentication_providers.some(({ kind, meta }) => kind === method && meta.firebase_user_id === uid);
}

async function requirePrivateKey(): Promise<string> {
  const privateKey = await getPrivateKey();
  if (!privateKey) throw new Error('No private key found');
  return privateKey;
}

const getAddKeyEncodedSignedDelegate = createChainThunk(
  'chain/getAddKeyEncodedSignedDelegate',
  async ({ accountId }, { publicKeyString }: { publicKeyString: string }, { state }) => {
    const { signKeyAddition } = await import('src/shared/chain/client');
    const network = await getNetwork(state, accountId);
    return signKeyAddition({
      accountId,
      network,
      privateKey: await requirePrivateKey(),
      addedKey: publicKeyString,
    });
  },
);

/** Has the wallet server relay the addition of a key, and waits for its end. */
async function addMpcKey(store: WalletStore, publicKeyString: string): Promise<void> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const accountId = getAccountId(getState()) ?? '';
  const request = async () => {
    session.ensureCurrent();
    const signed_delegate_action = await dispatch(
      getAddKeyEncodedSignedDelegate({ publicKeyString }),
    ).unwrap();
    const addition = { signed_delegate_action, account_id: accountId, network: getNetworkString(getState()) };
    const send = async () => {
      const { id } = await inTime(dispatch(authenticationApi.endpoints.addKey.initiate(addition)).unwrap());
      return followRequest(dispatch, id);
    };
    const find = async () => (await dispatch(hasAccessKey(publicKeyString)).unwrap()) && 'completed';
    return changeOnce(session, send, find);
  };
  let state: AddKeyState | undefined;
  let failure: unknown;
  try {
    state = await inTurn({ ...(await getNetwork(getState())), accountId }, request);
    failure = new Error(state === 'failed' ? 'Add key failed' : 'Add key polling failed');
  } catch (error) {
    failure = error;
  }
  // Whatever is said of the request, or left unsaid: a key that has reached the account opens it, and has to be listed.
  const hasKey = await dispatch(hasNewAccessKey(publicKeyString))
    .unwrap()
    .catch(() => false);
  if (!hasKey && state !== 'completed') throw failure;
}

/** The last state that the server told. A read that fails is no answer; too many in a row end the wait. */
async function followRequest(dispatch: AppDispatch, id: string): Promise<AddKeyState> {
  const read = authenticationApi.endpoints.getAddKey.initiate({ id }, FRESH);
  for (let answers = 0, failures = 0; ; await sleep(POLLING_INTERVAL)) {
    try {
      const { state } = await inTime(dispatch(read).unwrap());
      failures = 0;
      if (state !== 'pending' || ++answers === MAX_ANSWERS) return state;
    } catch (error) {
      if (++failures === MAX_FAILED_READS) throw error;
    }
  }
}
