/*
 * Shows a field for the secret phrase and a button that signs in with it. The screen itself holds
 * only the typed text, while the hook does the signing in and holds its progress and its error.
 * Those two come back into the form: they set the look of the field, the message under it, and
 * whether the text can be edited.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RozivSymbol } from 'src/localisation/richTextElements';
import { Button, ButtonColor, Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { useSignInWithPhrase } from '../hooks/useSignInWithPhrase';

const messages = {
  title: { id: 'Authentication.screens.PhraseSignIn.title', defaultMessage: 'Roziv Wallet' },
  description: {
    id: 'Authentication.screens.PhraseSignIn.description',
    defaultMessage: 'Enter your 12-word secret phrase to open your wallet.',
  },
  placeholder: { id: 'Authentication.screens.PhraseSignIn.placeholder', defaultMessage: 'Secret phrase' },
  signIn: { id: 'Authentication.screens.PhraseSignIn.signIn', defaultMessage: 'Sign in' },
};

export function PhraseSignIn() {
  const intl = useIntl();
  const insets = useSafeAreaInsets();
  // Kept just as typed. Trimming here would eat the space after a word before the next one could
  // be started.
  const [phrase, setPhrase] = useState('');
  // While isSigningIn is true the field is locked, so the text on the screen remains the one that
  // was handed over.
  const { signIn, isSigningIn, error, clearError } = useSignInWithPhrase();

  // An error belongs to the phrase that was sent, so the first change removes it. Otherwise the
  // field would stay marked as wrong while the user corrects it.
  const changePhrase = (text: string) => {
    clearError();
    setPhrase(text);
  };

  // An error outranks the text in the state of the field: 'legal' with an error gives ERROR,
  // without one DEFAULT, and '' gives EMPTY. Blanks alone make the state DEFAULT but leave the
  // button disabled, as that check trims.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.screen, { paddingBottom: insets.bottom + rem(16) }]}
    >
      <View style={styles.content}>
        <TextStyles.MainHeadline style={styles.symbol}>
          <RozivSymbol />
        </TextStyles.MainHeadline>
        <TextStyles.TitleL>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <TextStyles.BodyM style={styles.description}>
          <FormattedMessage {...messages.description} />
        </TextStyles.BodyM>
        <TextInput
          state={error ? TextInputState.ERROR : phrase ? TextInputState.DEFAULT : TextInputState.EMPTY}
          inputStyle={styles.input}
          accessibilityLabel={intl.formatMessage(messages.placeholder)}
          placeholder={intl.formatMessage(messages.placeholder)}
          value={phrase}
          onChangeText={changePhrase}
          editable={!isSigningIn}
          spellCheck={false}
          multiline
        />
        {error ? (
          <TextStyles.BodyS role="alert" style={styles.error}>
            {error}
          </TextStyles.BodyS>
        ) : null}
      </View>
      <Button
        color={ButtonColor.COLOURED}
        disabled={phrase.trim() === ''}
        loading={isSigningIn}
        onPress={() => signIn(phrase)}
      >
        <FormattedMessage {...messages.signIn} />
      </Button>
    </KeyboardAvoidingView>
  );
}

/**
 * The content takes all height that the button leaves, so it gives way when the keyboard adds its
 * padding.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: rem(16) },
  content: { flex: 1, justifyContent: 'center' },
  symbol: { color: Colors.pink, marginBottom: rem(16) },
  description: { color: Colors.white80, marginTop: rem(8), marginBottom: rem(24) },
  input: { minHeight: rem(64), fontSize: cfs(16), lineHeight: cfs(24) },
  error: { color: Colors.lightRed, marginTop: rem(8) },
});
