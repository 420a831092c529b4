import { View, type ViewStyle } from 'react-native';
import type { FadingEdgesProps } from './types';

const faded: object = { maskImage: 'linear-gradient(transparent, #000 15%, #000 85%, transparent)' };

/** What it holds melts into any ground above and below. */
export const FadingEdges = ({ children, style }: FadingEdgesProps) => (
  <View style={[style, faded as ViewStyle]}>{children}</View>
);
