/*
 * Cuts a gradient to the shape of a text by using the text as a mask.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { GradientText as Component } from './types';

const corner = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/**
 * The text's props go to both copies: they need the same layout, or the gradient wouldn't cover
 * the letters.
 */
export const GradientText: Component = ({ as: Style, colors, style, ...text }) => (
  <MaskedView accessible style={style} androidRenderingMode="software" maskElement={<Style {...text} />}>
    <LinearGradient colors={colors} {...corner}>
      {/* Gives the gradient its size. */}
      <Style {...text} aria-hidden style={{ opacity: 0 }} />
    </LinearGradient>
  </MaskedView>
);
