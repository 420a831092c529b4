/*
 * Renders one text of a card in the given text style, or nothing at all, margins included, when
 * the card has no such text.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { TextStyleComponent } from '../createTextStyle';
import type { CardText } from './types';

interface CardLineProps {
  as: TextStyleComponent;
  line?: CardText;
  /** How many lines there are unless the text says so itself. */
  numberOfLines: number;
  style?: StyleProp<TextStyle>;
}

export function CardLine({ as: Style, line, numberOfLines, style }: CardLineProps) {
  if (!line) return null;
  // The text's own colour comes last in the list and so beats one in `style`.
  return (
    <Style
      ellipsizeMode="tail"
      numberOfLines={line.numberOfLines || numberOfLines}
      style={[style, !!line.color && { color: line.color }]}
    >
      {line.text}
    </Style>
  );
}
