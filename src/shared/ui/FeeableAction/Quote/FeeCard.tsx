import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The ground of a fee block. Notices slide out from behind it, so nothing may show through. */
export const FeeCard = ({ style, ...props }: Props) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: { borderRadius: rem(12), backgroundColor: '#1A0F2C', overflow: 'hidden' },
});
