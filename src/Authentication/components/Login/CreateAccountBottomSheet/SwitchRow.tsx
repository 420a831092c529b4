/*
 * Draws a row with a title and caption beside a switch. A press on the row and a change of the
 * switch both end in the same `onPress` call.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Switch } from 'src/shared/ui/Switch';

interface Props {
  /**
   * Only a plain string also becomes the switch's accessibility label; another node leaves that
   * label undefined.
   */
  title: ReactNode;
  caption: ReactNode;
  value: boolean;
  /**
   * Gets no new value, so the parent works out the next one from its own state.
   */
  onPress: () => void;
  disabled?: boolean;
}

export const SwitchRow = ({ title, caption, value, onPress, disabled = false }: Props) => (
  <TouchableOpacity
    accessible={false}
    focusable={false}
    activeOpacity={0.8}
    disabled={disabled}
    onPress={() => onPress()}
    style={styles.row}
  >
    <View style={styles.texts}>
      <TextStyles.CalloutL>{title}</TextStyles.CalloutL>
      <TextStyles.BodyS style={styles.caption}>{caption}</TextStyles.BodyS>
    </View>
    <Switch
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      value={value}
      disabled={disabled}
      onValueChange={() => onPress()}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16), paddingVertical: rem(14) },
  texts: { flex: 1, gap: rem(4) },
  caption: { color: Colors.white60 },
});
