import { isValidElement, type ReactNode } from 'react';
import type { TextProps } from 'react-native';
import type { TextStyleComponent } from './createTextStyle';

interface TextOrViewProps extends TextProps {
  as: TextStyleComponent;
  children?: ReactNode;
}

/** Draws text in the given style, an element as it is. A message with signs in it is a list, and a text. */
export function TextOrView({ as: Style, children, ...props }: TextOrViewProps) {
  if (!children || isValidElement(children)) return children || null;
  return <Style {...props}>{children}</Style>;
}
