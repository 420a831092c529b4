/*
 * Paints the gradient as the text's background, clipped to the letters, whose own color is
 * transparent so that it shows through.
 */
import { View, type TextStyle } from 'react-native';
import type { GradientText as Component } from './types';

export const GradientText: Component = ({ as: Style, colors, style, ...text }) => {
  const filled = {
    backgroundImage: `linear-gradient(135deg, ${colors.join()})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as object as TextStyle;
  return (
    <View style={style}>
      <Style {...text} style={filled} />
    </View>
  );
};
