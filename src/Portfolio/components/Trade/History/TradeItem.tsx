/*
 * Lays out one row of the trade history: an icon, the pair of currencies with the status below it,
 * and the amounts at the far side. The row picks the currencies and the status for itself and
 * hands the whole item to the parts that work out amounts and status text. It is memoised on the
 * item's identity, so a changed trade must arrive as a new object to be drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import type { TradeHistoryItem } from '../../../store/feed/types';
import { TradeItemIcon } from '../TradeItemIcon';
import { TradeItemAmount } from './TradeItemAmount';
import { TradeItemStatus } from './TradeItemStatus';

/** A trade in the history. */
export const TradeItem = memo(function TradeItem({ item }: { item: TradeHistoryItem }) {
  const { purchase_currency, sell_currency, status } = item.resource;
  return (
    <View style={styles.card}>
      <TradeItemIcon purchaseCurrency={purchase_currency} status={status} />
      <View style={styles.trade}>
        <View style={styles.pair}>
          <TextStyles.CalloutM>{sell_currency}</TextStyles.CalloutM>
          <View style={mirrored}>
            <Icon type={IconType.ARROW_RIGHT} />
          </View>
          <TextStyles.CalloutM>{purchase_currency}</TextStyles.CalloutM>
        </View>
        <TradeItemStatus item={item} />
      </View>
      <TradeItemAmount item={item} />
    </View>
  );
});

/**
 * The middle column may shrink, so that a long pair or status leaves room for the amounts.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    marginHorizontal: rem(16),
    marginBottom: rem(8),
    padding: rem(12),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  trade: { gap: rem(4), flexShrink: 1 },
  pair: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
});
