/**
 * Lets callers read the app's status and follow its changes until they unsubscribe.
 */
export type AppStateStatus = 'active' | 'background' | 'inactive';

export interface AppState {
  getCurrent(): AppStateStatus | undefined;
  subscribe(listener: (status: AppStateStatus) => void): () => void;
}
