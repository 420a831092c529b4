import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';

/** The frame of a card in a featured section. @shared */
export function FeaturedCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const width = useFrameSize().width - 2 * rem(16);
  return <View style={[{ width }, style]}>{children}</View>;
}
