/*
 * Shows the rate in one line, such as 1 = 0.052, with the coin's logo before each number. Nothing
 * is worked out here: the caller passes the rate as the amount of the target coin for one of the
 * source.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { leftToRight } from 'src/shared/ui/leftToRight';
import type { CoinInput } from '../../../exchange/coins';

/**
 * Translations are found by id. If an id changes only here, the text falls back to defaultMessage.
 */
const messages = {
  exhchangeRate: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeRate.exhchangeRate',
    defaultMessage: 'Exchange Rate:',
  },
  exhchangeRateOne: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeRate.exhchangeRateOne',
    defaultMessage: '1',
  },
  exhchangeRateEqual: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeRate.exhchangeRateEqual',
    defaultMessage: '=',
  },
  exhchangeRateValue: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeRate.exhchangeRateValue',
    defaultMessage: '{rate, number, ::.###}',
  },
};

interface Props {
  sourceCoin: CoinInput;
  targetCoin: CoinInput;
  /**
   * Shown with at most three decimals: 0.12345 reads 0.123, and 2 reads 2.
   */
  rate: number;
}

const LOGO_SIZE = 14;

/** What one coin of the source brings. */
export const CurrencyExchangeRate = ({ sourceCoin, targetCoin, rate }: Props) => (
  <View style={styles.row}>
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage {...messages.exhchangeRate} />
    </TextStyles.Footnote>
    <View style={[styles.row, leftToRight]}>
      {sourceCoin.coin.logo(LOGO_SIZE, Colors.white60)}
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.exhchangeRateOne} />{' '}
        <FormattedMessage {...messages.exhchangeRateEqual} />
      </TextStyles.Footnote>
      {targetCoin.coin.logo(LOGO_SIZE, Colors.white60)}
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.exhchangeRateValue} values={{ rate }} />
      </TextStyles.Footnote>
    </View>
  </View>
);

/**
 * The row style serves the whole line and the equation inside it. Only the equation has
 * leftToRight as well, so it keeps its order while the label follows the language.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(4) },
  text: { color: Colors.white60 },
});
