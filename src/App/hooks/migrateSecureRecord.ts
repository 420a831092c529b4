import { dashboardActions } from 'src/Dashboard/store/home/dashboardSlice';
import { getOrderlyTradingPublicKey } from 'src/Portfolio/store/trade/tradeSelectors';
import { tradeActions } from 'src/Portfolio/store/trade/tradeSlice';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { SecureEntry } from 'src/shared/secure/createSecureStore';
import type { LegacySecrets } from 'src/shared/secure/legacySecureStore';
import {
  legacySecureKeyStore,
  orderlyAccessKeyStore,
  orderlyTradingKeyStore,
  privateKeyStore,
  seedPhraseStore,
} from 'src/shared/secure/secureStores';
import type { WalletStore } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';

/** Moves the secrets that older builds kept in one record into entries of their own. Never fails. */
export async function migrateSecureRecord(store: WalletStore): Promise<void> {
  const getToken = () => getSession(store.getState())?.authentication_token;
  const token = getToken();
  try {
    const record = await legacySecureKeyStore.get();
    if (record) await moveSecrets(record, store, () => getToken() === token);
    else await fixInvalidOrderlyMigration(store).catch(() => undefined);
  } catch {
    // The secure store's own message could name what it holds. The record is still there for the next start.
    ErrorReporter.reportException(new Error('The legacy secure record could not be migrated'));
  }
}

async function moveSecrets(record: LegacySecrets, { dispatch }: WalletStore, isSameSession: () => boolean) {
  const { privateKey, seedPhrase, orderlyAccessKey, orderlyTradingKey, orderlyTradingPublicKey, source } =
    record;
  const { KeyPair } = await import('src/shared/chain/keys');

  /** What an entry holds is newer than the record, or came from it in a run that broke off: it stays. */
  async function takeOver(
    entry: SecureEntry<string>,
    secret: string | undefined,
    noteBeside?: () => unknown,
  ) {
    const revision = entry.getRevision();
    if ((await entry.get()) || entry.getRevision() !== revision || !isSameSession()) return;
    noteBeside?.();
    if (secret) await entry.set(secret);
  }

  await takeOver(privateKeyStore, privateKey);
  await takeOver(seedPhraseStore, seedPhrase, () => {
    if (source) dispatch(dashboardActions.setSeedPhraseChangeSource(source));
  });
  if (orderlyAccessKey) {
    await takeOver(orderlyAccessKeyStore, orderlyAccessKey, () =>
      dispatch(tradeActions.updateOrderlyAccessPublicKey(KeyPair.fromPrivateKey(orderlyAccessKey).publicKey)),
    );
  }
  if (orderlyTradingKey) {
    await takeOver(orderlyTradingKeyStore, orderlyTradingKey, () =>
      dispatch(tradeActions.updateOrderlyTradingPublicKey(orderlyTradingPublicKey)),
    );
  }
  if (isSameSession()) await legacySecureKeyStore.delete();
}

/** An earlier migration put the trading key into the access key's entry. */
async function fixInvalidOrderlyMigration({ dispatch, getState }: WalletStore) {
  const publicKey = getOrderlyTradingPublicKey(getState());
  if (!publicKey || (await orderlyTradingKeyStore.get())) return;

  const misplaced = await orderlyAccessKeyStore.get();
  if (!misplaced || (await readAsTradingKey(misplaced)) !== publicKey) {
    dispatch(tradeActions.updateOrderlyTradingPublicKey());
    return;
  }
  await orderlyTradingKeyStore.set(misplaced);
  await orderlyAccessKeyStore.delete();
  dispatch(tradeActions.updateOrderlyAccessPublicKey());
}

/** The public key of a text that is a trading key. */
async function readAsTradingKey(text: string): Promise<string | undefined> {
  const { deriveOrderlyTradingPublicKey } = await import('src/Portfolio/trade/tradingKey');
  try {
    return deriveOrderlyTradingPublicKey(text);
  } catch {
    return undefined;
  }
}
