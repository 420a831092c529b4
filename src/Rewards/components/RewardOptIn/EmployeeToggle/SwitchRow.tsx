import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { Switch } from 'src/shared/ui/Switch';

interface Props {
  title: ReactNode;
  /** The title without its link. */
  name: string;
  value: boolean;
  onPress: () => void;
}

/** The switch stands beside what can be pressed, or a browser would count a tap on it twice. */
export const SwitchRow = ({ title, name, value, onPress }: Props) => (
  <View style={styles.row}>
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.title}
    >
      <TextStyles.BodyS>{title}</TextStyles.BodyS>
    </TouchableOpacity>
    <Switch value={value} onValueChange={onPress} accessibilityLabel={name} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, justifyContent: 'center', minHeight: rem(44), paddingEnd: rem(12) },
});
