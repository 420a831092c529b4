/*
 * Shows an editable amount with its fiat worth beneath. The amount lives with the parent: an edit
 * goes up through setAmount and returns as a prop, from which the worth is worked out again.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import type { Tokens } from 'src/utils/decimal';
import { isRoziv, useMultichainTokenFiatPriceOf } from '../../../../hooks/useMultichainToken';

/**
 * The worth is rounded to six decimals at most, so a tiny amount can read as 0.
 */
const messages = {
  fiat: {
    id: 'MultichainPortfolio.components.Send.InputAmount.Body.index.fiat',
    defaultMessage: '{fiatPrice, number, ::.######} {fiatCurrency}',
  },
};

interface Props {
  symbol: string;
  amount: Tokens;
  /** How many decimal places it can have. */
  precision: number;
  setAmount: (amount: Tokens) => void;
}

/** The amount, and what it is worth. */
export function Body({ symbol, amount, precision, setAmount }: Props) {
  const worth = useMultichainTokenFiatPriceOf(amount, symbol);
  // Font, line height and margin all follow the scale that the amount field passes in, so the
  // symbol keeps its proportions: a scale of 0.5 gives 10, 14 and 8.
  const renderSymbol = (scale: number) => (
    <TextStyles.TitleS
      style={{ fontSize: cfs(20 * scale), lineHeight: cfs(20 * scale * 1.4), marginTop: rem(16 * scale) }}
    >
      {symbol}
    </TextStyles.TitleS>
  );
  // Roziv gets no symbol view on the right; other tokens get the one above.
  return (
    <View style={styles.body}>
      <AnimatedAmount
        autoFocus
        amount={amount}
        tokenSymbol={symbol}
        forcedPrecision={precision}
        onChange={setAmount}
        onRenderRightView={isRoziv(symbol) ? undefined : renderSymbol}
        style={styles.amount}
      />
      <TextStyles.BodyM style={styles.fiat}>
        <FormattedMessage {...messages.fiat} values={worth} />
      </TextStyles.BodyM>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: rem(16) },
  amount: { justifyContent: 'center' },
  fiat: { textAlign: 'center', color: Colors.white60 },
});
