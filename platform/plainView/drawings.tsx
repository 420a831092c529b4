import { useReducer, type ReactElement } from 'react';
import type * as Plain from './types';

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
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const replace = (element: HTMLElement | null) => {
    takePicture(children, element?.firstElementChild);
    if (element && pictures.has(children)) redraw();
  };
  return pictures.get(children) ?? <div ref={replace}>{children}</div>;
};
