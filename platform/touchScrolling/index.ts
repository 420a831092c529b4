/**
 * Keeps the moves of a finger from the app while the browser scrolls with it, as a phone does. Nothing listens to them
 * then, but each would be carried along all views around the finger, three times in every frame.
 */
export function installTouchScrolling(): void {
  /** Lies under a finger that the browser has taken. It also takes fingers that find nothing to scroll. */
  let touched: Node | undefined;
  let isScrolling = false;

  const listen = <Type extends keyof WindowEventMap>(
    type: Type,
    listener: (event: WindowEventMap[Type]) => void,
  ) => window.addEventListener(type, listener, { capture: true, passive: true });

  listen('touchstart', () => {
    touched = undefined;
    isScrolling = false;
  });
  listen('pointercancel', ({ target }) => {
    // A press ends as under a scroll, also at the end of a list, where nothing can scroll.
    document.dispatchEvent(new Event('scroll'));
    touched = target as Node;
  });
  listen('scroll', ({ target }) => (isScrolling ||= Boolean(touched && (target as Node).contains(touched))));
  listen('touchmove', (event) => isScrolling && event.stopPropagation());
}
