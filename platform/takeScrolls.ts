/**
 * For the browser sides of modules. Hears an element's scrolls, and keeps them from React and so from its `onScroll`:
 * carrying each event along all the views around the element would take a third of the frame.
 */
export function takeScrolls(element: HTMLElement, signal: AbortSignal, onScroll: () => void): void {
  const take = (event: Event) => {
    if (event.target !== element) return;
    event.stopPropagation();
    onScroll();
  };
  window.addEventListener('scroll', take, { capture: true, passive: true, signal });
}
