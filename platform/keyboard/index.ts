import { useSyncExternalStore } from 'react';

// An on-screen keyboard covers the page's lower end; the browser reports it as a smaller visible part.
function getHeight(): number {
  const visible = window.visualViewport;
  if (!visible) return 0;
  return Math.max(0, Math.round(window.innerHeight - visible.offsetTop - visible.height * visible.scale));
}

function subscribe(listener: () => void): () => void {
  const visible = window.visualViewport;
  visible?.addEventListener('resize', listener);
  visible?.addEventListener('scroll', listener);
  return () => {
    visible?.removeEventListener('resize', listener);
    visible?.removeEventListener('scroll', listener);
  };
}

/** The height of the on-screen keyboard, 0 while it is hidden. */
export const useKeyboardHeight = (): number => useSyncExternalStore(subscribe, getHeight);

export { Fragment as KeyboardProvider } from 'react';
