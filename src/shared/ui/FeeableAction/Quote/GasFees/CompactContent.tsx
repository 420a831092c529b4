/*
 * Draws a quote's fee and the ad offer beside each other in one row. The figures come from
 * `getAdFees`, while the press handler and the loading flag pass through from the caller to the
 * button. The discount decides first whether there is an offer at all, then the count of watched
 * ads decides between the button and a note that nothing more can be saved.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { ButtonBorderRadius, TextStyles } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds/rewardsScreen';
import { Applied } from '../Applied';
import { Fee } from '../Fee';
import { Row } from '../Row';
import { AdButton } from './AdButton';
import type { AdOfferProps } from './Discount';
import { getAdFees } from './getAdFees';

const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.GasFees.CompactContent.title', defaultMessage: 'Gas Fee' },
  amount: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.CompactContent.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
  full: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.CompactContent.full',
    defaultMessage: 'All discounts applied',
  },
  cta: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.CompactContent.cta',
    defaultMessage: 'Get {discount, number}% off',
  },
};

interface Props extends AdOfferProps {
  /**
   * When false, the button stays in view but is disabled, whereas the layout with a separate offer
   * row leaves that row out.
   */
  canReduceGas: boolean;
}

/** Fee and ad offer in one row. */
export const CompactContent = memo(function CompactContent({
  quote,
  canReduceGas,
  processing,
  ...offer
}: Props) {
  // With a full fee of 0.8 and 0.6 after the next ad, `discount` is 0.2 * 100 / 0.8 = 25.
  const { fee, former, discount, isUsedUp } = getAdFees(quote);
  const price = (
    <>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <Fee amount={fee} former={former} message={messages.amount} />
    </>
  );
  // Tested before `isUsedUp`, so that a quote whose ads save nothing doesn't claim applied
  // discounts.
  if (discount <= 0) return <Row>{price}</Row>;
  return (
    <Row>
      <View>{price}</View>
      {isUsedUp ? (
        <Applied>
          <FormattedMessage {...messages.full} />
        </Applied>
      ) : (
        <AdButton
          {...offer}
          borderRadius={ButtonBorderRadius.ROUNDED_12}
          disabled={processing || !canReduceGas}
          testID={rewardsScreen.purchaseFooterPlayAdButton}
        >
          <FormattedMessage {...messages.cta} values={{ discount }} />
        </AdButton>
      )}
    </Row>
  );
});
