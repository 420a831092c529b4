/*
 * Draws a tick box that holds no state of its own. A press reports the opposite of the value, and
 * the look changes only once the parent passes the new one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, Icon, IconFilling, IconType, rem } from 'src/shared/design';

interface Props {
  value: boolean;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
  accessibilityLabel?: string;
  testID?: string;
}

export function Checkbox({ value, disabled = false, onValueChange, ...props }: Props) {
  // A checked box has a fill and no border, an unchecked one a border and no fill.
  const look = value
    ? { backgroundColor: disabled ? Colors.white10 : Colors.white }
    : { borderWidth: rem(1), borderColor: disabled ? Colors.white5 : Colors.white30 };
  return (
    <TouchableOpacity
      {...props}
      role="checkbox"
      aria-checked={value}
      activeOpacity={0.6}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.box, look]}
    >
      <View style={styles.reach} />
      {value && (
        <Icon
          type={IconType.TICK}
          filling={IconFilling.FILLED}
          color={disabled ? Colors.white10 : Colors.darkBlue}
        />
      )}
    </TouchableOpacity>
  );
}

/**
 * The reach is measured inside the border: 24 + 22 = 46 for a checked box, and 22 + 22 = 44 for an
 * unchecked one, whose border takes 1 on each side.
 */
const styles = StyleSheet.create({
  box: {
    width: rem(24),
    height: rem(24),
    borderRadius: rem(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The box is 24 points wide and high, a finger needs 44.
  reach: { position: 'absolute', inset: rem(-11) },
});
