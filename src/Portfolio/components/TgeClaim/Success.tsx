/*
 * Shows the claimed amount alone for a moment, then replaces it with a view that adds a coin, a
 * promotion and a button to leave. The switch between the two is a flag in the store and not local
 * state, because `TgeClaimBottomSheet` changes its background by the same flag. Both ways out of
 * the second view track an event and then call `onClose`.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import coin from 'assets/images/portfolio/claimed_coin.webp';
import { GrowPromoView } from 'src/Dashboard/components/Dashboard/GrowPromoView';
import { useGrowPromoView } from 'src/Dashboard/hooks/useGrowPromoView';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { tgeClaimEvent } from '../../events';
import { getShowUpsell, tgeClaimActions } from '../../store/tgeClaimSlice';
import { Allocation } from './Allocation';

const messages = {
  tip: {
    id: 'Portfolio.components.TgeClaim.Success.tip',
    defaultMessage: 'It may take a few minutes for your claimed $ROZIV\nto appear in your Available Balance',
  },
  action: { id: 'Portfolio.components.TgeClaim.Success.action', defaultMessage: 'Back to home' },
  upsellTitle: {
    id: 'Portfolio.components.TgeClaim.Success.upsellTitle',
    defaultMessage: 'Recommended for you',
  },
};

/**
 * In milliseconds, counted from the mount of `Success`.
 */
const CELEBRATION_TIME = 3000;

interface Props {
  allocation: string;
  onClose: () => void;
}

/** Celebrates the claim, and then recommends a jar for it. */
export function Success({ allocation, onClose }: Props) {
  const dispatch = useAppDispatch();
  const showUpsell = useAppSelector(getShowUpsell);

  // Clearing the timer matters when the sheet goes away early: closed after one second, it must
  // not raise the flag two seconds later, when another opening may have reset it. The sheet lowers
  // the flag at each opening, so the celebration starts afresh.
  useEffect(() => {
    const timer = setTimeout(() => dispatch(tgeClaimActions.showUpsell(true)), CELEBRATION_TIME);
    return () => clearTimeout(timer);
  }, [dispatch]);

  // The flag comes from the store, so a remount with it raised goes straight to the second view.
  if (showUpsell) return <Upsell allocation={allocation} onClose={onClose} />;
  return (
    <View style={styles.column}>
      <Allocation value={allocation} small />
      <Tip />
    </View>
  );
}

/**
 * `isProductAvailable` decides about the heading only. `GrowPromoView` is rendered either way, and
 * the button below stays outside the scroll view, so it is in reach however long the content is.
 */
function Upsell({ allocation, onClose }: Props) {
  const { isProductAvailable } = useGrowPromoView();
  // Returns a handler instead of running one, so `closeWith(...)` can be called while rendering.
  // The event is tracked before the sheet is told to close.
  const closeWith = (event: string) => () => {
    analytics.trackEvent(event);
    onClose();
  };

  return (
    <Animated.View style={motion.rising}>
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.column}
      >
        <Allocation value={allocation} small stretched style={styles.allocation} />
        <FastImage source={coin} resizeMode="contain" aria-hidden style={styles.coin} />
        <Tip />
        {isProductAvailable && (
          <TextStyles.CalloutL role="heading" style={styles.heading}>
            <FormattedMessage {...messages.upsellTitle} />
          </TextStyles.CalloutL>
        )}
        <View style={styles.promo}>
          <GrowPromoView onPress={closeWith(tgeClaimEvent.PROMO_CLICKED)} />
        </View>
      </BottomSheetScrollView>
      <Button
        style={styles.leave}
        type={ButtonType.TERTIARY}
        color={ButtonColor.WHITE}
        onPress={closeWith(tgeClaimEvent.BACK_TO_HOME_CLICKED)}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </Animated.View>
  );
}

/**
 * Shared by both views, so the hint stays in place of reading when the second one takes over.
 */
const Tip = () => (
  <View style={styles.tip}>
    <TextStyles.Footnote style={styles.tipText}>
      <FlowingMessage {...messages.tip} />
    </TextStyles.Footnote>
  </View>
);

/**
 * Only the start is given: the view fades in and rises by 60 units to its own style, full opacity
 * and no shift. It runs once, when `Upsell` mounts.
 */
const motion = css.create({
  rising: {
    flex: 1,
    animationName: { from: { opacity: 0, transform: [{ translateY: rem(60) }] } },
    animationDuration: '300ms',
    animationTimingFunction: 'ease-in-out',
  },
});

/**
 * The coin is 160 high from the top and the box begins at 100, so they overlap by 60 units; the
 * coin comes later in the tree and lies in front. Those numbers have to change together. The -16
 * of `promo` cancels the side padding of `column`.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: rem(10),
    paddingHorizontal: rem(16),
    paddingBottom: rem(16),
  },
  // Its upper edge lies behind the coin, and the amount below it.
  allocation: { minHeight: rem(190), marginTop: rem(100) },
  coin: { position: 'absolute', top: 0, alignSelf: 'center', width: rem(160), height: rem(160) },
  tip: { padding: rem(12), borderRadius: rem(16), borderWidth: 1, borderColor: Colors.white10 },
  tipText: { textAlign: 'center', color: Colors.white80 },
  leave: { marginHorizontal: rem(16), marginBottom: rem(8) },
  heading: { marginTop: rem(10) },
  // The card brings the margins that it has on the home screen.
  promo: { marginHorizontal: rem(-16), marginVertical: rem(-8) },
});
