/*
 * Lays out a quote from top to bottom: debug data, the fee with the total, and the swipe control.
 * One of two fee views is drawn, picked by whether promo discounts are left, and both report back
 * through `onShowToast`. The amounts are read once from `useQuoteAmounts` and handed to the
 * feature's `configs`, which can hide fee and total together. `Action` is drawn in either case, so
 * the quote keeps its control when the costs are hidden.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { rewardsScreen } from 'src/shared/testIds/rewardsScreen';
import { ToastType } from '../Toast/types';
import type { QuoteViewProps } from '../types';
import { Action } from './Action';
import { Debug } from './Debug';
import { GasFees } from './GasFees/GasFees';
import { PromoGasFees } from './PromoGasFees/PromoGasFees';
import { Total } from './Total';
import { useQuoteAmounts } from './useQuoteAmounts';

/** What a quote costs, and the control that pays it. */
export const QuoteView = memo(function QuoteView({
  quote,
  entity,
  transactionId,
  loading = false,
  configs,
  onShowToast,
  onSwipe,
  onCancel,
  onAdClose,
}: QuoteViewProps) {
  const { pending, processing, compact, discountsEnabled } = useMetaTransactions();
  const amounts = useQuoteAmounts(quote);
  // Both conditions must hold: with discounts enabled, 1 left gives the promo view and 0 gives
  // `GasFees`, as does a disabled flag whatever the count.
  const isPromoted = discountsEnabled && quote.left_promo_discounts > 0;
  // Features go by the live balance, which falls while the quote is paid: their answer at the swipe holds.
  const shouldHide = configs?.shouldHideGasAndTotalForTopUp?.(amounts) ?? false;
  const [isHidden, setHidden] = useState(shouldHide);
  // Set during render, so React renders again before the children are drawn with the old value;
  // the inequality is what ends that loop. While `processing` is true the state stands still: if
  // `shouldHide` turns from false to true in a run, fee and total stay on screen until the run is
  // over.
  if (!processing && isHidden !== shouldHide) setHidden(shouldHide);

  return (
    <View style={styles.quote} testID={rewardsScreen.purchaseDrawerFooter}>
      <Debug quote={quote} transactionId={transactionId} entity={entity} />
      {!isHidden && (
        <>
          {isPromoted ? (
            <PromoGasFees
              quote={quote}
              processing={loading}
              onDiscountApplied={() =>
                onShowToast(ToastType.DISCOUNT_APPLIED, { discount: quote.promo_discount_percentage })
              }
            />
          ) : (
            <GasFees
              quote={quote}
              configs={configs}
              processing={loading}
              canReduceGas={!configs?.isInactive?.(amounts) && !pending.transaction}
              compact={compact}
              onAdClose={onAdClose}
              onAdViewed={() => onShowToast(ToastType.DISCOUNT_APPLIED)}
              onAdError={() => onShowToast(ToastType.ERROR)}
            />
          )}
          <Total quote={quote} />
        </>
      )}
      <Action quote={quote} loading={loading} configs={configs} onSwipe={onSwipe} onCancel={onCancel} />
    </View>
  );
});

const styles = StyleSheet.create({ quote: { gap: rem(12) } });
