/*
 * A search field with a button to clear it, and a heart switch that limits the results to liked
 * answers. The text itself lives in the native field; React state holds only whether it is empty
 * and whether the switch is on. Changes go to the caller at once, and the caller also owns
 * `isActive`: focus and blur report it, and it comes back as a prop to light up the border.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TextInput, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { useLeavingWithKeyboard } from 'src/shared/hooks/useLeavingWithKeyboard';

const messages = {
  placeholder: { id: 'RozivAi.components.History.Search.placeholder', defaultMessage: 'Search' },
  clear: { id: 'RozivAi.components.History.Search.clear', defaultMessage: 'Clear' },
  liked: { id: 'RozivAi.components.History.Search.liked', defaultMessage: 'Only liked answers' },
};

interface Props {
  /**
   * Gets the text at each change, untrimmed and without delay, and an empty string when the field
   * is cleared.
   */
  onTextChanged: (text: string) => void;
  onFilterChanged: (liked: boolean) => void;
  /** The user is typing. */
  isActive: boolean;
  onActiveChanged: (isActive: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export function Search({ onTextChanged, onFilterChanged, isActive, onActiveChanged, style }: Props) {
  const { formatMessage } = useIntl();
  // The field has no `value` prop, so emptying it from code needs this handle.
  const field = useRef<TextInput>(null);
  // Starts true because the field gets no initial text. It decides whether the clear button shows;
  // a single space already counts as text.
  const [isEmpty, setEmpty] = useState(true);
  // The caller hears only of changes, so its own filter has to start as off too.
  const [isLiked, setLiked] = useState(false);

  useLeavingWithKeyboard(field);

  const change = (text: string) => {
    setEmpty(text === '');
    onTextChanged(text);
  };
  // Emptying the native field is not enough: `change` is called by hand, so that the clear button
  // goes away and the caller drops its search text without relying on the field to report it.
  const clear = () => {
    field.current?.clear();
    change('');
  };
  // Both calls use the value from the same render, so the caller and the switch agree: from off,
  // both get true.
  const filter = () => {
    onFilterChanged(!isLiked);
    setLiked(!isLiked);
  };

  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, styles.field, isActive && styles.active]}>
        <Icon type={IconType.SEARCH} />
        <TextInput
          ref={field}
          placeholder={formatMessage(messages.placeholder)}
          placeholderTextColor={Colors.white60}
          selectionColor={Colors.pink}
          keyboardAppearance="dark"
          returnKeyType="done"
          aria-label={formatMessage(messages.placeholder)}
          onChangeText={change}
          onFocus={() => onActiveChanged(true)}
          onBlur={() => onActiveChanged(false)}
          style={styles.input}
        />
        {!isEmpty && (
          <TouchableOpacity
            role="button"
            aria-label={formatMessage(messages.clear)}
            onPress={clear}
            style={touchReach(rem(14))}
          >
            <Icon type={IconType.CROSS} />
          </TouchableOpacity>
        )}
      </View>
      <TouchableOpacity
        role="switch"
        aria-checked={isLiked}
        aria-label={formatMessage(messages.liked)}
        onPress={filter}
        style={[styles.box, styles.filter, isLiked && styles.active]}
      >
        <Icon
          type={IconType.HEART}
          filling={isLiked ? IconFilling.FILLED : IconFilling.OUTLINE}
          color={isLiked ? Colors.pink : Colors.white}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `active` has to come after `box` in the style arrays, since both set the border colour and the
 * later one wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8) },
  box: {
    height: rem(48),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  active: { borderColor: Colors.white },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rem(10), paddingHorizontal: rem(14) },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    // Android would take its own off the height.
    padding: 0,
    fontSize: 16,
    color: Colors.white,
    ...TextStyles.RegularFont,
  },
  filter: { alignItems: 'center', justifyContent: 'center', width: rem(48) },
});
