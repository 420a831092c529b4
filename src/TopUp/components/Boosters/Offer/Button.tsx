/*
 * A pressable label on a gradient face, used within the boosters offer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';

interface Props {
  children: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `style` goes to the touchable and so places the button, while the padding belongs to the face
 * inside, which makes the whole padded area pressable. Children are wrapped in a text element, so
 * a plain string or a formatted message works.
 */
export const Button = ({ children, onPress, style }: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={style}>
    <LinearGradient colors={[Colors.white30, Colors.white10]} style={styles.face}>
      <TextStyles.CalloutL style={styles.label}>{children}</TextStyles.CalloutL>
    </LinearGradient>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  face: { padding: rem(16), borderRadius: rem(16) },
  label: { textAlign: 'center' },
});
