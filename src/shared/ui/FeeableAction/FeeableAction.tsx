import { memo } from 'react';
import { getQuoteById, getQuotedEntity } from 'src/shared/relayer/metaSelectors';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { useAppSelector } from 'src/shared/store/hooks';
import { PopupPresenter } from '../PopupPresenter/PopupPresenter';
import { FeeableActionComponent } from './FeeableActionComponent';
import { PromoPopup } from './PromoPopup';
import type { FeeableActionProps } from './types';
import { usePromoDiscountsOnboarding } from './usePromoDiscountsOnboarding';

/**
 * The one way to run a relayed operation: shows what it costs, has the user confirm it by a swipe, runs it and tells the
 * feature of each step. Give it the quote id as its key too.
 */
export const FeeableAction = memo(function FeeableAction(props: FeeableActionProps) {
  // What is shown of a quote is read here together: the store tells of a change only a frame after it.
  const quote = useAppSelector(getQuoteById(props.id));
  const quotedEntity = useAppSelector(getQuotedEntity(props.id));
  const { discountsEnabled } = useMetaTransactions();
  const { shouldShowOnboarding, completeOnboarding } = usePromoDiscountsOnboarding();
  const shouldWaitForPopup =
    discountsEnabled && shouldShowOnboarding && (quote?.left_promo_discounts ?? 0) > 0;

  return (
    <>
      <FeeableActionComponent {...props} {...{ quote, quotedEntity, shouldWaitForPopup }} />
      <PopupPresenter
        component={PromoPopup}
        position="bottom"
        autoPresent={shouldWaitForPopup}
        forwardProps={{
          discount: quote?.promo_discount_percentage ?? 0,
          totalDiscounts: quote?.maximum_promo_discounts ?? 0,
          completeOnboarding,
        }}
      />
    </>
  );
});
