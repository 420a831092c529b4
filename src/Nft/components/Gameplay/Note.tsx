import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconSize, rem, TextStyles, type IconType } from 'src/shared/design';

interface Props {
  icon: IconType;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a player should know before the next step. */
export const Note = ({ icon, children, style }: Props) => (
  <View style={[styles.note, style]}>
    <View style={styles.icon}>
      <Icon type={icon} size={IconSize.SMALL} color={Colors.white80} />
    </View>
    <TextStyles.Footnote style={styles.text}>{children}</TextStyles.Footnote>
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
  // A long text would squeeze it.
  icon: { flexShrink: 0 },
  text: { flexShrink: 1, color: Colors.white80 },
});
