import type { ComponentType, ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { TextStyles } from '../design/TextStyles';

/** Draws a tag of a message in a text style: `values={{ Bold: chunk(TextStyles.CalloutM) }}`. */
export const chunk = (
  Style: ComponentType<Pick<TextProps, 'style' | 'children' | 'testID'>>,
  style?: TextProps['style'],
  testID?: string,
) =>
  function drawChunk(parts: ReactNode) {
    return (
      <Style style={style} testID={testID}>
        {parts}
      </Style>
    );
  };

/** Keeps the size and colour of the text around it. */
export const boldChunk = chunk(Text, TextStyles.BoldFont);
