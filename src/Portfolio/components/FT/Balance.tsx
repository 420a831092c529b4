/*
 * Shows an amount of a token or of dollars, with its sign or ticker and with the fraction set
 * apart from the whole. `Balance` lays out the block and adds what stands in for a figure while
 * loading or after an error; `Amount` splits the value and draws it. Android builds the line from
 * separate pieces in a row, other platforms from a single formatted message. A change to the look
 * therefore has to be made in both branches.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { OS } from 'platform/os';
import { NoBalance } from 'src/Dashboard/components/Dashboard/BalanceView/NoBalance';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { withDecimalSign } from 'src/utils/getDecimalSign';
import { getBalanceParts } from './balanceParts';

const messages = {
  roziv: { id: 'Portfolio.components.FT.Balance.roziv', defaultMessage: '{roziv}' },
  usd: { id: 'Portfolio.components.FT.Balance.usd', defaultMessage: '$' },
  int: { id: 'Portfolio.components.FT.Balance.int', defaultMessage: '{value, number}' },
  dec: { id: 'Portfolio.components.FT.Balance.dec', defaultMessage: '.{value}' },
  balance: {
    id: 'Portfolio.components.FT.Balance.balance',
    defaultMessage: '{currency}{integer, number}<Decimal>.{decimal}</Decimal> {currencyEnd}',
  },
  balanceUndefined: { id: 'Portfolio.components.FT.Balance.balanceUndefined', defaultMessage: '{currency}' },
  balanceUndefinedSmall: { id: 'Portfolio.components.FT.Balance.balanceUndefinedSmall', defaultMessage: '—' },
};

export enum FiatSymbol {
  USD = 'USD',
}

export enum BalanceSize {
  SMALL,
  MEDIUM,
  BIG,
}

const CENT_PLACES = 2;

/**
 * `Whole` and `Fraction` are the text styles on either side of the decimal sign, and `color` tints
 * the fraction. With a ticker only `Whole` is used, as the fraction then joins the main text.
 */
const looks = {
  [BalanceSize.SMALL]: { Whole: TextStyles.TitleS, Fraction: TextStyles.CalloutL, color: Colors.white60 },
  [BalanceSize.MEDIUM]: { Whole: TextStyles.TitleL, Fraction: TextStyles.TitleS, color: Colors.white80 },
  [BalanceSize.BIG]: {
    Whole: TextStyles.SecondaryHeadline,
    Fraction: TextStyles.TitleL,
    color: Colors.white60,
  },
};

/**
 * A currency without an entry has no sign. Its amount stands alone unless `withTicker` names it.
 */
const signs: Record<string, ReactNode> = {
  [TokenSymbol.ROZIV]: <FormattedMessage {...messages.roziv} />,
  [FiatSymbol.USD]: <FormattedMessage {...messages.usd} />,
};

interface Props {
  value?: number | string;
  /** A token's symbol, or `FiatSymbol.USD`. */
  currency: string;
  size?: BalanceSize;
  isLoading: boolean;
  /** Offers a reload, unless the size is small. */
  hasError?: boolean;
  /** Names the currency after the amount. Roziv has its sign instead. */
  withTicker?: boolean;
  onReload: () => void;
  testID?: string;
}

/** An amount with its currency. @shared */
export function Balance({
  size = BalanceSize.SMALL,
  hasError = false,
  onReload,
  testID = portfolioScreen.portfolioBalance,
  ...amount
}: Props) {
  // `isLoading` stays inside `amount`, because both `Amount` and the loading parts below need it.
  const { isLoading } = amount;
  return (
    <View style={styles.block} testID={testID}>
      <Amount {...amount} size={size} />
      {size !== BalanceSize.SMALL && <NoBalance {...{ isLoading, hasError, onReload }} />}
      {size === BalanceSize.SMALL && isLoading && (
        <TextStyles.TitleS>
          <FormattedMessage {...messages.balanceUndefinedSmall} />
        </TextStyles.TitleS>
      )}
    </View>
  );
}

type AmountProps = Pick<Props, 'value' | 'currency' | 'isLoading' | 'withTicker'> & { size: BalanceSize };

function Amount({ value, currency, size, isLoading, withTicker = false }: AmountProps) {
  const intl = useIntl();
  // Called for dollars too, though the result is then unused, since a hook can't depend on the
  // currency.
  const tokenPrecision = useTokenPrecision(currency);
  const { integer, decimal } = getBalanceParts(
    value,
    currency === FiatSymbol.USD ? CENT_PLACES : tokenPrecision,
  );
  const { Whole, Fraction, color } = looks[size];
  const sign = signs[currency];
  // Next to a ticker the digits stay a bare string and take on the style of the text around them.
  // Otherwise they get the smaller, tinted style of the size.
  const fraction = (digits: string) =>
    withTicker ? digits : <Fraction style={{ color }}>{digits}</Fraction>;
  // Receives what the message has between its `Decimal` tags, the point and the digits, as a list.
  // Joined, ".", "50" becomes ".50", the form in which the Android branch also hands it to
  // `withDecimalSign`. An element among the chunks would be lost in the joining, so the tag may
  // hold plain text only.
  const Decimal = (chunks: ReactNode[]) => fraction(withDecimalSign(intl, chunks.join('')));
  // The space before the ticker comes from the `balance` message. Android doesn't use that message
  // and needs the margin of `apart` instead.
  const ticker = withTicker && currency !== TokenSymbol.ROZIV && (
    <TextStyles.CalloutL style={[styles.ticker, OS === 'android' && styles.apart]}>
      {currency}
    </TextStyles.CalloutL>
  );

  // Android gives a line the height of the last text within it, and would cut off the larger digits.
  if (OS === 'android') {
    const digits = withDecimalSign(intl, intl.formatMessage(messages.dec, { value: decimal }));
    // The fraction is a sibling of the whole part here and no longer nested in it. With a ticker
    // it goes back inside, where it has the same size and nothing can be cut off. `leftToRight` is
    // there because a row would otherwise reverse its pieces in a right-to-left layout.
    return (
      <View style={[styles.pieces, leftToRight]}>
        <FittedLine as={Whole} style={styles.whole}>
          {sign}
          {!isLoading && <FormattedMessage {...messages.int} values={{ value: integer }} />}
          {!isLoading && withTicker && digits}
        </FittedLine>
        {!isLoading && !withTicker && fraction(digits)}
        {ticker}
      </View>
    );
  }
  // With neither a figure nor a sign to show there would be an empty line. While loading, a
  // currency that has a sign shows just that.
  if (isLoading && !sign) return null;
  return (
    <FittedLine as={Whole}>
      <FormattedMessage
        {...(isLoading ? messages.balanceUndefined : messages.balance)}
        values={{ currency: sign, integer, decimal, Decimal, currencyEnd: ticker || null }}
      />
    </FittedLine>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: rem(12), rowGap: rem(4) },
  pieces: { flexDirection: 'row', alignItems: 'baseline', maxWidth: '100%' },
  // Rows know nothing of a shrunken text's way to the middle: it would leave the line of what follows it.
  whole: { flexShrink: 1, textAlignVertical: 'top' },
  ticker: { color: Colors.white80 },
  apart: { marginLeft: rem(8) },
});
