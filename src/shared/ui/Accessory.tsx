import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { Swipeable } from './Swipeable/Swipeable';

interface PanelProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

function Panel({ children, style }: PanelProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient colors={['#2A1440', Colors.darkPurple]} style={[styles.panel, style]}>
      <View style={{ marginBottom: bottom }}>{children}</View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: rem(16),
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
  },
});

/** What stands at the bottom of screens that move money: a panel, and in it the fee widget or a plain swipe. */
export const Accessory = { View: Panel, Swipeable };
