import { Pressable, StyleSheet } from 'react-native';
import { Icon } from './icons/Icon';
import { IconType } from './icons/iconEnums';
import { rem } from './units';

interface CloseButtonProps {
  onPress?: () => void;
  /** In design points, on all sides of the cross. */
  padding?: number;
  /** What screen readers call it. */
  label?: string;
  testID?: string;
}

export function CloseButton({ onPress, padding = 16, label = 'Close', testID }: CloseButtonProps) {
  // The cross is 16 points wide, a finger needs 44.
  const reach = rem(Math.max(0, 14 - padding));
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[styles.button, { padding: rem(padding) + reach, margin: -reach }]}
      testID={testID}
    >
      <Icon type={IconType.CROSS} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { opacity: 0.8 },
});
