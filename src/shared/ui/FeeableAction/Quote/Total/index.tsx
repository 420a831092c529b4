/*
 * Shows the sum of a quote in ROZIV and, once a price is known, in dollars below it. The total
 * comes in units from `useQuoteAmounts`, is turned into a human amount and only then multiplied by
 * the price. Nothing is drawn when the quote moves no more than its fee.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TextStyles } from 'src/shared/design';
import { useRozivPrice } from 'src/shared/hooks/useRozivPrice';
import type { Quote } from 'src/shared/relayer/metaApi';
import { rewardsScreen } from 'src/shared/testIds/rewardsScreen';
import { getHumanAmount, isEqualWithBias, ROZIV_DECIMALS } from 'src/utils/amounts';
import { QuoteTicker } from '../QuoteTicker';
import { Row } from '../Row';
import { useQuoteAmounts } from '../useQuoteAmounts';

const messages = {
  total: { id: 'shared.ui.FeeableAction.Quote.Total.index.total', defaultMessage: 'Total: ' },
};

/** Everything that the quote moves, unless that is its fee alone. */
export const Total = memo(function Total({ quote }: { quote: Quote }) {
  const { gas, total } = useQuoteAmounts(quote);
  const price = useRozivPrice();
  // Compared with a bias of 1n, so a stray unit doesn't bring up a row that repeats the fee. The
  // return has to stay below the hooks, which React needs in the same order on each render.
  if (isEqualWithBias(gas, total, 1n)) return null;

  // The price is per whole ROZIV, not per unit: an amount of 2.5 at a price of 0.4 shows 1 dollar.
  const amount = getHumanAmount(total, ROZIV_DECIMALS);
  return (
    <Row style={styles.row}>
      <TextStyles.BodyM>
        <FormattedMessage {...messages.total} />
      </TextStyles.BodyM>
      <View style={styles.amounts}>
        <QuoteTicker value={amount} testID={rewardsScreen.rozivAmount} />
        {price !== undefined && (
          <QuoteTicker value={amount.times(price)} currency="usd" testID={rewardsScreen.usdAmount} />
        )}
      </View>
    </Row>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingVertical: 0 },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
});
