/*
 * A text field for the secret phrase with an optional paste button. Typed and pasted text take the
 * same path: it is percent-decoded, stored for the field and passed on to the parent. The parent
 * is told of every change but cannot set the text, as the field's own state is what it displays.
 */
import { useImperativeHandle, useRef, useState, type ComponentRef, type Ref } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { clipboard } from 'platform/clipboard';
import { useFrameSize } from 'platform/frame';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent } from 'src/shared/analytics/loginEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { onboarding } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getSecretFieldStyle, secretFieldProps } from 'src/shared/ui/secretField';
import { useHasClipboard } from 'src/shared/ui/TextInput/useHasClipboard';
import { percentDecoded } from '../signIn/percentDecoded';

const messages = {
  placeholder: {
    id: 'Authentication.components.SecretPhraseInput.placeholder',
    defaultMessage: 'Secret phrase',
  },
  pasted: {
    id: 'Authentication.components.SecretPhraseInput.pasted',
    defaultMessage: 'Pasted from clipboard',
  },
  pasteAction: { id: 'Authentication.components.SecretPhraseInput.pasteAction', defaultMessage: 'Paste' },
};

interface Props {
  /**
   * Receives the decoded text, which may differ from what was typed or pasted.
   */
  onChange: (text: string) => void;
  onSubmit: () => void;
  /**
   * Gives the parent focus() and nothing else of the native field, so the text can be reached only
   * through onChange.
   */
  ref?: Ref<{ focus(): void }>;
}

export function SecretPhraseInput({ onChange, onSubmit, ref }: Props) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const { height } = useFrameSize();
  // The hook stands on the left of || so that it runs on every render. The other way round, an
  // end-to-end build would skip the hook call.
  const canPaste = useHasClipboard() || buildSettings.isE2E;
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [text, setText] = useState('');
  // The field is looked up when focus() is called and not when the handle is made, so a call while
  // no field is mounted does nothing.
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }));

  // A phrase that is copied out of a link has "%20" between its words.
  const change = (typed: string) => {
    // Decoded once for both uses, so what the user sees in the field is exactly what the parent
    // holds.
    const next = percentDecoded(typed);
    setText(next);
    onChange(next);
  };

  const paste = async () => {
    // Sent before the clipboard is read, so it counts presses of the button, including those that
    // paste nothing. The event carries no part of the phrase.
    analytics.trackEvent(loginEvent.SECRET_PHRASE_PASTED);
    // A failed read is treated like an empty clipboard: the text already in the field stays and no
    // toast appears. Otherwise the copied text replaces the whole content and is not inserted at
    // the cursor.
    const copied = await clipboard.read().catch(() => '');
    if (!copied) return;
    change(copied);
    toast.show(ToastFabric.success(formatMessage(messages.pasted)));
  };

  return (
    <View style={[styles.box, { maxHeight: rem(0.2 * height) }]}>
      <TextInput
        {...secretFieldProps}
        ref={field}
        aria-label={formatMessage(messages.placeholder)}
        placeholder={formatMessage(messages.placeholder)}
        value={text}
        onChangeText={change}
        onSubmitEditing={() => onSubmit()}
        style={getSecretFieldStyle(text === '')}
      />
      {canPaste && (
        <TouchableOpacity role="button" onPress={paste} style={styles.paste} testID={onboarding.pasteButton}>
          <TextStyles.CalloutL style={styles.pasteLabel}>
            <FormattedMessage {...messages.pasteAction} />
          </TextStyles.CalloutL>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The minimum width keeps the paste button easy to hit even where its translated label is very
 * short.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white30,
    backgroundColor: Colors.white5,
  },
  paste: { minWidth: rem(44), justifyContent: 'center' },
  pasteLabel: { color: 'rgb(255, 87, 160)' },
});
