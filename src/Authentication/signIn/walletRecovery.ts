import { triggerHaptic } from 'platform/haptics';
import type { SocialProvider } from 'platform/identityProvider/types';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { authenticationApi, type ExistingAccount } from 'src/shared/api/authenticationApi';
import { KeyPair, createKeyProof } from 'src/shared/chain/keys';
import { getDeviceKeyPair } from 'src/shared/chain/mpc/deviceKey';
import { addressFromPublicKey } from 'src/shared/chain/mpc/payloads';
import { getUserCredentials } from 'src/shared/chain/mpc/userCredentials';
import { getNearConfigs, getNetworkString } from 'src/shared/chain/network';
import { getExternalVazId } from 'src/shared/store/account/accountSelectors';
import type { WalletStore } from 'src/shared/store/hooks';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { authenticationActions } from '../store';
import { claimIfNeeded, getOidcToken } from './claimOidc';
import { withStoredKey } from './coordinator';

const { authenticate, createAccount, getAccountByToken } = authenticationApi.endpoints;
const { updateSocialSignInState } = authenticationActions;

export interface Recovery {
  store: WalletStore;
  /** Whether the companion app is installed: every event tells. */
  hasVaz: boolean;
}

/** A recovery whose identity token has been claimed for this device's key. */
interface Claimed extends Recovery {
  token: string;
  keyPair: KeyPair;
}

type Account = Pick<ExistingAccount, 'account_exists' | 'fast_auth' | 'account_id'>;

const track = ({ hasVaz }: Recovery, event: string) => analytics.trackEvent(event, { hasVaz });

/** The key is stored first: a token that was claimed for another one is then replaced by a fresh token. */
const withClaimedToken = (recovery: Recovery, keyPair: KeyPair, steps: (claimed: Claimed) => Promise<void>) =>
  withStoredKey(recovery.store, keyPair.privateKey, async () => {
    const { store, hasVaz } = recovery;
    const token = await claimIfNeeded(store, await getOidcToken(store), keyPair, { hasVaz });
    await steps({ ...recovery, token, keyPair });
  });

/** Opens the wallet of whom the identity provider has signed in, or ends with a question to the user. */
export const recoverWallet = (recovery: Recovery, provider: SocialProvider, userId?: string) =>
  withClaimedToken(recovery, KeyPair.random(), async (claimed) => {
    const { dispatch, getState } = claimed.store;
    const query = { firebase_token: claimed.token, network: getNetworkString(getState()) };
    const account = await dispatch(getAccountByToken.initiate(query, { subscribe: false })).unwrap();
    track(claimed, socialLoginEvent.ACCOUNT_STATE_RECEIVED);

    const providers = account.authentication_providers;
    dispatch(authenticationActions.updateUserSocialAuthProviders({ providers, selectedProvider: provider }));
    const isMatching = providers.some(
      ({ kind, meta }) => kind === provider && (!userId || meta.firebase_user_id === userId),
    );

    if (!account.account_exists) {
      dispatch(updateSocialSignInState('confirming'));
      track(claimed, socialLoginEvent.CONFIRMING_ACCOUNT);
    } else if (!isMatching) {
      dispatch(updateSocialSignInState('account_already_exists'));
    } else {
      dispatch(updateSocialSignInState('preparing'));
      track(claimed, socialLoginEvent.RECOVERING_ACCOUNT);
      await openAccount(claimed, account);
    }
  });

/** Makes a wallet for whom the identity provider has signed in, and opens it. */
export const createWallet = async (recovery: Recovery) =>
  withClaimedToken(recovery, (await getDeviceKeyPair()) ?? KeyPair.random(), (claimed) =>
    openAccount(claimed, { account_exists: false, fast_auth: true }),
  );

/** The session is opened by an action that adds the device's key, signed with the account's recovery key. */
async function openAccount(claimed: Claimed, account: Account): Promise<void> {
  const { store, token, keyPair } = claimed;
  const { accountId, recoveryPublicKey } = await findAddress(claimed, account);
  track(claimed, socialLoginEvent.ADDRESS_RECEIVED);
  if (!account.account_exists) await createAccountIfNeeded(claimed, accountId);

  const network = getNetworkString(store.getState());
  const { addKeyAction, sign } = await import('src/shared/chain/client');
  const signed_delegate_action = await sign(store, {
    token,
    keyPair,
    accountId,
    network: getNearConfigs(store.getState())[network],
    signerPublicKey: recoveryPublicKey,
    actions: [addKeyAction(keyPair)],
    isNewAccount: true,
  });
  track(claimed, socialLoginEvent.ADD_KEY_SIGNED);

  store.dispatch(authenticationActions.authenticatedWithFastAuthRecovery({ recoveryPublicKey }));
  const request = { ...createKeyProof(keyPair.privateKey), signed_delegate_action, network };
  await store.dispatch(authenticate.initiate(request)).unwrap();
  track(claimed, socialLoginEvent.AUTHENTICATED);
  triggerHaptic('notificationSuccess');
}

/** The signing service signs with the key of whoever signs in. Only a new account is named after it: a key can be replaced. */
async function findAddress({ store, token, keyPair }: Claimed, { fast_auth, account_id }: Account) {
  if (!fast_auth && !account_id) throw new Error('Failed to recover wallet address, please try again');
  const recoveryPublicKey = await getUserCredentials(store, token, keyPair);
  return { accountId: account_id || addressFromPublicKey(recoveryPublicKey), recoveryPublicKey };
}

async function createAccountIfNeeded(claimed: Claimed, account_id: string): Promise<void> {
  const { dispatch, getState } = claimed.store;
  const request = createAccount.initiate({
    ...createKeyProof(claimed.keyPair.privateKey),
    account_id,
    firebase_token: claimed.token,
    external_id: getExternalVazId(getState()) || undefined,
    network: getNetworkString(getState()),
  });
  try {
    await dispatch(request).unwrap();
    track(claimed, socialLoginEvent.ACCOUNT_CREATED);
  } catch (error) {
    // An earlier attempt got this far.
    if (getErrorMessage(error) !== 'Account already exists') throw error;
  }
}
