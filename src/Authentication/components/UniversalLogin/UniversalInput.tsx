/*
 * Draws the login field, with an icon at its end and a red tab below it for an error text. The
 * text lives in the native field and is not controlled from here: each change is noted locally,
 * for the placeholder, the letter style and paste tracking, and then passed to the parent. The
 * parent answers with a state and a login option. The state picks icon, colours and description
 * from UniversalInputConfig, and the option picks the placeholder.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { getNetworkString } from 'src/shared/chain/network';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { entrance } from 'src/shared/ui/motion';
import { getSecretFieldStyle, secretFieldProps } from 'src/shared/ui/secretField';
import { useFocusOnArrival } from '../../hooks/useFocusOnArrival';
import type { InputState } from '../../signIn/inputState';
import type { LoginOption } from '../../store';
import { UniversalInputConfig } from './UniversalInputConfig';

const messages = {
  usernamePlaceholder: {
    id: 'Authentication.components.UniversalLogin.UniversalInput.usernamePlaceholder',
    defaultMessage: 'Type ravovozod username',
  },
  secretPhrasePlaceholder: {
    id: 'Authentication.components.UniversalLogin.UniversalInput.secretPhrasePlaceholder',
    defaultMessage: 'Type secret phrase',
  },
  privateKeyPlaceholder: {
    id: 'Authentication.components.UniversalLogin.UniversalInput.privateKeyPlaceholder',
    defaultMessage: 'Type private key',
  },
  placeholder: {
    id: 'Authentication.components.UniversalLogin.UniversalInput.placeholder',
    defaultMessage: 'Type username, secret phrase...',
  },
};

const placeholders = {
  ravovozod_username: messages.usernamePlaceholder,
  seed_phrase: messages.secretPhrasePlaceholder,
  private_key: messages.privateKeyPlaceholder,
  unknown: messages.placeholder,
};

interface Props {
  state: InputState;
  loginOption: LoginOption;
  /** Later text comes from the user alone. */
  initialValue?: string;
  onChangeText: (text: string) => void;
  /** One press of the key may call it twice. */
  onSubmit: () => void;
}

/** The one field for a username, a secret phrase or a private key, with what there is to say about its text. */
export function UniversalInput({ state, loginOption, initialValue = '', onChangeText, onSubmit }: Props) {
  const { formatMessage } = useIntl();
  const isTestnet = useAppSelector(getNetworkString) === 'testnet';
  const field = useFocusOnArrival<ComponentRef<typeof TextInput>>();
  // Holds the previous text, whose length change compares with the new one. A ref is enough, since
  // nothing drawn depends on it. It starts with the given text, so one letter added to a prefilled
  // walker makes 7 against 6 + 1 and is not taken for a paste.
  const lastText = useRef(initialValue);

  // A phone puts the given text back when the style of its letters changes, as it does once the field is empty.
  const [givenText, setGivenText] = useState(initialValue);

  // The placeholder follows a change of the option only while it can be seen.
  const [isEmpty, setEmpty] = useState(initialValue === '');
  // Pairs the placeholder on show with the option that was last looked at. The state is set during
  // render, so React renders again before it draws the children with the old value. The new option
  // is stored in either case, which makes the condition below false the next time and prevents an
  // endless loop.
  const [shown, setShown] = useState({ loginOption, placeholder: placeholders[loginOption] });
  if (shown.loginOption !== loginOption) {
    // In an empty field, a change from unknown to private_key swaps the placeholder. With text in
    // the field only the stored option moves on; the old placeholder stays, and with it the spoken
    // label.
    setShown({ loginOption, placeholder: isEmpty ? placeholders[loginOption] : shown.placeholder });
  }

  const change = (text: string) => {
    // Growth by two or more characters in one change counts as a paste: from walk to walker is 6
    // against 4 + 1. This must run before lastText is overwritten.
    if (text.length > lastText.current.length + 1) analytics.trackEvent(universalLoginEvent.INPUT_PASTED);
    lastText.current = text;
    setEmpty(text === '');
    if (text === '') setGivenText('');
    onChangeText(text);
  };

  // A state is either a name, which is a key of UniversalInputConfig, or an object with its own
  // errorMessage. The object takes the genericError look, and its message is shown in place of the
  // description.
  const isNamed = typeof state === 'string';
  const {
    icon: StateIcon,
    description,
    borderColor,
    gradientColors,
  } = UniversalInputConfig[isNamed ? state : 'genericError'];
  // Only the two not-found messages for secrets get the note on the network, and only on testnet.
  const mayBeOnMainnet = isTestnet && (state === 'keyNotFound' || state === 'secretPhraseNotFound');

  return (
    <View>
      <Pressable
        accessible={false}
        focusable={false}
        onPress={() => field.current?.focus()}
        style={styles.front}
      >
        <LinearGradient
          colors={gradientColors}
          start={LOWER_LEFT}
          end={UPPER_RIGHT}
          style={[styles.box, { borderColor }]}
        >
          <TextInput
            {...secretFieldProps}
            ref={field}
            aria-label={formatMessage(shown.placeholder)}
            placeholder={formatMessage(shown.placeholder)}
            defaultValue={givenText}
            maxLength={254}
            onChangeText={change}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Enter' && onSubmit()}
            onSubmitEditing={() => onSubmit()}
            style={getSecretFieldStyle(isEmpty)}
          />
          <StateIcon />
        </LinearGradient>
      </Pressable>
      {description && (
        <Animated.View role="alert" style={[styles.tab, tabEntrance]}>
          <TextStyles.Footnote>
            {isNamed ? formatMessage(description) : state.errorMessage}
            {mayBeOnMainnet && ' Network is Testnet'}
          </TextStyles.Footnote>
        </Animated.View>
      )}
    </View>
  );
}

const LOWER_LEFT = { x: 0, y: 1 };
const UPPER_RIGHT = { x: 1, y: 0 };
/**
 * How far the tab is pulled up under the field, whose zIndex keeps it on top. The same amount
 * returns in the tab's top padding: with rem(n) equal to n, the tab starts 20 above the field's
 * lower edge and pads 30, so its text begins 10 below that edge.
 */
const OVERLAP = rem(20);
const tabEntrance = entrance({ duration: 250, rise: rem(12) });

const styles = StyleSheet.create({
  front: { zIndex: 1 },
  box: {
    ...leftToRight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
  },
  tab: {
    marginTop: -OVERLAP,
    paddingTop: OVERLAP + rem(10),
    paddingBottom: rem(10),
    paddingHorizontal: rem(16),
    borderBottomStartRadius: rem(16),
    borderBottomEndRadius: rem(16),
    backgroundColor: Colors.red30,
  },
});
