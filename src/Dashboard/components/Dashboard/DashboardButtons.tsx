/*
 * Draws the row of three money actions and connects each to a route and an analytics event. The
 * same row serves two places: `forHeader` changes its test ids, the source sent with a purchase
 * and the spacing on narrow screens, but not the actions. Feature flags dim Buy and Trade instead
 * of removing them, so the row keeps its three columns.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { useAppNavigation, type Destination } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { topUpEnabled } from 'src/shared/store/config/sharedFlags';
import { homeScreen } from 'src/shared/testIds';
import { dashboardActionMessages as messages } from '../../constants/dashboardActionMessages';
import { useTradeFeature } from '../../hooks/useTradeFeature';
import { Action } from './Action';
import { BuyIcon, ExchangeIcon, TransferIcon } from './actionIcons';

/** Transfer, Buy and Trade: in the balance card, and again in the header once that has scrolled away. */
export function DashboardButtons({ forHeader }: { forHeader: boolean }) {
  const { navigate } = useAppNavigation();
  // With the flag off, Buy ignores taps, as it has no `onDisabledPress`. Trade does have one: when
  // disabled it leads to a placeholder screen, and reports the same 'exchange' button as when
  // enabled.
  const canBuy = useFeatureFlag(topUpEnabled);
  const { isTradeEnabled, showTradeBadge } = useTradeFeature();
  const isNarrow = useIsNarrow();

  // Returns a handler and does nothing before the press. `opens('transfer', 'Transfer')` gives a
  // function that reports the button 'transfer' and then navigates to 'Transfer'.
  const opens =
    (button: string, ...destination: Destination) =>
    () => {
      analytics.trackEvent(dashboardEvent.MAIN_CTA_CLICKED, { button });
      navigate(...destination);
    };

  return (
    <View
      style={[styles.row, isNarrow && !forHeader && styles.narrow]}
      testID={forHeader ? homeScreen.movedButtonsTab : homeScreen.buttonsTab}
    >
      <Action
        icon={<TransferIcon />}
        onPress={opens('transfer', 'Transfer')}
        testID={forHeader ? homeScreen.movedTransferButton : homeScreen.transferButton}
      >
        <FormattedMessage {...messages.transfer} />
      </Action>
      <Action
        icon={<BuyIcon />}
        disabled={!canBuy}
        onPress={opens('add', 'TopUp', { source: forHeader ? 'DashboardBottomSheet' : 'Dashboard' })}
        testID={forHeader ? homeScreen.movedBuyButton : homeScreen.buyButton}
      >
        <FormattedMessage {...messages.fundBalance} />
      </Action>
      <Action
        icon={<ExchangeIcon />}
        disabled={!isTradeEnabled}
        badge={showTradeBadge}
        onPress={opens('exchange', 'TradeNavigator')}
        onDisabledPress={opens('exchange', 'ExchangePlaceholder')}
        testID={forHeader ? homeScreen.movedTradeButton : homeScreen.tradeButton}
      >
        <FormattedMessage {...messages.exchange} />
      </Action>
    </View>
  );
}

/**
 * In the card, `narrow` wins back 20 units of width: padding and gaps take 2 × 8 + 2 × 6 = 28
 * instead of 2 × 16 + 2 × 8 = 48. The header's row spans the whole width and keeps the wider
 * spacing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  narrow: { gap: rem(6), paddingHorizontal: rem(8) },
});
