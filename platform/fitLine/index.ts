import type { FitLine } from './types';

/** The sizes that shrunk texts have by their own style. */
const shrunk = new WeakMap<HTMLElement, { own: string; fitting: string }>();

export const fitLine: FitLine = (line) => {
  const element = line as unknown as HTMLElement | null;
  if (!element) return;
  const { style } = element;
  const before = shrunk.get(element);
  if (before && style.fontSize === before.fitting) style.fontSize = before.own;
  const own = style.fontSize;
  const { clientWidth, scrollWidth } = element;
  if (scrollWidth > clientWidth) {
    const size = parseFloat(getComputedStyle(element).fontSize);
    // Both widths are rounded.
    style.fontSize = `${(size * (clientWidth - 1)) / scrollWidth}px`;
    shrunk.set(element, { own, fitting: style.fontSize });
  }
  // Until its font has come a text has other widths.
  if (document.fonts?.status === 'loading') void document.fonts.ready.then(() => fitLine(line));
};
