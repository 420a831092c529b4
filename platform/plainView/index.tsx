// The toolkit's view and text have a dozen hooks, and the browser keeps a paint layer for each: both count in every frame.
import { use, useReducer, type CSSProperties, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { locales } from '../locales';
import type * as Plain from './types';

const toCss = StyleSheet as unknown as (
  styles: unknown[],
  options: { writingDirection: 'ltr' | 'rtl' },
) => [className: string, inline: CSSProperties | undefined];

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

/** A drawing's elements are dear to make, and each is a piece of its own for the painter. A picture of it is neither. */
const pictures = new WeakMap<ReactElement, ReactElement>();

function takePicture(drawing: ReactElement, svg?: Element | null) {
  if (!(svg instanceof SVGSVGElement) || pictures.has(drawing)) return;
  const copy = svg.cloneNode(true) as SVGSVGElement;
  copy.removeAttribute('style');
  const style = {
    width: `${svg.getAttribute('width')}px`,
    height: `${svg.getAttribute('height')}px`,
    transform: svg.style.transform,
    backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(copy))}")`,
    backgroundSize: '100% 100%',
  };
  pictures.set(drawing, <div style={style} data-testid={svg.dataset.testid} />);
}

export const PlainDrawing: Plain.PlainDrawing = ({ children }) => {
  const [, redraw] = useReducer((count) => count + 1, 0);
  const replace = (element: HTMLElement | null) => {
    takePicture(children, element?.firstElementChild);
    if (element && pictures.has(children)) redraw();
  };
  return pictures.get(children) ?? <div ref={replace}>{children}</div>;
};

const styles = StyleSheet.create({
  view: { display: 'flex', flexDirection: 'column', flexShrink: 0, boxSizing: 'border-box', minWidth: 0 },
  text: { whiteSpace: 'pre-wrap', wordWrap: 'break-word' } as object,
});
