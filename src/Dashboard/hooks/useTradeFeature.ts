/*
 * Joins the trade flags with two stored facts, how often the badge has appeared and whether the
 * button was pressed, and returns callbacks that update them.
 */
import { getActionButtonPressed, getBetaBadgeTimesAppeared } from 'src/Portfolio/store/trade/tradeSelectors';
import { tradeActions } from 'src/Portfolio/store/trade/tradeSlice';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

const feature_trade = featureFlag('feature_trade', false);
const feature_show_new_trade_badge = featureFlag('feature_show_new_trade_badge', false);
/**
 * Has no default here, hence the Boolean() where it is read.
 */
const feature_trade_dashboard_promo = featureFlag<boolean>('feature_trade_dashboard_promo');

const MOST_ANIMATED_APPEARANCES = 5;

export function useTradeFeature() {
  const dispatch = useAppDispatch();
  const isTradeEnabled = useFeatureFlag(feature_trade);
  // The flag is read before the &&, so the hook runs on every render, as hooks must.
  const showTradeBadge = useFeatureFlag(feature_show_new_trade_badge) && isTradeEnabled;
  // A count of 5 still animates and 6 does not; a press ends it whatever the count.
  const isNew = useAppSelector(
    (state) =>
      getBetaBadgeTimesAppeared(state) <= MOST_ANIMATED_APPEARANCES && !getActionButtonPressed(state),
  );
  return {
    isTradeEnabled,
    showTradeBadge,
    isTradePromoCardNeeded: Boolean(useFeatureFlag(feature_trade_dashboard_promo)) && isTradeEnabled,
    showTradeButtonAnimation: showTradeBadge && isNew,
    onBetaBadgeAppear: () => void dispatch(tradeActions.incrementBetaBadgeTimesAppeared()),
    onPressActionButton: () => void dispatch(tradeActions.setActionButtonPressed()),
  };
}
