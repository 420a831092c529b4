import { StyleSheet, View } from 'react-native';
import { loader18Light } from 'assets/lottie/loader18Light';
import { Animation } from 'platform/animation';
import {
  useRewardPurchaseMetaTransaction,
  type PurchaseCallbacks,
} from '../../hooks/useRewardPurchaseMetaTransaction';
import type { Order } from '../../store/types';
import { Colors, rem } from 'src/shared/design';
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

export const Placeholder = () => (
  <View style={styles.box} role="progressbar" aria-busy>
    <Animation source={loader18Light} autoPlay loop style={styles.dots} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    height: rem(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(12),
    backgroundColor: Colors.mediumPurple60,
  },
  dots: { width: rem(70), height: rem(30) },
});
