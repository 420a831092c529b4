/*
 * Draws the field for a secret phrase and, below it, a band that tells why the phrase was refused.
 * The parent owns the text and the state of the unlocking. The component derives its message from
 * that state and hands typing and submitting back through callbacks. While the parent is loading,
 * the text can't be edited.
 */
import { useRef, type ComponentRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SheetTextInput } from 'platform/sheetTextInput';
import { getSecretFieldStyle, secretFieldProps } from 'src/shared/ui/secretField';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { Presence } from '../Presence';

const messages = {
  error: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.Input.error',
    defaultMessage: 'Secret phrase/Primary key is incorrect or was not found.',
  },
};

/** A browser scrolls to a field that takes the focus while its sheet still slides in. */
const OPENING_TIME = 600;

interface Props extends Pick<TextInputProps, 'value' | 'placeholder' | 'onChangeText'> {
  isWrong?: boolean;
  failure?: unknown;
  loading?: boolean;
  onSubmit: () => void;
}

export function Input({ isWrong, failure, loading, onSubmit, ...field }: Props) {
  const intl = useIntl();
  const input = useRef<ComponentRef<typeof SheetTextInput>>(null);
  // The ref is read when the timer fires, not when it is set, and the `?.` covers a field that is
  // gone by then.
  useTimeout(() => input.current?.focus(), OPENING_TIME);
  // A wrong phrase goes before a failure if both are set. With neither, `error` is undefined,
  // which removes the red border and the band together.
  const error = isWrong
    ? intl.formatMessage(messages.error)
    : failure
      ? getErrorMessage(failure, intl)
      : undefined;
  return (
    <View>
      <View style={[styles.frame, Boolean(error) && styles.wrong]}>
        <SheetTextInput
          {...secretFieldProps}
          {...field}
          ref={input}
          aria-label={field.placeholder}
          returnKeyType="search"
          editable={!loading}
          onSubmitEditing={() => onSubmit()}
          style={[getSecretFieldStyle(!field.value), styles.field]}
        />
      </View>
      <Presence>
        {error && (
          <TextStyles.Footnote key="error" role="alert" style={styles.band}>
            {error}
          </TextStyles.Footnote>
        )}
      </Presence>
    </View>
  );
}

/**
 * The band slides 16 up behind the round lower corners of the frame, which `zIndex` keeps on top.
 * Of its upper padding of 26, 16 are covered, so 10 remain visible as on the other sides.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    zIndex: 1,
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white,
  },
  wrong: { borderColor: Colors.red, backgroundColor: Colors.violet },
  field: { minHeight: rem(103) },
  band: {
    marginTop: -rem(16),
    padding: rem(10),
    paddingTop: rem(26),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
    backgroundColor: Colors.darkRed,
    textAlign: 'center',
  },
});
