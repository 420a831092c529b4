import { useInsertionEffect, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { locales } from '../locales';
import type { FrameSize, MeasureInFrame } from './types';

const MAX_WIDTH = 430;
const MAX_HEIGHT = 932;

function measure(): FrameSize {
  const { innerWidth: width, innerHeight: height } = window;
  if (width <= MAX_WIDTH) return { width, height };
  return { width: MAX_WIDTH, height: Math.min(height, MAX_HEIGHT) };
}

let size = measure();

// The size is kept, and not measured at each asking: to tell it, a phone's browser lays the page out.
window.addEventListener('resize', () => {
  const next = measure();
  if (next.width !== size.width || next.height !== size.height) size = next;
});

/** The size of the area that the app may draw on. */
export const getFrameSize = (): FrameSize => size;

function subscribe(listener: () => void): () => void {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
}

export const useFrameSize = (): FrameSize => useSyncExternalStore(subscribe, getFrameSize);

/** Like the view's `measureInWindow`, but from the frame's corner. */
export const measureInFrame: MeasureInFrame = (view, onMeasured) =>
  view.measureInWindow((x, y, width, height) => {
    const { left, top } = document.documentElement.getBoundingClientRect();
    onMeasured(x - left, y - top, width, height);
  });

// The page itself becomes the frame, not a view in it: modal windows hang on the page's body and are placed
// against the nearest transformed element, so they stay inside as well.
const pageStyle = `
@media (min-width: ${MAX_WIDTH + 1}px) {
  html {
    position: absolute;
    inset: 0;
    width: ${MAX_WIDTH}px;
    height: min(100%, ${MAX_HEIGHT}px);
    margin: auto;
    transform: translateZ(0);
    overflow: hidden;
  }
  html::after {
    content: '';
    position: fixed;
    inset: 0;
    z-index: 2147483647;
    border: solid rgba(255, 255, 255, 0.15);
    border-width: 0 1px;
    pointer-events: none;
  }
  body {
    height: 100%;
    overflow: hidden;
  }
}
@media (min-width: ${MAX_WIDTH + 1}px) and (min-height: ${MAX_HEIGHT + 1}px) {
  body {
    clip-path: inset(0 round 20px);
  }
  html::after {
    border-width: 1px;
    border-radius: 20px;
  }
}`;

function useFramedPage(): void {
  useInsertionEffect(() => {
    const element = document.createElement('style');
    element.textContent = pageStyle;
    document.head.append(element);
    return () => element.remove();
  }, []);
}

/** Holds the whole app: in a wide browser window a phone in the middle. */
export function AppFrame({ children }: { children: ReactNode }) {
  useFramedPage();
  const direction = { dir: locales.isRTL() ? 'rtl' : 'ltr' };
  return (
    <View style={styles.frame} {...direction}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
