import type { Dispatch } from '@reduxjs/toolkit';

type ResetHandler = (dispatch: Dispatch) => void;

const handlers = new Map<string, ResetHandler>();

/** What logging out does to a server cache. A name that is registered again keeps its place. */
export function registerResetHandler(name: string, handler: ResetHandler): void {
  handlers.set(name, handler);
}

export function runResetHandlers(dispatch: Dispatch, names: Iterable<string> = handlers.keys()): void {
  for (const name of names) handlers.get(name)?.(dispatch);
}
