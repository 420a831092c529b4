import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getBrokerId } from '../store/trade/tradeSelectors';
import { getOrderlyPrivateKeys } from './orderlyKeys';
import { OrderlyRequestManager } from './orders';

/** Signs for whoever is signed in. */
export async function openRequestManager(store: WalletStore): Promise<OrderlyRequestManager> {
  const session = watchSession(store);
  const keys = await getOrderlyPrivateKeys();
  session.ensureCurrent();
  const state = store.getState();
  const manager = new OrderlyRequestManager({
    accountId: getAccountId(state) ?? '',
    brokerId: getBrokerId(state),
  });
  manager.setKeys(keys);
  return manager;
}
