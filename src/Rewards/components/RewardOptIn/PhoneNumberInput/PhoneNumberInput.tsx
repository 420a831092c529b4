/*
 * Combines a country dropdown and a number field into one phone input. usePhoneNumberInputHandler
 * holds the country, the text and the parsed number, and an effect reports the result to the
 * parent. The parent answers with state, which picks the icon, the message and the colours. The
 * country list is drawn through a portal, so a host named OVERLAY_HOST has to be mounted.
 */
import { Portal } from '@gorhom/portal';
import { useIsFocused } from '@react-navigation/native';
import type { CountryCode, PhoneNumber } from 'libphonenumber-js';
import { useEffect, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, TextInput, View, type TextStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, cfs, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useFocusHandler } from 'src/shared/hooks/useFocusHandler';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { OVERLAY_HOST } from '../steps';
import { getConfigByState, type PhoneNumberState } from './config';
import { CountriesList } from './CountriesList';
import { usePhoneNumberInputHandler } from './usePhoneNumberInputHandler';

const messages = {
  number: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberInput.PhoneNumberInput.number',
    defaultMessage: 'Phone number',
  },
  country: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberInput.PhoneNumberInput.country',
    defaultMessage: 'Country: {code}',
  },
};

interface Props {
  defaultPhoneNumber?: string;
  state: PhoneNumberState;
  /**
   * Called with undefined when there is no parsed number. The parent must pass a stable function,
   * as the effect below depends on it.
   */
  onPhoneNumberChange: (parsed?: PhoneNumber) => void;
}

export function PhoneNumberInput({ defaultPhoneNumber, state, onPhoneNumberChange }: Props) {
  const intl = useIntl();
  const field = usePhoneNumberInputHandler(defaultPhoneNumber);
  const { countryCode, phoneNumberValue, parsedPhoneNumber } = field;
  // The argument is true only when there is no default number.
  const { textInputRef, focus, performAfterBlur } = useFocusHandler(!defaultPhoneNumber);
  const [isListShown, setListShown] = useState(false);
  // useIsFocused has to come first in the condition. Behind isListShown it would be skipped while
  // the list is closed, which breaks the rule that hooks run on every render.
  useBackPress(useIsFocused() && isListShown, () => setListShown(false));
  const { Icon: StateIcon, description, color, borderColor } = getConfigByState(state);

  // The text and the country are listed although the effect doesn't read them. Two edits in a row
  // can both parse to undefined, and the parent must still hear of the second to drop its error
  // state. It also runs on mount, which reports a default number.
  useEffect(
    () => onPhoneNumberChange(parsedPhoneNumber),
    [onPhoneNumberChange, parsedPhoneNumber, phoneNumberValue, countryCode],
  );

  // The call without an argument also drops the parent's parsed number. If the field did hold
  // text, the effect reports again after the render.
  const clear = () => {
    field.clearPhoneNumber();
    // A field without a number doesn't change, but is no longer wrong.
    onPhoneNumberChange();
  };

  // The new country reaches the parent through the effect, so there is no direct call here.
  const chooseCountry = (code: CountryCode) => {
    setListShown(false);
    field.changeCountryCode(code);
  };

  return (
    <View>
      <View style={[styles.row, leftToRight, { borderColor }]}>
        <Pressable
          role="button"
          aria-label={intl.formatMessage(messages.country, { code: countryCode })}
          onPress={() => performAfterBlur(() => setListShown(true))}
          style={styles.dropdown}
        >
          <TextStyles.CalloutL>{countryCode}</TextStyles.CalloutL>
          <Icon type={IconType.CHEVERON_DOWN} />
        </Pressable>
        <Pressable accessible={false} focusable={false} onPress={focus} style={styles.inputRow}>
          <TextInput
            ref={textInputRef}
            aria-label={intl.formatMessage(messages.number)}
            value={phoneNumberValue}
            onChangeText={field.onPhoneNumberValueChange}
            keyboardType="phone-pad"
            submitBehavior="blurAndSubmit"
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
            placeholderTextColor={Colors.white60}
            style={styles.input}
          />
          <StateIcon onPress={clear} />
        </Pressable>
      </View>
      {description && (
        <TextStyles.Footnote role="alert" style={[styles.description, { color }]}>
          <FormattedMessage {...description} />
        </TextStyles.Footnote>
      )}
      {isListShown && (
        <Portal hostName={OVERLAY_HOST}>
          <CountriesList selectedCountry={countryCode} onCountrySelected={chooseCountry} />
        </Portal>
      )}
    </View>
  );
}

/**
 * The cast is needed because TextStyle doesn't accept "none" here. It removes the outline a
 * browser draws around a focused field.
 */
const withoutRing = { outlineStyle: 'none' } as object as TextStyle;

/**
 * minWidth lets the input shrink inside the row in a browser, so the icon keeps its place. The
 * left padding and the fixed writing direction suit a number, which reads left to right in any
 * language.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: rem(48),
    borderWidth: 1,
    borderRadius: rem(12),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple30,
  },
  dropdown: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingHorizontal: rem(12),
    backgroundColor: Colors.white10,
  },
  inputRow: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: rem(12) },
  input: {
    ...TextStyles.BoldFont,
    ...withoutRing,
    flex: 1,
    minWidth: 0,
    height: '100%',
    // Android would take its own off the height.
    padding: 0,
    fontSize: cfs(16),
    color: Colors.white,
    writingDirection: 'ltr',
  },
  description: { marginTop: rem(8), textAlign: 'center' },
});
