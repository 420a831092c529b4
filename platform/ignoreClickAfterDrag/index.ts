import type { IgnoreClickAfterDrag } from './types';

const swallow = (event: MouseEvent) => event.stopPropagation();

/** A browser follows the release with a click, if there is one, before it runs any timer. */
export const ignoreClickAfterDrag: IgnoreClickAfterDrag = () => {
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
};
