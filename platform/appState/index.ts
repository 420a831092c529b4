import { offerControl } from '../control';
import type { AppState, AppStateStatus } from './types';

const listeners = new Set<(status: AppStateStatus) => void>();
let current = readVisibility();

function readVisibility(): AppStateStatus {
  return document.visibilityState === 'hidden' ? 'background' : 'active';
}

function report(status: AppStateStatus): void {
  if (status === current) return;
  current = status;
  listeners.forEach((listener) => listener(status));
}

document.addEventListener('visibilitychange', () => report(readVisibility()));
offerControl({ setAppState: report });

export const appState: AppState = {
  getCurrent: () => current,
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
