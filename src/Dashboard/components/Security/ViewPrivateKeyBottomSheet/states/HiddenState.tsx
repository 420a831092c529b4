/*
 * Asks for the secret phrase that unlocks a hidden private key. The typed text lives here, while
 * the progress and the result of the check come from the parent. Typing clears the last error, and
 * both the keyboard and the button submit through the same function. The button is exported on its
 * own because the state that shows the key uses it as well.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import logo from 'assets/images/security/seed_phrase_logo.webp';
import { getSeedPhraseMethods } from '../../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { EyeClosedIcon } from '../../icons';
import { Input } from '../Input';

const messages = {
  title: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.HiddenState.title',
    defaultMessage: 'Private key hidden',
  },
  description: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.HiddenState.description',
    defaultMessage:
      'For security measures your private key is hidden.\nTo unlock it, type your secret phrase.',
  },
  placeholderSinglePhrase: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.HiddenState.placeholderSinglePhrase',
    defaultMessage: 'Enter the seed phrase you created on {date, date, medium}',
  },
  placeholder: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.HiddenState.placeholder',
    defaultMessage: 'Enter the seed phrase',
  },
  action: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.HiddenState.action',
    defaultMessage: 'View private key',
  },
};

/**
 * `loading`, `isWrong` and `failure` are handed on to `Input` together, so a new field added here
 * reaches `Input` too unless it is taken out by name.
 */
interface Props {
  loading?: boolean;
  isWrong?: boolean;
  failure?: unknown;
  resetError: () => void;
  onPress: (phrase: string) => void;
}

export function HiddenState({ resetError, onPress, ...progress }: Props) {
  const { formatMessage } = useIntl();
  // With an empty list `phrase` is undefined, which the placeholder below has to allow for.
  const [phrase, ...others] = useAppSelector(getSeedPhraseMethods);
  const [text, setText] = useState('');

  // The error belongs to the text that was checked, so any edit clears it, which also enables the
  // button again. Each run of line breaks becomes one space: a phrase pasted as "legal\r\nwinner"
  // turns into "legal winner".
  const change = (typed: string) => {
    resetError();
    setText(typed.replace(/[\r\n]+/g, ' '));
  };
  // The keyboard can submit without the button, so the check for a running unlock has to stand
  // here. It comes before the event, so a repeated press is not counted either.
  const submit = () => {
    if (progress.loading) return;
    analytics.trackEvent(securityEvent.REVEAL_PRIVATEKEY_CLICKED);
    onPress(text);
  };
  // A date helps if there is exactly one phrase; with several it would not be clear which one is
  // meant. `created_at` is in seconds and the formatter takes milliseconds, so 1750000000 becomes
  // 1750000000000.
  const placeholder =
    phrase && others.length === 0
      ? formatMessage(messages.placeholderSinglePhrase, { date: phrase.created_at * 1000 })
      : formatMessage(messages.placeholder);

  return (
    <View style={styles.state}>
      <View style={styles.header}>
        <FastImage source={logo} style={styles.logo} />
        <TextStyles.TitleM role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleM>
        <TextStyles.BodyS style={styles.description}>
          <FlowingMessage {...messages.description} />
        </TextStyles.BodyS>
      </View>
      <Input {...progress} value={text} placeholder={placeholder} onChangeText={change} onSubmit={submit} />
      <RevealButton loading={progress.loading} disabled={progress.isWrong} onPress={submit} />
    </View>
  );
}

/**
 * Both props are optional, as the state that shows the key passes just `onPress`. The form
 * disables the button after a wrong phrase but not after a failure, so the same phrase can be
 * tried again once the chain answers.
 */
export const RevealButton = (props: { loading?: boolean; disabled?: boolean; onPress: () => void }) => (
  <TastyButton icon={<EyeClosedIcon />} {...props}>
    <FormattedMessage {...messages.action} />
  </TastyButton>
);

const styles = StyleSheet.create({
  state: { gap: rem(20) },
  header: { alignItems: 'center', gap: rem(8) },
  logo: { width: rem(120), height: rem(120) },
  title: { textAlign: 'center' },
  description: { color: Colors.white60, textAlign: 'center' },
});
