import { globalErrors } from 'platform/globalErrors';

/** Returns true to keep an uncaught error from the platform's own handling. */
type ErrorHandler = (error: unknown, isFatal?: boolean) => boolean | void;

let handlers: ErrorHandler[] = [];

function installChain() {
  if (!globalErrors) return;
  const previous = globalErrors.getHandler();
  globalErrors.setHandler((error, isFatal) => {
    let isHandled = false;
    for (const handler of handlers) {
      try {
        if (handler(error, isFatal) === true) isHandled = true;
      } catch {
        // One broken handler must not hide the error from the others.
      }
    }
    if (!isHandled) previous?.(error, isFatal);
  });
}

installChain();

export const GlobalErrorHandler = {
  /** Adds a handler for uncaught errors and returns what takes it out again. */
  addHandler(handler: ErrorHandler): () => void {
    handlers = [...handlers, handler];
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
};
