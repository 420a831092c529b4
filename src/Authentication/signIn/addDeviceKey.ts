import { identityProvider } from 'platform/identityProvider';
import { hasAccessKey, isKeyGone } from 'src/Dashboard/store/security/accessKeys';
import { ensureDeviceKey, logOutLockedOut } from 'src/Dashboard/store/security/lockOut';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { getNetwork } from 'src/shared/chain/account';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { getDeviceKeyPair, getOrCreateKeyPair } from 'src/shared/chain/mpc/deviceKey';
import { publicKeyFromAddress } from 'src/shared/chain/mpc/payloads';
import { getUserCredentials } from 'src/shared/chain/mpc/userCredentials';
import { getNetworkString } from 'src/shared/chain/network';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { WalletStore } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';
import { exponentialBackoff } from 'src/utils/exponentialBackoff';
import { authenticationActions, getRecoveryPublicKey } from '../store';
import { claimIfNeeded, getOidcToken } from './claimOidc';

/** Whether the signed-in account is on the chain. */
export const accountExists = createChainThunk('chain/accountExists', async (account) => {
  await account.state();
  return true;
});

/** Whether the signed-in account has this device's key. Fails when the chain doesn't tell. */
export async function isDeviceKeyAdded({ dispatch }: WalletStore): Promise<boolean> {
  const keyPair = await getDeviceKeyPair();
  return keyPair !== undefined && dispatch(hasAccessKey(keyPair.publicKey)).unwrap();
}

/** Whether the account surely lacks this device's key. Fails when the chain doesn't tell. */
export async function isDeviceKeyMissing({ dispatch }: WalletStore): Promise<boolean> {
  const keyPair = await getDeviceKeyPair();
  return keyPair === undefined || dispatch(isKeyGone(keyPair.publicKey)).unwrap();
}

/** The key with which the signing service signs for this user. */
const getSignerKey = ({ getState }: WalletStore, accountId: string) =>
  getRecoveryPublicKey(getState()) ?? publicKeyFromAddress(accountId);

/**
 * Adds this device's key to an account that was opened with Google or Apple, through the signing service. Never fails:
 * the next occasion tries again. Whose identity is lost, or opens the account no more, has to do with what this phone keeps.
 */
export async function addDeviceKey(store: WalletStore): Promise<void> {
  const session = getSession(store.getState());
  if (!session) return;
  // Whoever signs in again, even to the same account, has another key.
  const isSignedIn = () => getSession(store.getState()) === session;
  try {
    await submitDeviceKey(store, session.account_id, isSignedIn);
  } catch {
    const isSignerGone = () => store.dispatch(isKeyGone(getSignerKey(store, session.account_id))).unwrap();
    const isIdentityLost = !identityProvider.getCurrentUser() || (await isSignerGone().catch(() => false));
    // After a log-out there is nobody left to log out, or somebody else.
    if (!isSignedIn() || !isIdentityLost) return;
    await goOnWithoutIdentity(store, isSignedIn).catch(() => undefined);
  }
}

/** Goes on with the account's own key where nobody signs for a new one any more, or logs the user out. */
async function goOnWithoutIdentity(store: WalletStore, isSignedIn: () => boolean): Promise<void> {
  if (await ensureDeviceKey(store)) {
    const isAdded = await isDeviceKeyAdded(store);
    if (isSignedIn()) store.dispatch(authenticationActions.updateIsKeyAddedToChain(isAdded));
    return;
  }
  ErrorReporter.reportException(new Error('Lost user idenity'));
  await logOutLockedOut(store.dispatch);
}

async function submitDeviceKey(
  store: WalletStore,
  accountId: string,
  isSignedIn: () => boolean,
): Promise<void> {
  analytics.trackEvent(event.ADD_KEY_FLOW_STARTED);
  const keyPair = await getOrCreateKeyPair();
  const token = await claimIfNeeded(store, await getOidcToken(store), keyPair);

  // A new account may take many minutes to appear; a log-out ends the wait.
  const [hasWaited] = exponentialBackoff(
    1000,
    15,
    1.5,
    async () => !isSignedIn() || store.dispatch(accountExists()).unwrap(),
  );
  await hasWaited;
  // The answer to an earlier request may have been lost. The chain refuses to add a key again, and a new one would be next.
  const isAdded = await isDeviceKeyAdded(store);
  if (!isSignedIn()) return;
  if (isAdded) return void store.dispatch(authenticationActions.updateIsKeyAddedToChain(true));

  // Somebody else may have signed in at the identity provider since, if only for a Magic Key that was refused.
  const recoveryPublicKey = await getUserCredentials(store, token, keyPair);
  if (!isSignedIn()) return;
  store.dispatch(authenticationActions.updateRecoveryPublicKey(recoveryPublicKey));

  const { addKeyAction, sign } = await import('src/shared/chain/client');
  const signed_delegate_action = await sign(store, {
    token,
    keyPair,
    accountId,
    network: await getNetwork(store.getState(), accountId),
    signerPublicKey: getSignerKey(store, accountId),
    actions: [addKeyAction(keyPair)],
  });
  if (!isSignedIn()) return;
  analytics.trackEvent(event.ADD_KEY_TRANSACTION_SIGNED);

  const network = getNetworkString(store.getState());
  const request = authenticationApi.endpoints.addKey.initiate({
    signed_delegate_action,
    account_id: accountId,
    network,
  });
  const { id } = await store.dispatch(request).unwrap();
  if (!isSignedIn()) return;
  store.dispatch(authenticationActions.updatePendingAddKeyId(id));
  analytics.trackEvent(event.ADD_KEY_TRANSACTION_SUBMITTED);
}
