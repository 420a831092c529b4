import { changeOnce, failBeforePayment } from 'src/shared/api/changeOnce';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { isSameId } from 'src/utils/ids';
import { redeemableRewardsApi, reloadPurchases } from './redeemableRewardsApi';
import { rewardsV2Actions } from './rewardsV2Slice';
import type { Order } from './types';

/** Turns a draft into an order, which the server then waits to be paid. From here the next start knows of it, too. */
export const orderPurchase =
  (order: Order) =>
  async (dispatch: WalletStore['dispatch'], getState: WalletStore['getState']): Promise<void> => {
    await changeOnce(
      watchSession({ getState }),
      () => withDeadline(dispatch(redeemableRewardsApi.endpoints.initiatePurchase.initiate(order))).unwrap(),
      // Drafts stand in no list.
      async () => {
        const { purchases } = await withDeadline(dispatch(reloadPurchases())).unwrap();
        return purchases.some(({ purchase }) => isSameId(purchase.id, order.purchaseId));
      },
    ).catch(failBeforePayment);
    dispatch(rewardsV2Actions.purchaseOrdered(order));
    dispatch(saveNow());
  };
