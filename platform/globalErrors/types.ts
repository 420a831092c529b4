export type GlobalErrorListener = (error: unknown, isFatal?: boolean) => void;

/** The platform's hook for uncaught errors; absent where it offers none. */
export interface GlobalErrorHook {
  getHandler(): GlobalErrorListener | undefined;
  setHandler(handler: GlobalErrorListener): void;
}
