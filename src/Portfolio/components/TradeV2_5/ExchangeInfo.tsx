/*
 * Lays the pay side and the buy side of a trade preview next to each other as two cards that share
 * the width equally, with a clock centred over both.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, IconSize, IconType, rem } from 'src/shared/design';
import type { TradePreview } from '../../tradeRoutes';
import { ExchangeInfoItem } from './ExchangeInfoItem';

/** The two sides of a trade, as two cards. */
export const ExchangeInfo = ({ payOption, payAmount, buyOption, buyAmount }: TradePreview) => (
  <View style={styles.pair}>
    <ExchangeInfoItem side="sell" option={payOption} amount={payAmount} />
    <ExchangeInfoItem side="buy" option={buyOption} amount={buyAmount} />
    <View style={styles.clock}>
      <Icon type={IconType.CLOCK} size={IconSize.SMALL} />
    </View>
  </View>
);

/**
 * The clock's layer covers the whole pair and is drawn last, so it must let touches through to the
 * cards.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: rem(8) },
  clock: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
