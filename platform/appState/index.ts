/*
 * Derives the app's status from the page's visibility, or from a control that sets it. Both go
 * through one function, which keeps the current status and drops repeats.
 */
import { offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { AppState, AppStateStatus } from './types';

const changes = createChannel<AppStateStatus>();
let current = readVisibility();

function readVisibility(): AppStateStatus {
  return document.visibilityState === 'hidden' ? 'background' : 'active';
}

function report(status: AppStateStatus): void {
  if (status === current) return;
  // Kept before it is sent, so that a listener asking for the current status gets the new one.
  current = status;
  changes.send(status);
}

document.addEventListener('visibilitychange', () => report(readVisibility()));
offerControl({ setAppState: report });

export const appState: AppState = {
  getCurrent: () => current,
  subscribe: changes.subscribe,
};
