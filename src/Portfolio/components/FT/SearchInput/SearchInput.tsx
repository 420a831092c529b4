/*
 * Draws a text field with an icon and an optional paste button at its end, and a description of
 * the search state below. The text lives in this component. Typing and pasting go through enter,
 * clearing goes through put, and the parent hears of the new text by onChange. The parent answers
 * with searchState and isValid, which change the looks and the callbacks but not the text. Focus
 * can come from autoFocus or from the ref, and both end in one delayed effect.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { clipboard } from 'platform/clipboard';
import { OS } from 'platform/os';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { phoneLikeField } from 'src/shared/ui/phoneLikeField';
import { useHasClipboard } from 'src/shared/ui/TextInput/useHasClipboard';
import type { SearchState } from '../../../types/SearchState';
import { getConfigByState } from '../../../types/transfer';

const messages = {
  placeholder: {
    id: 'Portfolio.components.FT.SearchInput.SearchInput.placeholder',
    defaultMessage: 'username or address',
  },
  pasteAction: { id: 'Portfolio.components.FT.SearchInput.SearchInput.pasteAction', defaultMessage: 'Paste' },
};

/**
 * Milliseconds between a request for focus and the focus call.
 */
const FOCUS_DELAY = 100;

export interface SearchInputHandle {
  focus(): void;
}

interface Props {
  /**
   * Picks the icon, the description and both colours by way of getConfigByState; the text itself
   * has no say in them.
   */
  searchState: SearchState;
  autoFocus?: boolean;
  isValid?: boolean;
  /**
   * Hears the whole text after each edit, and an empty one when the end icon clears the field.
   */
  onChange?: (text: string) => void;
  /** A valid text was typed or pasted over. */
  onValidChange?: () => void;
  onSubmit?: (text: string) => void;
  ref?: Ref<SearchInputHandle>;
}

/** Takes a name or an address, and says what the search has made of it. */
export function SearchInput({
  searchState,
  autoFocus,
  isValid,
  onChange,
  onValidChange,
  onSubmit,
  ref,
}: Props) {
  const { formatMessage } = useIntl();
  // No prop can set this text, so a parent that wants to know it has to keep what onChange
  // reports.
  const [text, setText] = useState('');
  const field = useRef<TextInput>(null);
  const hasClipboard = useHasClipboard();
  // The icon is renamed with a capital because JSX takes a lowercase tag for a built-in element,
  // not for a component held in a variable.
  const { icon: EndIcon, description, descriptionColor, borderColor } = getConfigByState(searchState).input;

  // A counter and not a flag: a second focus() has to change the state again, or the effect below
  // would not run for it.
  const [focusRequests, setFocusRequests] = useState(0);
  // The updater form reads the current count, so the handle can be made once, with no
  // dependencies, and still never work from an old number.
  useImperativeHandle(ref, () => ({ focus: () => setFocusRequests((count) => count + 1) }), []);
  useEffect(() => {
    // With neither autoFocus nor a request there is nothing to do. After the first request the
    // count stays above zero, so from then on a change of autoFocus also runs the effect through.
    if (!autoFocus && focusRequests === 0) return;
    // Android brings the keyboard back only for a field that takes the focus anew.
    if (OS === 'android') field.current?.blur();
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    // Cancels a pending focus on unmount and before the next run. Two requests within 100 ms
    // therefore end in one focus call, timed from the later one.
    return () => clearTimeout(timer);
  }, [autoFocus, focusRequests]);

  // The single place where the text changes, so that the state and the parent's copy stay in step.
  const put = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  // isValid comes from the render that made this handler, so it judges the text being replaced,
  // not next. Clearing uses put directly and so does not call onValidChange.
  const enter = (next: string) => {
    put(next);
    if (isValid) onValidChange?.();
  };
  // The clipboard's content replaces the whole text instead of going in at the caret. If reading
  // fails, the field stays as it was and nothing is reported.
  const paste = () => void clipboard.read().then(enter, () => undefined);

  return (
    <View>
      <View style={[styles.box, leftToRight, { borderColor }]} testID={sendScreen.inputContainer}>
        <TextInput
          ref={field}
          value={text}
          onChangeText={enter}
          onSubmitEditing={() => onSubmit?.(text)}
          aria-label={formatMessage(messages.placeholder)}
          placeholder={formatMessage(messages.placeholder)}
          placeholderTextColor={Colors.white60}
          selectionColor="#b394df"
          // A browser scrolls to a field that has the focus, also while its screen is still moving in.
          autoFocus={autoFocus && OS === 'ios'}
          multiline
          blurOnSubmit
          keyboardType="ascii-capable"
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          enablesReturnKeyAutomatically
          caretHidden={buildSettings.isE2E}
          style={styles.field}
          testID={sendScreen.addressInput}
        />
        <View style={styles.end}>
          <EndIcon onPress={() => put('')} />
          {hasClipboard && (
            <Pressable role="button" onPress={paste} style={styles.pasteArea}>
              <TextStyles.BodyM style={styles.paste}>
                <FormattedMessage {...messages.pasteAction} />
              </TextStyles.BodyM>
            </Pressable>
          )}
        </View>
      </View>
      <TextStyles.Footnote
        aria-live="polite"
        style={[styles.description, { color: descriptionColor }]}
        testID={sendScreen.inputDescription}
      >
        <FormattedMessage {...description} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(8),
    minHeight: rem(114),
    padding: rem(16),
    borderWidth: rem(1),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  field: {
    ...TextStyles.BoldFont,
    ...phoneLikeField,
    flex: 1,
    minWidth: 0,
    padding: 0,
    paddingTop: rem(2),
    color: Colors.white,
    fontSize: cfs(20),
    lineHeight: cfs(26),
    letterSpacing: cfs(-0.2),
    textAlign: 'left',
    textAlignVertical: 'top',
  },
  // This column is as wide as the widest icon, so that the text stays in its lines.
  end: { minWidth: rem(58), alignItems: 'flex-end', justifyContent: 'space-between' },
  pasteArea: { height: rem(48), justifyContent: 'flex-end' },
  paste: { color: 'rgb(16, 161, 229)' },
  description: { marginTop: rem(8) },
});
