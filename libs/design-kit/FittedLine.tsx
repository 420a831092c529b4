/*
 * Renders a single line through the given text style and has `fitLine` refit it whenever its
 * content or its room may have changed.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { fitLine } from 'platform/fitLine';
import type { TextStyleComponent } from './createTextStyle';

interface Props extends TextProps {
  as: TextStyleComponent;
}

/** One line of text that shrinks where it would be cut off. */
export function FittedLine({ as: Line, style, ...props }: Props) {
  const line = useRef<Text>(null);
  const fit = () => fitLine(line.current);
  // Without a dependency list this runs after each render, before paint, so a new text is fitted
  // at once; `onLayout` covers a changed width.
  useLayoutEffect(fit);
  return (
    <Line
      ref={line}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
      onLayout={fit}
      style={[styles.line, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ line: { maxWidth: '100%' } });
