import type { GlobalErrorHook, GlobalErrorListener } from './types';

let handler: GlobalErrorListener | undefined;

window.addEventListener('error', ({ error }) => {
  // Browsers also send notices without an error here, such as that of a resize observer that came late.
  if (error) handler?.(error, true);
});

export const globalErrors: GlobalErrorHook | undefined = {
  getHandler: () => handler,
  setHandler(next) {
    handler = next;
  },
};
