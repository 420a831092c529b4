/*
 * Draws the top row of a token card: icon, name and symbol on one side, and on the other the fiat
 * worth of the holding above the amount of the token. The description and the balance come from
 * two hooks given the same symbol, and only a missing description hides the row.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import {
  isRoziv,
  useMultichainToken,
  useMultichainTokenBalanceHuman,
} from '../../../hooks/useMultichainToken';

/**
 * The number formats keep at most six decimals and add no trailing zeros: 1.5 stays 1.5, while
 * 0.00000012 reads as 0.
 */
const messages = {
  symbol: {
    id: 'MultichainPortfolio.components.Portfolio.MultichainToken.Header.symbol',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '${symbol}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.Portfolio.MultichainToken.Header.fiat',
    defaultMessage: '{fiatBalance, number, ::.######} {fiatCurrency}',
  },
  rozivAmount: {
    id: 'MultichainPortfolio.components.Portfolio.MultichainToken.Header.rozivAmount',
    defaultMessage: '{roziv}{amount, number, ::.######}',
  },
  tokenAmount: {
    id: 'MultichainPortfolio.components.Portfolio.MultichainToken.Header.tokenAmount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
};

export function Header({ symbol }: { symbol: string }) {
  const token = useMultichainToken(symbol);
  // The token balance is taken out for the lower line under the name amount, and what remains goes
  // whole to the fiat message, which needs fiatBalance and fiatCurrency.
  const { tokenBalance: amount, ...fiat } = useMultichainTokenBalanceHuman(symbol);
  // This return has to stay below both hooks, since React needs them called in the same order on
  // every render.
  if (!token) return null;
  return (
    <View style={styles.row}>
      <FastImage source={{ uri: token.icon_thumb_url }} style={styles.icon} />
      <View style={styles.name}>
        <TextStyles.CalloutL numberOfLines={1}>{token.name}</TextStyles.CalloutL>
        <TextStyles.Footnote numberOfLines={1} style={styles.dim}>
          <FormattedMessage {...messages.symbol} values={{ symbol }} />
        </TextStyles.Footnote>
      </View>
      <View style={styles.amounts}>
        <FittedLine as={TextStyles.CalloutL}>
          <FormattedMessage {...messages.fiat} values={fiat} />
        </FittedLine>
        <FittedLine as={TextStyles.Footnote} style={styles.dim}>
          <FormattedMessage
            {...(isRoziv(symbol) ? messages.rozivAmount : messages.tokenAmount)}
            values={{ amount, symbol }}
          />
        </FittedLine>
      </View>
    </View>
  );
}

/**
 * The name takes up the spare width but never shrinks below rem(64), so a long amount can't
 * squeeze it out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(10), padding: rem(12) },
  icon: { width: rem(32), height: rem(32), borderRadius: rem(16) },
  name: { flexShrink: 1, flexGrow: 1, minWidth: rem(64) },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  dim: { color: Colors.white60 },
});
