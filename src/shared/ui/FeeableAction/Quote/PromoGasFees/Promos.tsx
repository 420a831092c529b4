/*
 * Shows the number of promos left out of the total, next to a button that opens their explanation.
 * Both counts come straight from the quote. A press first records an analytics event with the
 * number left and then pushes the screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  ButtonType,
  TextStyles,
} from 'src/shared/design';
import type { Quote } from 'src/shared/relayer/metaApi';
import { events } from '../../settings';
import { Row } from '../Row';

const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Promos.title', defaultMessage: 'Active promos:' },
  promosLeft: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Promos.promosLeft',
    defaultMessage: '{left}/{total}',
  },
  cta: { id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Promos.cta', defaultMessage: 'What are promos?' },
};

interface Props {
  quote: Quote;
  /**
   * Only disables the button, which shows no spinner. `PromoGasFees` passes its `processing` here.
   */
  loading: boolean;
}

/** How many discounted transactions are left, and the way to what they are. */
export const Promos = memo(function Promos({ quote, loading }: Props) {
  const navigation = useNavigation();
  // With 2 left of 3, the row reads "Active promos: 2/3".
  const { left_promo_discounts: left, maximum_promo_discounts: total } = quote;
  const explain = () => {
    // Reports the count of the quote on show at the time of the press.
    analytics.trackEvent(events.WHAT_ARE_PROMOS_CLICKED, { discounts_left: left });
    // Unlike `navigate`, this leaves open the sheet that the fee widget may stand in.
    navigation.dispatch(StackActions.push('AboutPromoDiscounts'));
  };
  // The explicit `{' '}` is needed because JSX drops the line break between the title and the
  // count.
  return (
    <Row>
      <TextStyles.BodyS style={styles.count}>
        <FormattedMessage {...messages.title} />{' '}
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.promosLeft} values={{ left, total }} />
        </TextStyles.CalloutL>
      </TextStyles.BodyS>
      <Button
        type={ButtonType.SECONDARY}
        size={ButtonSize.SMALL}
        color={ButtonColor.SEMIWHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        disabled={loading}
        onPress={explain}
      >
        <FormattedMessage {...messages.cta} />
      </Button>
    </Row>
  );
});

/**
 * Lets the text wrap instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  count: { flexShrink: 1 },
});
