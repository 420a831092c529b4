/*
 * Shows the fee of a quote with its title and lifetime on the left and the amounts on the right.
 * The dollar value is worked out here from the same `fee` that the Roziv line shows, so the two
 * can't come from different quotes.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { useRozivPrice } from 'src/shared/hooks/useRozivPrice';
import type { Quote } from 'src/shared/relayer/metaApi';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { Fee } from '../Fee';
import { QuoteTicker } from '../QuoteTicker';
import { Row } from '../Row';
import { getAdFees } from './getAdFees';

/**
 * In `updates` the bare `<` is plain text, as a tag would need a letter after it. In `amount` the
 * pattern allows up to four decimals and adds no zeros.
 */
const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.GasFees.Content.title', defaultMessage: 'Gas Fee' },
  updates: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Content.updates',
    defaultMessage: 'updates in <{ttl, number}s',
  },
  amount: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Content.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
};

/** The fee in Roziv and in dollars, and how long it holds. */
export const Content = memo(function Content({ quote }: { quote: Quote }) {
  // Undefined while no price is known. The dollar line is then left out.
  const price = useRozivPrice();
  // `former` stays undefined until an ad has been watched, so `Fee` gets an earlier amount only
  // after that.
  const { fee, former } = getAdFees(quote);
  return (
    <Row>
      <View style={styles.titles}>
        <TextStyles.CalloutL testID={jarCreation.contentTitle}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <TextStyles.Footnote style={styles.footnote} testID={jarCreation.contentFootnote}>
          <FormattedMessage {...messages.updates} values={{ ttl: quote.ttl_sec }} />
        </TextStyles.Footnote>
      </View>
      <View style={styles.amounts}>
        <Fee amount={fee} former={former} message={messages.amount} testID={jarCreation.tickerContent} />
        {price !== undefined && (
          <QuoteTicker value={fee.times(price)} currency="usd" testID={jarCreation.tickerContent} />
        )}
      </View>
    </Row>
  );
});

/**
 * The titles take the spare width, and the amounts may shrink when they are long.
 */
const styles = StyleSheet.create({
  titles: { flex: 1 },
  footnote: { color: Colors.white60 },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
});
