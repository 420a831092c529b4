const FALLBACK_RADIUS = '8px';
/** Boxes that differ by less are the same box. */
const TOLERANCE = 3;

const ring = `
:focus { outline: none }
:focus-visible:not(input, textarea) { outline: 2px solid #C9A4FF !important; outline-offset: 2px }
:root:not([data-keyboard]) :focus-visible:not(input, textarea) { outline: none !important }`;

/** Draws one ring around whatever the keyboard has reached, with the corners of the shape that is seen there. */
export function installFocusRing(): void {
  // Before any input browsers assume a keyboard: a popup that opens by itself would ring its first button.
  document.addEventListener('keydown', () => (document.documentElement.dataset.keyboard = ''), {
    capture: true,
    once: true,
  });
  const style = document.createElement('style');
  style.textContent = ring;
  document.head.append(style);
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement && target.matches(':focus-visible:not(input, textarea)'))
      shapeRing(target);
  });
}

const getRadius = (element: Element) => getComputedStyle(element).borderRadius;
const isRounded = (element: Element) => getRadius(element) !== '0px';

/** A ring follows the corners of the touchable, which often has none: they belong to a view in it or around it. */
function shapeRing(control: HTMLElement): void {
  const box = control.getBoundingClientRect();
  const isSameBox = (element: Element) => {
    const { width, height } = element.getBoundingClientRect();
    return Math.abs(width - box.width) < TOLERANCE && Math.abs(height - box.height) < TOLERANCE;
  };
  const { borderRadius, outlineOffset } = control.style;
  control.addEventListener('blur', () => Object.assign(control.style, { borderRadius, outlineOffset }), {
    once: true,
  });

  const around = getAncestors(control);
  if (around.some((element) => cutsRing(element, box))) control.style.outlineOffset = '-2px';
  if (isRounded(control)) return;
  const shape = [...control.querySelectorAll('div'), ...around].find(
    (view) => isSameBox(view) && isRounded(view),
  );
  const isBare = getComputedStyle(control).backgroundColor === 'rgba(0, 0, 0, 0)';
  if (shape || isBare) control.style.borderRadius = shape ? getRadius(shape) : FALLBACK_RADIUS;
}

const getAncestors = ({ parentElement }: Element): Element[] =>
  parentElement ? [parentElement, ...getAncestors(parentElement)] : [];

function cutsRing(ancestor: Element, { left, right }: DOMRect): boolean {
  const edges = ancestor.getBoundingClientRect();
  const isAtEdge = left - edges.left < TOLERANCE || edges.right - right < TOLERANCE;
  return isAtEdge && getComputedStyle(ancestor).overflowX !== 'visible';
}
