/*
 * Shows the total and the available balance, with a switch above them that hides both. One hook
 * supplies the amounts, the loading and error flags and the reload; the hidden flag is changed by
 * a dispatch to the store. Amounts are drawn only when the total is known and not hidden, and
 * otherwise a text stands in for them. NoBalance sits beside each amount and decides by itself
 * whether to show anything. The block of amounts is mounted anew when the total becomes known or
 * unknown, which lets it fade in.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type TextProps } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { touchReach } from 'libs/design-kit/touchReach';
import { withDevMenu } from 'src/DevMenu/withDevMenu';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppStore } from 'src/shared/store/hooks';
import { homeScreen } from 'src/shared/testIds';
import { TickerLabel } from 'src/shared/ui/TickerLabel';
import { cut } from 'src/utils/decimal';
import { useShownBalance } from '../../../hooks/useShownBalance';
import { NoBalance } from './NoBalance';

const messages = {
  header: {
    id: 'Dashboard.components.Dashboard.BalanceView.BalanceView.header',
    defaultMessage: 'Total balance',
  },
  balanceHidden: {
    id: 'Dashboard.components.Dashboard.BalanceView.BalanceView.balanceHidden',
    defaultMessage: '{roziv} ✱ ✱ ✱',
  },
  balanceUndefined: {
    id: 'Dashboard.components.Dashboard.BalanceView.BalanceView.balanceUndefined',
    defaultMessage: '{roziv}',
  },
  available: {
    id: 'Dashboard.components.Dashboard.BalanceView.BalanceView.available',
    defaultMessage: 'Available:',
  },
};

/**
 * `style` is taken out of the props and put before `faint`, so the label's own style still applies
 * but the faint colour wins. Font scaling, in contrast, can be turned on again by a caller.
 */
const SmallAmount = ({ style, ...props }: TextProps) => (
  <TextStyles.CalloutL allowFontScaling={false} {...props} style={[style, styles.faint]} />
);

/** The total and what of it can be spent. */
export function BalanceView() {
  // The store itself, not a selected value: the focus effect and the toggle can use it without
  // making this component draw again on each change of state.
  const store = useAppStore();
  const { total, available, isLoading, hasError, isHidden, reload } = useShownBalance();
  // Compared with undefined because a total of zero is a known balance and must be shown as one.
  const isKnown = total !== undefined;
  // Decides if the amounts fade in. A balance that is known at the first render appears at once;
  // one that arrives later fades in.
  const hasChanged = useHasChanged(isKnown);

  // Runs each time the screen gains focus. The callback must stay the same between renders, as
  // `useFocusEffect` would otherwise run it again on every render in focus and report further
  // views.
  useFocusEffect(
    useCallback(() => {
      // Read at the moment of focus, so the event carries the balances of that moment and not
      // those of the render that created the callback.
      const state = store.getState();
      analytics.trackEvent(dashboardEvent.VIEWED, {
        balance: getTotalRozivBalance(state),
        available_balance: getFormattedAvailableRozivBalance(state),
      });
    }, [store]),
  );

  const toggle = () => {
    // `visible` tells how things were before the press: with the balance shown, it sends true and
    // then hides the balance.
    analytics.trackEvent(dashboardEvent.HIDE_BALANCE_CLICKED, { visible: !isHidden });
    store.dispatch(balanceActions.setBalanceHidden(!isHidden));
  };

  // TypeScript follows these constants back to the check on `total`, which is why `cut(total, 2)`
  // below needs no check of its own.
  const showsAmounts = isKnown && !isHidden;
  // Hidden outranks unknown: a hidden balance shows the stars even before it has loaded, so the
  // text doesn't reveal whether there is one.
  const standIn = <FormattedMessage {...(isHidden ? messages.balanceHidden : messages.balanceUndefined)} />;
  // Shared by both placeholders, so they load, fail and reload together. Only the upper one gets a
  // test id.
  const noBalance = { isLoading, hasError, onReload: reload };

  return (
    <View style={styles.view} testID={isLoading ? undefined : homeScreen.balanceContainer}>
      <TouchableOpacity
        role="switch"
        aria-checked={!isHidden}
        onPress={toggle}
        style={[styles.row, styles.reach]}
      >
        <TextStyles.BodyM style={styles.faint} testID={homeScreen.header}>
          <FormattedMessage {...messages.header} />
        </TextStyles.BodyM>
        <Icon
          type={isHidden ? IconType.HIDDEN : IconType.SHOWN}
          color={Colors.white60}
          testID={isHidden ? homeScreen.hiddenBalanceOn : homeScreen.hiddenBalanceOff}
        />
      </TouchableOpacity>
      <Animated.View key={String(isKnown)} style={[styles.amounts, hasChanged && motion.appearing]}>
        <View style={[styles.row, styles.total]} testID={homeScreen.total}>
          <View style={showsAmounts && styles.shrinking}>
            {withDevMenu(
              showsAmounts ? (
                <TickerLabel
                  value={cut(total, 2).toString()}
                  shouldScale
                  applyStartOffset
                  LabelComponent={TextStyles.SecondaryHeadline}
                  testID="balance"
                />
              ) : (
                <TextStyles.SecondaryHeadline numberOfLines={1} adjustsFontSizeToFit allowFontScaling={false}>
                  {standIn}
                </TextStyles.SecondaryHeadline>
              ),
            )}
          </View>
          <NoBalance {...noBalance} testID="balancePlaceholder" />
        </View>
        <View style={[styles.row, styles.available]}>
          <TextStyles.BodyM
            maxFontSizeMultiplier={1.2}
            style={styles.faint}
            testID={homeScreen.availableTitle}
          >
            <FormattedMessage {...messages.available} />
          </TextStyles.BodyM>
          {showsAmounts ? (
            <TickerLabel
              value={cut(available, 2).toString()}
              LabelComponent={SmallAmount}
              style={styles.shrinking}
              testID={homeScreen.availableLabel}
            />
          ) : (
            <SmallAmount testID={homeScreen.availableLabel}>{standIn}</SmallAmount>
          )}
          <NoBalance {...noBalance} />
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Tells whether `value` has ever differed from what it was at the first render. For a balance that
 * starts unknown, `first` stays false; when `value` turns true the result becomes true, and it
 * remains so even if the balance is lost again.
 */
function useHasChanged(value: boolean): boolean {
  const [first] = useState(value);
  const [hasChanged, setChanged] = useState(false);
  // Setting state during render makes React repeat the render before it draws the children, so the
  // fade is there when the new block mounts. Without the `!hasChanged` guard this would loop, as
  // `value` still differs from `first` in the repeated render.
  if (!hasChanged && value !== first) setChanged(true);
  return hasChanged;
}

const motion = css.create({
  appearing: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 300 },
});

/**
 * The fixed height of `view` and the minimum heights of the rows keep the card from jumping when
 * amounts, texts and pills replace each other. `shrinking` lets a long amount give way to what
 * stands beside it.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', height: rem(182), paddingHorizontal: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(6) },
  reach: touchReach(rem(11)),
  amounts: { alignSelf: 'stretch', marginTop: rem(4) },
  total: { gap: rem(10), minHeight: rem(52) },
  available: { minHeight: rem(36) },
  shrinking: { flexShrink: 1 },
  faint: { color: Colors.white60 },
});
