import type { ComponentType, ReactNode } from 'react';
import type { TextProps } from 'react-native';

/** Draws a tag of a message in a text style: `values={{ Bold: chunk(TextStyles.CalloutM) }}`. */
export const chunk = (Style: ComponentType<TextProps>, style?: TextProps['style']) =>
  function drawChunk(parts: ReactNode[]) {
    return <Style style={style}>{parts}</Style>;
  };
