/*
 * Shows the discounted fee beside a badge, but hands `Fee` the full price first. A flag that flips
 * once after mounting makes the switch to the real total. Later quotes show their total directly,
 * since the flag stays set.
 */
import { memo, useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Quote } from 'src/shared/relayer/metaApi';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { Applied } from '../Applied';
import { Fee } from '../Fee';
import { Row } from '../Row';

const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Content.title', defaultMessage: 'Gas Fee' },
  amount: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Content.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
  applied: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.Content.applied',
    defaultMessage: 'Promo applied',
  },
};

/** Counts the fee down from its full price, so that the discount is seen. */
export const Content = memo(function Content({ quote }: { quote: Quote }) {
  // False during the first render only.
  const [isShown, setShown] = useState(false);
  // An effect runs after the first render is committed, so for a quote of 0.8 lowered to 0.4 `Fee`
  // gets 0.8 and then 0.4. Starting with `true` would leave no higher amount to count down from.
  useEffect(() => setShown(true), []);
  // Serves as the starting amount and, on every render, as the former price.
  const subtotal = getHumanAmount(quote.fee_subtotal.roziv, ROZIV_DECIMALS);
  return (
    <Row style={styles.band}>
      <View style={styles.fee}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <Fee
          amount={isShown ? getHumanAmount(quote.fee_total.roziv, ROZIV_DECIMALS) : subtotal}
          former={subtotal}
          message={messages.amount}
        />
      </View>
      {/* The fee alone gives way. */}
      <View>
        <Applied>
          <FormattedMessage {...messages.applied} />
        </Applied>
      </View>
    </Row>
  );
});

/**
 * The margin of 1 and the padding of rem(15) add up to about the rem(16) that other bands use.
 */
const styles = StyleSheet.create({
  band: {
    // The card's ground shows as a fine line around it.
    marginTop: 1,
    marginHorizontal: 1,
    paddingHorizontal: rem(15),
    borderTopStartRadius: rem(12),
    borderTopEndRadius: rem(12),
    backgroundColor: Colors.darkPurple30,
  },
  // A long amount goes below the title.
  fee: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center', columnGap: rem(8) },
});
