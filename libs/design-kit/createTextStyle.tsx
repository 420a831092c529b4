import type { FC, Ref } from 'react';
import { StyleSheet, type Text, type TextProps, type TextStyle } from 'react-native';
import { FittingText } from 'platform/fittingText';
import { PlainText } from 'platform/plainView';
import { textAlign } from 'platform/textAlign';
import { cfs, spacing } from './units';

interface Measures {
  size: number;
  /** In design points, before scaling. */
  lineHeight: number;
  letterSpacing?: number;
}

export type TextStyleComponent = FC<TextProps & { ref?: Ref<Text> }>;

/** A text element with a preset style. What the caller passes wins. */
export function createTextStyle(
  name: string,
  color: string,
  font: TextStyle,
  { size, lineHeight, letterSpacing = 0 }: Measures,
  extra?: TextStyle,
): TextStyleComponent & { Plain: typeof PlainText } {
  // A style sheet gives it to a browser as classes, once, and not as inline styles of each text.
  const { preset } = StyleSheet.create({
    preset: {
      color,
      ...font,
      fontSize: cfs(size),
      lineHeight: cfs(lineHeight),
      letterSpacing: spacing(letterSpacing),
      ...textAlign.start,
      ...extra,
    },
  });
  const Styled: TextStyleComponent = ({ style, ...props }) => (
    <FittingText {...props} style={[preset, style]} />
  );
  Styled.displayName = name;
  /** Serves the rows of long lists. */
  const Plain: typeof PlainText = ({ style, ...props }) => <PlainText {...props} style={[preset, style]} />;
  return Object.assign(Styled, { Plain });
}
