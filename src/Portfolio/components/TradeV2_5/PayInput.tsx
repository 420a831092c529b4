/*
 * Puts the flip button above a panel where the user picks the currency to pay with and types the
 * amount. The amount and currency belong to the parent and come back through callbacks; only the
 * acceptance of the terms is kept here. Once the parent reports a valid trade, the terms switch
 * and the action button appear, and the button stays disabled until the switch is on.
 */
import { useState, type Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { entrance } from 'src/shared/ui/motion';
import type { PaymentMethodType } from '../../trade/records';
import { CurrencyButton } from './CurrencyButton';
import { FlipButton } from './FlipButton';
import { Sign } from './Sign';
import { TermsSwitch } from './TermsSwitch';

const messages = {
  caption: { id: 'Portfolio.components.TradeV2_5.PayInput.caption', defaultMessage: 'Paying with' },
  action: { id: 'Portfolio.components.TradeV2_5.PayInput.action', defaultMessage: 'Review trade' },
  actionTermsNotAccepted: {
    id: 'Portfolio.components.TradeV2_5.PayInput.actionTermsNotAccepted',
    defaultMessage: 'Accept terms to review trade',
  },
};

/**
 * Created once for the module, so each render hands the animated view the same object instead of a
 * new animation.
 */
const arrival = entrance();

interface Props {
  symbol: string;
  type: PaymentMethodType;
  iconUrl?: string;
  value: string;
  /**
   * The typed text goes up through this and must return as `value`, since no copy of it is kept
   * here.
   */
  onValueChange: (value: string) => void;
  onPress: () => void;
  /**
   * Can be reached only with a valid trade and accepted terms, as the button is absent without the
   * first and disabled without the second.
   */
  onActionPress: () => void;
  /** Absent while the two sides can't be changed. */
  onFlipPress?: () => void;
  /** There is a trade to review. */
  valid: boolean;
  /**
   * Handed on to the amount field, so the parent can reach the field's own handle.
   */
  ref?: Ref<InputHandle>;
}

/** What is paid, and the way on. */
export function PayInput({ symbol, type, iconUrl, value, valid, ref, ...actions }: Props) {
  // Held above the `valid` block on purpose of lifetime: when an edit makes the trade invalid and
  // then valid again, the switch returns as the user left it. Unmounting the input resets it to
  // off.
  const [areTermsAccepted, setTermsAccepted] = useState(false);
  return (
    <View style={styles.column}>
      <FlipButton disabled={!actions.onFlipPress} onPress={() => actions.onFlipPress?.()} />
      <View style={styles.panel}>
        <TextStyles.Footnote style={styles.caption}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.Footnote>
        <View style={styles.row}>
          <CurrencyButton size="medium" {...{ symbol, type, iconUrl }} onPress={actions.onPress} />
          <AnimatedAmount
            ref={ref}
            omitSymbol
            amount={value}
            tokenSymbol={symbol}
            inputStyle={AnimatedAmountStyle.CURRENCY_EXCHANGE}
            onChange={actions.onValueChange}
            onRenderLeftView={(scale) => (
              <Sign sign="-" size={28} scale={scale} hasMark={symbol === TokenSymbol.ROZIV} />
            )}
            style={styles.amount}
          />
        </View>
        {valid && (
          <Animated.View style={[styles.way, arrival]}>
            <TermsSwitch value={areTermsAccepted} onValueChange={setTermsAccepted} />
            <GlowingButton
              color={areTermsAccepted ? ButtonColor.COLOURED : ButtonColor.WHITE}
              borderRadius={ButtonBorderRadius.ROUNDED_16}
              glowColor={Colors.pink60}
              glowMinRadius={5}
              glowMaxRadius={7}
              disabled={!areTermsAccepted}
              onPress={actions.onActionPress}
            >
              <FormattedMessage {...(areTermsAccepted ? messages.action : messages.actionTermsNotAccepted)} />
            </GlowingButton>
          </Animated.View>
        )}
      </View>
    </View>
  );
}

/**
 * The automatic start margin pushes the amount to the far end of its row, also after it has
 * wrapped below the currency button.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12) },
  panel: {
    gap: rem(14),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: 'rgba(13, 5, 33, 0.5)',
  },
  way: { gap: rem(14) },
  caption: { color: Colors.white60 },
  // A long amount goes below the name.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(8) },
  amount: { marginStart: 'auto' },
});
