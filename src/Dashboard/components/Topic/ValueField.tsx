import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';
import { useFocusHandler } from 'src/shared/hooks/useFocusHandler';
import { useLeavingWithKeyboard } from 'src/shared/hooks/useLeavingWithKeyboard';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { parseAmount, toMoneyAnswer } from './answerTexts';
import { CURRENCY_SELECTOR_WIDTH, CurrencySelector } from './CurrencySelector';

const messages = {
  error: { id: 'Dashboard.components.Topic.ValueField.error', defaultMessage: 'Invalid number' },
};

const MAX_LENGTH = 14;

interface Props {
  /** What is asked. */
  question: string;
  /** A code such as "USD". */
  currency: string;
  onPressCurrency: () => void;
  /** Called with the answer whenever the field is left or the currency changes. */
  onSubmit: (value: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function ValueField({ question, currency, onPressCurrency, onSubmit, style }: Props) {
  const intl = useIntl();
  const { textInputRef, autoFocus } = useFocusHandler(true);
  useLeavingWithKeyboard(textInputRef);
  const [text, setText] = useState('');
  /** The amount as it was typed: the text shows two fraction digits of it at most. */
  const [amount, setAmount] = useState(NaN);
  /** The text that the field has made of its last amount, while signs of it may be left. */
  const written = useRef('');
  const [isFocused, setFocused] = useState(false);
  const isInvalid = !isFocused && text !== '' && !(amount > 0);

  const take = (typed: string) => {
    const parsed = parseAmount(typed, intl.locale, written.current);
    setAmount(parsed);
    onSubmit(toMoneyAnswer(parsed, currency));
    return parsed;
  };
  const leave = () => {
    setFocused(false);
    // A text that wasn't touched stands for the amount that it was made of.
    const shown = intl.formatNumber(amount, { maximumFractionDigits: 2 });
    if (text === shown) return onSubmit(toMoneyAnswer(amount, currency));
    const parsed = take(text);
    if (!(parsed > 0)) return;
    written.current = intl.formatNumber(parsed, { maximumFractionDigits: 2 });
    setText(written.current);
  };
  const handOver = useEffectEvent(() => {
    if (amount > 0) onSubmit(toMoneyAnswer(amount, currency));
  });
  useEffect(() => handOver(), [currency]);

  return (
    <View style={style}>
      <TextInput
        ref={textInputRef}
        aria-label={question}
        autoFocus={autoFocus}
        small
        state={
          isInvalid
            ? TextInputState.ERROR
            : !isFocused && amount > 0
              ? TextInputState.SUCCESS
              : TextInputState.DEFAULT
        }
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          if (!typed) written.current = '';
          if (!isFocused) take(typed);
        }}
        onFocus={() => setFocused(true)}
        onBlur={leave}
        maxLength={isFocused ? MAX_LENGTH : undefined}
        keyboardType="decimal-pad"
        returnKeyType="done"
        contextMenuHidden
        inputStyle={styles.text}
        description={isInvalid ? messages.error : undefined}
        testID="topicValue"
      />
      <CurrencySelector selectedCurrency={currency} onPress={onPressCurrency} style={styles.selector} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingStart: CURRENCY_SELECTOR_WIDTH - rem(8) },
  selector: { position: 'absolute', top: 0, start: 0 },
});
