import type { FitLine, KeepLinesFitting } from './types';

/** The sizes that shrunk texts have by their own style. */
const shrunk = new WeakMap<HTMLElement, { own: string; fitting: string }>();

/** Lines that have changed since the last frame. */
const changed = new Set<HTMLElement>();

/** Fits shrunk lines anew when their room changes: not every component that shows one asks for that. */
const room =
  typeof ResizeObserver === 'undefined'
    ? undefined
    : new ResizeObserver((lines) => lines.forEach(({ target }) => fitWithOthers(target as HTMLElement)));

export const fitLine: FitLine = (line) => {
  if (line) fitWithOthers(line as unknown as HTMLElement);
};

/** Reading a width after a write has the whole page laid out: the lines of a list are all read before any is written. */
function fitWithOthers(line: HTMLElement) {
  if (changed.size === 0) queueMicrotask(fitChanged);
  changed.add(line);
}

function fitChanged() {
  const lines = [...changed];
  changed.clear();
  lines.forEach(takeOwnSize);
  const looks = lines.map(getFittingLook);
  lines.forEach((line, index) => {
    const fitting = looks[index];
    if (!fitting) return;
    if (!shrunk.has(line)) room?.observe(line);
    const own = line.style.fontSize;
    Object.assign(line.style, fitting);
    shrunk.set(line, { own, fitting: line.style.fontSize });
  });
  // Until its font has come a text has other widths. The promise `ready` would not do: a font that is asked for while
  // others are told to have come leaves it fulfilled, and asking it again and again would never let the page go on.
  if (document.fonts?.status === 'loading')
    document.fonts.addEventListener('loadingdone', () => lines.forEach(fitWithOthers), { once: true });
}

function takeOwnSize(line: HTMLElement) {
  const before = shrunk.get(line);
  if (!before) return;
  if (line.style.fontSize === before.fitting) line.style.fontSize = before.own;
  Object.assign(line.style, { contain: '', containIntrinsicWidth: '' });
}

/**
 * Nothing for a line that fits as it is. As on phones, one that shrinks goes on asking for the width of its large letters:
 * else two lines that share a row would each take the room that the other has just left, and be cut. A width that its own
 * style gives it still holds.
 */
function getFittingLook(line: HTMLElement): Partial<CSSStyleDeclaration> | undefined {
  const { clientWidth, scrollWidth } = line;
  if (scrollWidth <= clientWidth && !isCutByFraction(line)) return undefined;
  const size = parseFloat(getComputedStyle(line).fontSize);
  // Both widths are rounded.
  return {
    fontSize: `${(size * (clientWidth - 1)) / scrollWidth}px`,
    contain: 'inline-size',
    containIntrinsicWidth: `${scrollWidth}px`,
  };
}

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
