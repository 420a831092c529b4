/*
 * Fits the shared fee widget to a draft purchase. The swipe is noted and the order placed in the
 * widget's step before the transactions; the run then ends as completed or failed, and the caller
 * hears whether the server should be followed or nothing was paid. `wasSwiped` and `isOver` belong
 * to this hook and not to the widget, so they outlast a widget that is mounted anew.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { OfferId } from 'src/Rewards/store/types';
import { FRESH } from 'src/shared/api/fresh';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonBorderRadius, ButtonColor, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, QuoteAmounts } from 'src/shared/ui/FeeableAction/types';
import { BALANCE_DECIMAL_PLACES, useBalances } from 'src/shared/ui/FeeableAction/useBalances';
import { getRozivAmount } from 'src/utils/amounts';
import type { Units } from 'src/utils/decimal';
import { InsufficientBalance } from '../components/RedeemableRewardCheckout/InsufficientBalance';
import { drawerEvent } from '../events';
import { topUpAlternativeStyle } from '../flags';
import { canAffordPurchase } from '../store/offerState';
import { orderPurchase } from '../store/orderPurchase';
import { redeemableRewardsApi } from '../store/redeemableRewardsApi';
import { rewardsV2Actions } from '../store/rewardsV2Slice';
import type { Order } from '../store/types';

const messages = {
  cta: { id: 'RewardsV2.hooks.useRewardPurchaseMetaTransaction.cta', defaultMessage: 'Swipe to Buy' },
  actionTopUp: {
    id: 'RewardsV2.hooks.useRewardPurchaseMetaTransaction.actionTopUp',
    defaultMessage: 'Top up to Buy',
  },
};

const { getRedeemableRewardOffer } = redeemableRewardsApi.endpoints;

/**
 * A finished run calls either `onPurchase` or `onError`. `onError` can also come before a swipe,
 * when the quote fails to load.
 */
export interface PurchaseCallbacks {
  onStartPurchase: () => void;
  /** Money has moved, or may have: from here the purchase's state on the server decides. */
  onPurchase: (purchaseId: OfferId) => void;
  /** Nothing was paid. */
  onError: (error: unknown) => void;
}

/** The fee widget that pays for a draft purchase. A draft takes one swipe, however that ends. */
export function useRewardPurchaseMetaTransaction(
  { offerId, purchaseId }: Order,
  /** The price that the sheet shows. */
  price: Units,
  { onStartPurchase, onPurchase, onError }: PurchaseCallbacks,
) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { id, regenerateId } = useQuoteId('reward_purchase', { renewOnMount: true });
  const { available } = useBalances(BALANCE_DECIMAL_PLACES);
  const isTopUpColoured = useFeatureFlag(topUpAlternativeStyle);
  // A ref, as the callbacks need the value at once, without waiting for a render. It is never set
  // back, in keeping with one swipe for a draft.
  const wasSwiped = useRef(false);
  // State, since the widget has to be drawn as busy once the run has ended. It stays so for this
  // draft.
  const [isOver, setOver] = useState(false);

  // Looks at the price apart from the gas. If the balance falls short by the gas alone this is
  // false, and the top-up button stands without the note on the missing amount.
  const lacksPrice = ({ total, gas }: QuoteAmounts) =>
    !canAffordPurchase(getRozivAmount(available), total, gas).canAffordWithoutGas;

  const topUp = () => {
    analytics.trackEvent(drawerEvent.TOP_UP_CLICKED);
    navigate('TopUp');
  };

  const renderTopUp = (amounts: QuoteAmounts) => (
    <View style={styles.topUp}>
      {lacksPrice(amounts) && <InsufficientBalance amount={available} />}
      <Button
        color={isTopUpColoured ? ButtonColor.COLOURED : ButtonColor.WHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        onPress={topUp}
      >
        <FormattedMessage {...messages.actionTopUp} />
      </Button>
    </View>
  );

  const callbacks: FeeableActionCallbacks = {
    async onTransactionsBeforeStarted() {
      // Set before anything else, so a quote that fails while the order is being placed already
      // counts as coming after the swipe.
      wasSwiped.current = true;
      onStartPurchase();
      analytics.trackEvent(drawerEvent.BUY_SWIPED);
      // Awaited, so the promise given to the widget settles no sooner than the order.
      await dispatch(orderPurchase({ offerId, purchaseId }));
    },
    // Reads the offer again, so that the price on the sheet can catch up.
    onPriceDiffers: () => void dispatch(getRedeemableRewardOffer.initiate(offerId, FRESH)),
    onTransactionsCompleted() {
      setOver(true);
      onPurchase(purchaseId);
    },
    onTransactionsFailed(error, progress) {
      setOver(true);
      // Just a run judged 'failed' counts as unpaid. Any other verdict takes the path of success,
      // because money may have moved and an error here could lead the user to pay twice.
      if (judgeRun(progress) !== 'failed') return onPurchase(purchaseId);
      // Dispatched first, so the store has it by the time the caller reacts to the error.
      dispatch(rewardsV2Actions.purchaseTold(purchaseId));
      onError(error);
    },
    onLoadQuoteFailed(error) {
      // The widget asks for a new quote after a run, too. That says nothing about the payment.
      if (!wasSwiped.current) onError(error);
    },
  };

  // The quote's id is also the key, so a regenerated id mounts a fresh widget rather than carrying
  // the old one's state over to another quote.
  const render = () => (
    <FeeableAction
      key={id}
      id={id}
      entity={{ type: 'reward_purchase', id: String(purchaseId) }}
      configs={{
        isBusy: isOver,
        shouldUpdateBalanceImmediately: true,
        price,
        regenerateQuoteId: regenerateId,
        renderActive: () => <FormattedMessage {...messages.cta} />,
        // Hidden before the swipe if the balance doesn't cover the price. Afterwards they stay in
        // view, since the payment itself lowers the balance and could make it seem too small.
        shouldHideGasAndTotalForTopUp: (amounts) => !wasSwiped.current && lacksPrice(amounts),
        renderTopUp,
      }}
      callbacks={callbacks}
    />
  );

  // To be called as a plain function. It is new in each render, so as a component type it would
  // mount the widget anew every time.
  return { render };
}

const styles = StyleSheet.create({
  topUp: { gap: rem(12) },
});
