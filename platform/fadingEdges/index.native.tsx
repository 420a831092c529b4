import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { FadingEdgesProps } from './types';

const mask = (
  <LinearGradient
    colors={['transparent', '#000', '#000', 'transparent']}
    locations={[0, 0.15, 0.85, 1]}
    style={StyleSheet.absoluteFill}
  />
);

export const FadingEdges = ({ children, style }: FadingEdgesProps) => (
  <MaskedView maskElement={mask} style={style}>
    {children}
  </MaskedView>
);
