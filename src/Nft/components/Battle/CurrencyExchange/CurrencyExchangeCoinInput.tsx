/*
 * Draws a card for one coin of the exchange, with its balance and a field for the amount. The
 * amount belongs to the caller: what is typed goes out through onChange and comes back in
 * coinInput. Focus works the same way, as the card reports it through onFocus and follows the
 * focus prop. That lets the caller keep two cards in step and have one of them active at a time.
 */
import { useEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { keepsFieldFocused } from 'platform/keyboard/fieldFocus';
import { Colors, rem, TextStyles } from 'src/shared/design';
import type { Reading } from 'src/shared/store/reading';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { cut } from 'src/utils/decimal';
import type { CoinInput } from '../../../exchange/coins';

const messages = {
  from: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeCoinInput.from',
    defaultMessage: 'FROM',
  },
  to: { id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeCoinInput.to', defaultMessage: 'TO' },
  coinName: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeCoinInput.coinName',
    defaultMessage: '{name} Wallet',
  },
  balance: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeCoinInput.balance',
    defaultMessage: '{balance, number, ::.##}',
  },
};

/** Which side of the exchange a card is. */
export enum InputType {
  SOURCE,
  TARGET,
}

/**
 * The balance gives way to a placeholder only if a reading is passed and says that it isn't known.
 * Without a reading the balance is taken as known.
 */
interface Props {
  inputType: InputType;
  coinInput: CoinInput;
  /** Tells whether the balance is known. */
  reading?: Reading;
  focus: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
}

/** A coin with what the user has of it, and the amount that is exchanged. */
export function CurrencyExchangeCoinInput({
  inputType,
  coinInput: { coin, balance, amountStringValue },
  reading,
  focus,
  onChange,
  onFocus,
}: Props) {
  const field = useRef<InputHandle>(null);
  // The field gets the larger of the coin's own precision and the places already in the amount.
  // With a precision of 2, an amount of 0.12345 raises it to 5, while 12 has no places and leaves
  // it at 2.
  const typedPrecision = useTokenPrecision(coin.code);
  // One that was worked out may have more places. All of them show, as all of them are paid.
  const places = amountStringValue.split('.')[1]?.length ?? 0;

  // Brings the field into focus when the caller picks this card, also after the first render.
  // Nothing happens when focus turns false.
  useEffect(() => {
    if (focus) field.current?.focus();
  }, [focus]);

  // A press anywhere on the card leads to the field. If the card is already the active one, the
  // effect above won't run again, so the field is focused directly, which brings back a keyboard
  // that was put away. The card isn't one accessible element, so a screen reader can reach the
  // field and the texts inside it.
  return (
    <Pressable
      accessible={false}
      onPress={() => (focus ? field.current?.focus() : onFocus())}
      style={[styles.card, focus && styles.focused]}
      {...keepsFieldFocused}
    >
      <TextStyles.CalloutS style={styles.faint}>
        <FormattedMessage {...(inputType === InputType.SOURCE ? messages.from : messages.to)} />
      </TextStyles.CalloutS>
      <View style={styles.row}>
        <View style={styles.wallet}>
          <TextStyles.CalloutL numberOfLines={1}>
            <FormattedMessage {...messages.coinName} values={{ name: coin.name }} />
          </TextStyles.CalloutL>
          {reading?.isKnown === false ? (
            <UnreadAmount reading={reading} style={styles.unread} />
          ) : (
            <View style={styles.balance}>
              {coin.logo(16, Colors.white60)}
              <TextStyles.BodyS numberOfLines={1} style={styles.faint}>
                <FormattedMessage {...messages.balance} values={{ balance: cut(balance, 2).toNumber() }} />
              </TextStyles.BodyS>
            </View>
          )}
        </View>
        <AnimatedAmount
          ref={field}
          autoFocus={focus}
          amount={amountStringValue}
          tokenSymbol={coin.code}
          forcedPrecision={Math.max(typedPrecision, places)}
          inputStyle={AnimatedAmountStyle.CURRENCY_EXCHANGE}
          onRenderLeftView={(scale) => coin.logo(24 * scale)}
          onChange={onChange}
          onFocus={onFocus}
          style={styles.amount}
        />
      </View>
    </Pressable>
  );
}

/**
 * The wallet part may shrink and the amount takes up the space that is left, so a long coin name
 * is cut short on its single line. The focused style is applied after card and replaces its border
 * and background colours.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(12),
    paddingVertical: rem(20),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  focused: { borderColor: Colors.white30, backgroundColor: Colors.white10 },
  faint: { color: Colors.white60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  wallet: { flexShrink: 1, gap: rem(4) },
  balance: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  unread: { width: rem(64), height: rem(20) },
  amount: { flexGrow: 1, justifyContent: 'flex-end' },
});
