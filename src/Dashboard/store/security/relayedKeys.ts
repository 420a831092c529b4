import { getPrivateKey } from 'src/shared/chain/account';
import { KeyPair } from 'src/shared/chain/keys';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import type { RunProgress } from 'src/shared/relayer/runQuote';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { hasAccessKey, isKeyGone } from './accessKeys';
import { settleKeptKeys } from './keptKeys';

/**
 * What has become of a key after a relayed run that did not complete. The key's change and the fee are two transactions,
 * so the change may stand all the same.
 */
export async function findKeyOutcome(
  { dispatch, getState }: WalletStore,
  change: 'add' | 'remove',
  publicKey: string,
  progress: RunProgress,
): Promise<'done' | 'failed' | 'unknown'> {
  const accountId = getAccountId(getState());
  const end = judgeRun(progress, ({ contract }) => contract === accountId);
  if (end !== 'unknown') return end === 'done' ? end : 'failed';
  const question = change === 'add' ? hasAccessKey(publicKey) : isKeyGone(publicKey);
  return (await dispatch(question)
    .unwrap()
    .catch(() => false))
    ? 'done'
    : 'unknown';
}

/** Whether this phone signs with the given key, and the chain says clearly that the key is gone. */
export async function isDeviceKeyGone(store: WalletStore, publicKey: string): Promise<boolean> {
  const session = watchSession(store);
  const isDeviceKey = async () =>
    KeyPair.fromPrivateKey((await getPrivateKey()) ?? '').publicKey === publicKey;
  try {
    const isGone = (await isDeviceKey()) && (await store.dispatch(isKeyGone(publicKey)).unwrap());
    if (!isGone) return false;
    // A replacement that was cut off may be what took the key away.
    await settleKeptKeys(store);
    return (await isDeviceKey()) && session.isCurrent();
  } catch {
    return false;
  }
}
