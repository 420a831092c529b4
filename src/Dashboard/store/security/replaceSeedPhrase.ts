import { createChainThunk } from 'src/shared/chain/chainThunk';
import type { DerivedKeyPair } from 'src/shared/chain/keys';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { adoptKeptKey, adoptKey, hasOpenKey, keepKey, withKeptKeys } from './keptKeys';
import { reportNewPhrase } from './reportNewPhrase';
import { getPublicKeyForSeedPhrase } from './securitySelectors';

/** A new phrase with its keys. */
export type SeedPhraseKey = DerivedKeyPair;

export const NO_SINGLE_PHRASE = 'Unable to find the public key for the old seed phrase';

const MIN_DURATION = 1000;

/** The argument of this thunk holds the secret: no action may ever be logged. */
const replaceKey = createChainThunk(
  'chain/replaceKey',
  async (account, { secureKey, oldPublicKey }: { secureKey: SeedPhraseKey; oldPublicKey: string }, store) => {
    const session = watchSession(store);
    const { actions, PublicKey } = await import('src/shared/chain/client');
    const swap = [
      actions.addFullAccessKey(PublicKey.fromString(secureKey.publicKey)),
      actions.deleteKey(PublicKey.fromString(oldPublicKey)),
    ];
    session.ensureCurrent();
    const noteRefusal = await keepKey(store, account.accountId, secureKey);
    try {
      await account.signAndSendTransaction({ receiverId: account.accountId, actions: swap });
    } catch (error) {
      if (!isUnknownOutcome(error)) await noteRefusal().catch(() => undefined);
      throw error;
    }
    session.ensureCurrent();
    await adoptKey(store, secureKey);
  },
);

export type ReplacementOutcome =
  /** `publicKey` is the given key, or that of an earlier attempt, which has gone through after all. */
  | { type: 'replaced'; publicKey: string }
  /** Either phrase may be the one that counts. */
  | { type: 'undecided' }
  | { type: 'failed'; error: unknown };

/** Puts a new phrase in the place of the account's only one: on the chain, on this phone and on the server. Never fails. */
export async function replaceSeedPhrase(store: WalletStore, key: SeedPhraseKey): Promise<ReplacementOutcome> {
  const outcome = await withMinExecutionTime(() => withKeptKeys(() => attempt(store, key)), MIN_DURATION);
  if (outcome.type === 'replaced') await reportNewPhrase(store);
  return outcome;
}

async function attempt(store: WalletStore, secureKey: SeedPhraseKey): Promise<ReplacementOutcome> {
  try {
    const oldPublicKey = getPublicKeyForSeedPhrase(store.getState());
    if (!oldPublicKey) throw new Error(NO_SINGLE_PHRASE);
    await store.dispatch(replaceKey({ secureKey, oldPublicKey })).unwrap();
    return { type: 'replaced', publicKey: secureKey.publicKey };
  } catch (error) {
    const publicKey = await adoptKeptKey(store).catch(() => undefined);
    if (publicKey) return { type: 'replaced', publicKey };
    return (await hasOpenKey(store).catch(() => false)) ? { type: 'undecided' } : { type: 'failed', error };
  }
}
