// The toolkit's view and text have a dozen hooks, and the browser keeps a paint layer for each: both count in every frame.
import { use, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { locales } from '../locales';
import type * as Plain from './types';

export { PlainDrawing } from './drawings';

/**
 * React Native Web's `StyleSheet` can be called: it gives class names, and an inline style for
 * what has no class. React Native's types don't know this, hence the cast.
 */
const toCss = StyleSheet as unknown as (
  styles: unknown[],
  options: { writingDirection: 'ltr' | 'rtl' },
) => [className: string, inline: CSSProperties | undefined];

/**
 * Read once, as the module loads: a later change of direction doesn't reach these views.
 */
const options = { writingDirection: locales.isRTL() ? 'rtl' : 'ltr' } as const;

export const PlainView: Plain.PlainView = ({ style, testID, children }) => {
  const [className, inline] = toCss([styles.view, style], options);
  return (
    <div className={className} style={inline} data-testid={testID}>
      {children}
    </div>
  );
};

export const PlainText: Plain.PlainText = ({ style, role, testID, children }) => {
  // A text within another becomes a `span`, as a `div` would break the line, and inherits the
  // outer one's wrapping and direction. The outermost text sets this context for its children,
  // except for a plain string, which can hold no text of its own.
  const isNested = use(IsInText);
  const [className, inline] = toCss([!isNested && styles.text, style], options);
  const Tag = isNested ? 'span' : 'div';
  return (
    <Tag
      dir={isNested ? undefined : 'auto'}
      className={className}
      style={inline}
      role={role}
      aria-level={role === 'heading' ? 1 : undefined}
      data-testid={testID}
    >
      {isNested || typeof children === 'string' ? children : <IsInText value>{children}</IsInText>}
    </Tag>
  );
};

/**
 * In a browser a `div` is a block, and flex items shrink and lie in a row. These values restore
 * the layout that React Native styles count on.
 */
const styles = StyleSheet.create({
  view: { display: 'flex', flexDirection: 'column', flexShrink: 0, boxSizing: 'border-box', minWidth: 0 },
  text: { whiteSpace: 'pre-wrap', wordWrap: 'break-word' } as object,
});
