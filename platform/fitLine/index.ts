import type { FitLine, KeepLinesFitting } from './types';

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
  if (scrollWidth > clientWidth || isCutByFraction(element)) {
    const size = parseFloat(getComputedStyle(element).fontSize);
    // Both widths are rounded.
    style.fontSize = `${(size * (clientWidth - 1)) / scrollWidth}px`;
    shrunk.set(element, { own, fitting: style.fontSize });
  }
  // Until its font has come a text has other widths.
  if (document.fonts?.status === 'loading') void document.fonts.ready.then(() => fitLine(line));
};

/** Less than a pixel too much, which those two widths don't show, already ends a line in dots. */
function isCutByFraction(element: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(element);
  // Where nothing is laid out, as in unit tests, a range has no size.
  const width = text.getBoundingClientRect?.().width ?? 0;
  return width > element.getBoundingClientRect().width + 0.01;
}

/** Below the first size a word is rather broken than shrunk. */
const SMALLEST_WHOLE_WORDS = 10;
const SMALLEST_SIZE = 7;

export const keepLinesFitting: KeepLinesFitting = (text) => {
  const element = text as unknown as HTMLElement | null;
  if (!element) return;
  const { style } = element;
  const { fontSize, lineHeight } = style;

  const fit = () => {
    Object.assign(style, { fontSize, lineHeight, overflowWrap: 'normal', wordBreak: 'normal' });
    let size = parseFloat(getComputedStyle(element).fontSize);
    const isCut = () =>
      element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight + 1;
    while (size > SMALLEST_SIZE && isCut()) {
      size -= 0.5;
      if (size < SMALLEST_WHOLE_WORDS) style.wordBreak = 'break-all';
      Object.assign(style, { fontSize: `${size}px`, lineHeight: '1.4' });
    }
  };
  fit();

  const changes = new MutationObserver(fit);
  changes.observe(element, { characterData: true, childList: true, subtree: true });
  const room = typeof ResizeObserver === 'undefined' ? undefined : new ResizeObserver(fit);
  room?.observe(element.parentElement ?? element);
  document.fonts?.addEventListener('loadingdone', fit);
  return () => {
    changes.disconnect();
    room?.disconnect();
    document.fonts?.removeEventListener('loadingdone', fit);
  };
};
