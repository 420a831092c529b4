/*
 * Draws the ad offer as a row of its own. Depending on the quote this is nothing, a note that all
 * discounts are applied, or the number of ads left beside the button. The props declared here also
 * serve the one-row layout, so a change to them reaches both.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { ButtonBorderRadius, Colors, TextStyles, rem } from 'src/shared/design';
import type { Quote } from 'src/shared/relayer/metaApi';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { chunk } from '../../../chunk';
import { Applied } from '../Applied';
import { Row } from '../Row';
import { AdButton } from './AdButton';
import { getAdFees } from './getAdFees';

const messages = {
  full: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Discount.full',
    defaultMessage: 'All discounts applied',
  },
  discount: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Discount.discount',
    defaultMessage: '<Bold>{left}/{total}</Bold> Fee Discount',
  },
  cta: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Discount.cta',
    defaultMessage: 'Get {discount, number}% off',
  },
};

export interface AdOfferProps {
  quote: Quote;
  /** A run or a cancellation is under way. */
  processing: boolean;
  /** An ad is on its way. */
  loading: boolean;
  /**
   * The same handler starts an ad and gives up one that is still loading.
   */
  onPress: () => void;
}

/** Offers a lower fee for watching an ad, as often as the server grants it. */
export const Discount = memo(function Discount({ quote, processing, ...ad }: AdOfferProps) {
  // With a maximum of 3 and one ad watched, `left` is 2 and the row reads 2/3.
  const { discount, adsLeft: left, isUsedUp } = getAdFees(quote);
  const total = quote.maximum_ad_views;
  // Has to come before `isUsedUp`: with a maximum of 0, zero views already count as used up, and
  // the row would speak of discounts that were never on offer.
  if (total <= 0 || discount <= 0) return null;
  if (isUsedUp) {
    return (
      <Row style={[styles.offer, styles.centred]}>
        <Applied>
          <FormattedMessage {...messages.full} />
        </Applied>
      </Row>
    );
  }
  // Only `processing` disables the button. If `loading` did too, an ad on its way could not be
  // given up.
  return (
    <Row style={styles.offer}>
      <TextStyles.BodyS style={styles.title} testID={jarCreation.discountTitle}>
        <FormattedMessage {...messages.discount} values={{ left, total, Bold }} />
      </TextStyles.BodyS>
      <AdButton
        {...ad}
        borderRadius={ButtonBorderRadius.ROUNDED_8}
        disabled={processing}
        testID={jarCreation.playAdButton}
      >
        <FormattedMessage {...messages.cta} values={{ discount }} />
      </AdButton>
    </Row>
  );
});

/**
 * May stand below its use, because it is read only when the component renders, after the module
 * has run.
 */
const Bold = chunk(TextStyles.CalloutL);

const styles = StyleSheet.create({
  offer: {
    minHeight: rem(56),
    paddingVertical: rem(11),
    flexWrap: 'wrap',
    borderTopWidth: 1,
    borderColor: Colors.white10,
  },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1 },
});
