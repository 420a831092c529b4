/*
 * Shows a token's logo with a round status badge over its lower right part. The currency leads to
 * the logo through the store, the status to an icon and colours through a table.
 */
import { StyleSheet, View } from 'react-native';
import { Notched } from 'platform/notched';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { Colors, Icon, IconType, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import type { TradeHistoryItem } from '../../store/feed/types';
import { TokenIcon } from '../FT/TokenIcon';

/**
 * Diameter of both logo and badge. The badge lies at left 16 and top 12, so its centre is at 16 +
 * 14 = 30 and 12 + 14 = 26, just where the notch has its own; move one and the other must follow.
 */
const SIZE = 28;
/** A ring of two units parts the logo from the badge. */
const notch = { x: rem(30), y: rem(26), radius: rem(16) };

const FAILED = { icon: IconType.CROSS, color: Colors.white60, fill: 'rgba(255, 38, 38, 0.3)' };
const badges = {
  pending: { icon: IconType.CLOCK, color: 'rgb(255, 215, 12)', fill: 'rgba(255, 215, 12, 0.3)' },
  completed: { icon: IconType.TICK, color: 'rgb(68, 219, 94)', fill: 'rgba(68, 219, 94, 0.3)' },
  refund: FAILED,
  failed: FAILED,
};

interface Props {
  purchaseCurrency: string;
  status: TradeHistoryItem['resource']['status'];
}

/** The token that a trade buys, and how the trade stands. */
export function TradeItemIcon({ purchaseCurrency, status }: Props) {
  const iconUrl = useAppSelector(getTokenMetadataBySymbol(purchaseCurrency))?.icon_url;
  // A status that the table lacks gets the pending look.
  const badge = badges[status] ?? badges.pending;
  return (
    <View aria-hidden style={styles.box}>
      <Notched size={rem(SIZE)} notch={notch}>
        <TokenIcon iconUrl={iconUrl} size={SIZE} />
      </Notched>
      <View style={[styles.badge, { backgroundColor: badge.fill }]}>
        <Icon type={badge.icon} color={badge.color} />
      </View>
    </View>
  );
}

/**
 * The box stays left-to-right in every language, because the notch and the badge are both placed
 * by distances from the left.
 */
const styles = StyleSheet.create({
  box: { width: rem(44), height: rem(44), direction: 'ltr' },
  badge: {
    position: 'absolute',
    left: rem(16),
    top: rem(12),
    width: rem(SIZE),
    height: rem(SIZE),
    borderRadius: rem(SIZE / 2),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
