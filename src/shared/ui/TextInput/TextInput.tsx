/*
 * Draws a text field in a coloured box, with a bar of extras after it and an optional description
 * below. The caller sets `state`, which picks the colours and the sign in the bar; typing doesn't
 * change it, so the paste action stays until the caller leaves EMPTY. Typed, pasted and cleared
 * text all go through `change`, which stores it unless the caller gave a `value`, and then reports
 * it. `PasteAction` shows itself only if `useHasClipboard` found text.
 */
import { useImperativeHandle, useRef, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  TextInput as Field,
  View,
  type StyleProp,
  type TextInputProps as FieldProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { clipboard } from 'platform/clipboard';
import { textAlign } from 'platform/textAlign';
import { cfs, Colors, rem, TextStyles } from 'src/shared/design';
import { phoneLikeField } from '../phoneLikeField';
import { Configs, TextInputColor, TextInputState } from './config';
import { ClearIcon, LoadingIcon, TickIcon } from './icons';
import { useHasClipboard } from './useHasClipboard';

const messages = {
  defaultPlaceholder: {
    id: 'shared.ui.TextInput.TextInput.defaultPlaceholder',
    defaultMessage: 'Type here...',
  },
  limit: {
    id: 'shared.ui.TextInput.TextInput.limit',
    defaultMessage: '{current, number, ::group-off}/{max, number, ::group-off} characters',
  },
  pasteAction: { id: 'shared.ui.TextInput.TextInput.pasteAction', defaultMessage: 'Paste' },
};

type FieldRef = ComponentRef<typeof Field>;

interface TextInputProps extends Omit<FieldProps, 'style'> {
  /** Set by the caller's own rules; chooses the colours and what stands behind the text. */
  state: TextInputState;
  color?: TextInputColor;
  /**
   * For a single line, the font is 16 instead of 24 and the padding 12 instead of 16; with
   * `multiline`, only the padding changes.
   */
  small?: boolean;
  /** Drawn between the text and the sign of the state. */
  accessories?: ReactNode;
  /** Stands below the box. */
  description?: string | MessageDescriptor;
  descriptionTestID?: string;
  /** Styles the whole control, `inputStyle` the field in it. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<FieldRef>;
}

export function TextInput({
  state,
  color = TextInputColor.SEMIWHITE,
  small = false,
  multiline = false,
  value,
  onChangeText,
  placeholder,
  accessories,
  description,
  descriptionTestID,
  maxLength,
  contextMenuHidden,
  style,
  inputStyle,
  ref,
  ...fieldProps
}: TextInputProps) {
  const { formatMessage } = useIntl();
  const field = useRef<FieldRef>(null);
  // The input needs the field for `clear`, so it keeps its own ref and hands the same instance to
  // the caller. The field is mounted by the time this runs, and stays so.
  useImperativeHandle(ref, () => field.current!, []);

  const [heldText, setHeldText] = useState('');
  // An empty string is a given value too; a test for truthiness would show `heldText` again once
  // the caller empties the field.
  const isControlled = typeof value === 'string';
  const text = isControlled ? value : heldText;
  const change = (next: string) => {
    if (!isControlled) setHeldText(next);
    onChangeText?.(next);
  };
  // Empties the field directly as well, since with a caller's `value` nothing here sets off a new
  // render.
  const clear = () => {
    field.current?.clear();
    change('');
  };

  // `||` and not `??`, so that an empty placeholder also gets the default and the field keeps a
  // name for screen readers.
  const hint = placeholder || formatMessage(messages.defaultPlaceholder);
  const { descriptionColor, ...boxColors } = Configs[color][state];
  const textStyle = multiline ? styles.longText : small ? styles.smallText : styles.text;
  // The room around the text belongs to the field, so that a touch there reaches it.
  const paddingVertical = rem(small ? 12 : 16);
  // In a long text the bar lies below the field, so the field leaves 8 there and the box adds the
  // 16 (12 if small) under the bar.
  const fieldPadding = { paddingTop: paddingVertical, paddingBottom: multiline ? rem(8) : paddingVertical };
  return (
    <View style={style}>
      <View style={[styles.box, boxColors, multiline ? { paddingBottom: paddingVertical } : styles.row]}>
        <Field
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          blurOnSubmit
          enablesReturnKeyAutomatically
          placeholderTextColor={Colors.white60}
          selectionColor="#b394df"
          // Phones need a name beside the placeholder, which is gone once something is typed.
          aria-label={hint}
          {...fieldProps}
          ref={field}
          contextMenuHidden={contextMenuHidden}
          maxLength={maxLength}
          multiline={multiline}
          onChangeText={change}
          placeholder={hint}
          style={[styles.field, textStyle, !multiline && styles.growing, fieldPadding, inputStyle]}
          value={text}
        />
        <View style={styles.trailing}>
          {multiline && maxLength ? (
            <TextStyles.Footnote style={styles.counter}>
              {formatMessage(messages.limit, { current: text.length, max: maxLength })}
            </TextStyles.Footnote>
          ) : null}
          {accessories}
          {state === TextInputState.EMPTY && !contextMenuHidden && <PasteAction onPaste={change} />}
          {state === TextInputState.LOADING && <LoadingIcon />}
          {state === TextInputState.ERROR && <ClearIcon onPress={clear} />}
          {state === TextInputState.SUCCESS && <TickIcon />}
        </View>
      </View>
      {description ? (
        <TextStyles.Footnote
          style={[styles.description, { color: descriptionColor }]}
          testID={descriptionTestID}
        >
          {typeof description === 'string' ? description : formatMessage(description)}
        </TextStyles.Footnote>
      ) : null}
    </View>
  );
}

function PasteAction({ onPaste }: { onPaste: (text: string) => void }) {
  const hasClipboard = useHasClipboard();
  if (!hasClipboard) return null;
  const paste = async () => {
    // Reads at the press, since the clipboard may have changed after the check. A refused read
    // becomes null and leaves the field as it is, while an empty text is passed on.
    const text = await clipboard.read().catch(() => null);
    if (text !== null) onPaste(text);
  };
  return (
    <Pressable onPress={paste} role="button" style={styles.pasteArea}>
      <TextStyles.BodyM style={styles.paste}>
        <FormattedMessage {...messages.pasteAction} />
      </TextStyles.BodyM>
    </Pressable>
  );
}

/**
 * The bar keeps this height whatever stands in it. The paste action's touch area is taller and
 * centred, so it reaches (44 - 28) / 2 = 8 past the bar above and below.
 */
const BAR_HEIGHT = rem(28);
const TOUCH_HEIGHT = rem(44);

/**
 * Without `row` the box is a column and `trailing` spans its width. There `counter` takes the free
 * room and pushes the state's sign to the end.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: rem(16), paddingHorizontal: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  field: { color: Colors.white, letterSpacing: cfs(-0.2), padding: 0, ...textAlign.start, ...phoneLikeField },
  // A flexible field in a row would otherwise keep the browser's own minimum width.
  growing: { flex: 1, minWidth: 0 },
  text: { ...TextStyles.BoldFont, fontSize: cfs(24), lineHeight: cfs(32) },
  smallText: { ...TextStyles.BoldFont, fontSize: cfs(16), lineHeight: cfs(22) },
  longText: {
    ...TextStyles.RegularFont,
    fontSize: cfs(14),
    lineHeight: cfs(20),
    textAlignVertical: 'top',
  },
  trailing: {
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: rem(8),
  },
  counter: { flex: 1, alignSelf: 'flex-end', color: Colors.white60 },
  pasteArea: { height: TOUCH_HEIGHT, justifyContent: 'center' },
  paste: { color: 'rgb(16, 161, 229)' },
  description: { marginTop: rem(8) },
});
