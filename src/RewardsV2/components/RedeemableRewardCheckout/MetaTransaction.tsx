/*
 * Runs the payment of one order and renders whatever the purchase hook returns for its current
 * stage. The component has no markup of its own, and its parent remounts it for each new purchase.
 */
import {
  useRewardPurchaseMetaTransaction,
  type PurchaseCallbacks,
} from '../../hooks/useRewardPurchaseMetaTransaction';
import type { Order } from '../../store/types';
import { useSuccessAhead } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import type { Units } from 'src/utils/decimal';

interface Props extends PurchaseCallbacks {
  order: Order;
  price: Units;
}

export function MetaTransaction({ order, price, ...callbacks }: Props) {
  useSuccessAhead(true);
  return useRewardPurchaseMetaTransaction(order, price, callbacks).render();
}
