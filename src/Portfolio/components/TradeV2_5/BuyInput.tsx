/*
 * Pairs a button that names the bought token with an editable amount below it. The caller owns the
 * amount: the value comes in as a string, and edits go out through onValueChange. A press on the
 * button goes to the caller as well.
 */
import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import { useToken } from '../../hooks/useTokensData';
import { CurrencyButton } from './CurrencyButton';
import { Sign } from './Sign';

const messages = {
  caption: { id: 'Portfolio.components.TradeV2_5.BuyInput.caption', defaultMessage: 'Buying' },
};

interface Props {
  symbol: string;
  iconUrl?: string;
  value: string;
  onValueChange: (value: string) => void;
  onPress: () => void;
  ref?: Ref<InputHandle>;
}

/** What is bought, and how much of it. */
export function BuyInput({ symbol, iconUrl, value, onValueChange, onPress, ref }: Props) {
  // The field isn't mounted until the token is known. Its autofocus waits for that moment too, and
  // the caller's ref has no field to point to before it.
  const isKnown = useToken(symbol) !== undefined;
  // This token is told by the mark beside the sign, so its symbol is left out on the right.
  const isRoziv = symbol === TokenSymbol.ROZIV;
  // The side views follow the scale that the field hands them: at 0.5 the symbol's size is
  // cfs(14).
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <TextStyles.CalloutM style={styles.caption}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.CalloutM>
        <CurrencyButton {...{ symbol, iconUrl, onPress }} />
      </View>
      {isKnown && (
        <AnimatedAmount
          ref={ref}
          autoFocus
          omitSymbol
          amount={value}
          tokenSymbol={symbol}
          inputStyle={AnimatedAmountStyle.CHALLENGE_STAKE}
          onChange={onValueChange}
          onRenderLeftView={(scale) => <Sign sign="+" size={48} scale={scale} hasMark={isRoziv} />}
          onRenderRightView={(scale) =>
            !isRoziv && <TextStyles.TitleL style={{ fontSize: cfs(28 * scale) }}>{symbol}</TextStyles.TitleL>
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  caption: { color: Colors.white80 },
});
