/*
 * Adapts the error handler that React Native keeps on the global object to the shared hook.
 */
import type { GlobalErrorHook, GlobalErrorListener } from './types';

interface ErrorUtils {
  getGlobalHandler(): GlobalErrorListener | undefined;
  setGlobalHandler(handler: GlobalErrorListener): void;
}

const { ErrorUtils: errorUtils } = globalThis as { ErrorUtils?: ErrorUtils };

/**
 * Stays undefined where the global is absent, so callers have to check before they use it.
 */
export const globalErrors: GlobalErrorHook | undefined = errorUtils && {
  getHandler: () => errorUtils.getGlobalHandler(),
  setHandler: (handler) => errorUtils.setGlobalHandler(handler),
};
