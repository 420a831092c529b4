// The toolkit's view has a dozen hooks, and the browser keeps a paint layer for each: both count in every frame.
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import { locales } from '../locales';
import type { PlainView as Plain } from './types';

const toCss = StyleSheet as unknown as (
  styles: unknown[],
  options: { writingDirection: 'ltr' | 'rtl' },
) => [className: string, inline: CSSProperties | undefined];

const options = { writingDirection: locales.isRTL() ? 'rtl' : 'ltr' } as const;

export const PlainView: Plain = ({ style, testID, children }) => {
  const [className, inline] = toCss([styles.view, style], options);
  return (
    <div className={className} style={inline} data-testid={testID}>
      {children}
    </div>
  );
};

const styles = StyleSheet.create({
  view: { display: 'flex', flexDirection: 'column', flexShrink: 0, boxSizing: 'border-box', minWidth: 0 },
});
