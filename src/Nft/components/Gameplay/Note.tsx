import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconSize, rem, TextStyles, type IconType } from 'src/shared/design';

interface Props {
  icon: IconType;
  children: ReactNode;
  /** In the middle, and dimmer. */
  isQuiet?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a player should know before the next step. */
export const Note = ({ icon, children, isQuiet, style }: Props) => (
  <View style={[styles.note, isQuiet && styles.centred, style]}>
    <View style={styles.icon}>
      <Icon type={icon} size={IconSize.SMALL} color={Colors.white80} />
    </View>
    <TextStyles.Footnote style={[styles.text, isQuiet && styles.quiet]}>{children}</TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
  centred: { justifyContent: 'center' },
  // A long text would squeeze it.
  icon: { flexShrink: 0 },
  text: { flexShrink: 1, color: Colors.white80 },
  quiet: { color: Colors.white60 },
});
