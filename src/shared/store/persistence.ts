import type { Action, Dispatch, Reducer } from '@reduxjs/toolkit';
import { keyValueStore } from 'platform/keyValueStore';
import {
  FLUSH,
  REHYDRATE,
  createMigrate,
  persistReducer,
  type MigrationManifest,
  type PersistConfig,
} from 'redux-persist';

/** The key-value store itself, with typed access. */
export const storage = keyValueStore;

export const MMKVSyncStorage = {
  getItem: (key: string): string | null => storage.getString(key) ?? null,
  setItem: (key: string, text: string): void => storage.set(key, text),
  removeItem: (key: string): void => storage.remove(key),
};

/** For what the app can do without: a full device refuses the write, and nothing fails for it. */
export function keepIfPossible(key: string, value: string | number): void {
  try {
    storage.set(key, value);
  } catch {
    // It is missing at the next start.
  }
}

const PAUSE = 1000;

/** The server caches are the largest record by far: it would take the room that the others wait for. */
const LARGEST_RECORD = 'persist:root';

/** When a record that a full device has refused is written again. */
const nextTries = new Map<string, ReturnType<typeof setTimeout>>();

let mayOldRecordsStay = true;

function dropNextTry(key: string): void {
  clearTimeout(nextTries.get(key));
  nextTries.delete(key);
}

/** What a full device refuses is written as soon as there is room, unless the record was changed or removed by then. */
export const MMKVStorage = {
  getItem: async (key: string) => MMKVSyncStorage.getItem(key),
  async setItem(key: string, text: string): Promise<void> {
    dropNextTry(key);
    try {
      MMKVSyncStorage.setItem(key, text);
    } catch (error) {
      const tryAgain = () => void MMKVStorage.setItem(key, text).catch(() => undefined);
      if (key !== LARGEST_RECORD) nextTries.set(key, setTimeout(tryAgain, PAUSE));
      if (mayOldRecordsStay) throw error;
      MMKVSyncStorage.removeItem(key);
    }
  },
  async removeItem(key: string) {
    dropNextTry(key);
    MMKVSyncStorage.removeItem(key);
  },
};

/** A saved state as migrations get and give it: with the notes of whoever keeps it. */
export type Stored<State> = State & { _persist: unknown };

interface RecordConfig<State> {
  /** Name of the record in the key-value store. */
  key: string;
  version: number;
  whitelist?: (keyof State & string)[];
  blacklist?: (keyof State & string)[];
  /** For each version, what turns the stored state of the one before into it. */
  migrations?: Record<number, (stored: never) => object>;
  /** Names the actions that come too often to be saved each time. What they changed is saved with the next change. */
  isPassing?: (action: Action) => boolean;
}

/** Keeps a slice, or some of its fields, in a record of its own. */
export function persistSlice<State>(
  { migrations, isPassing, ...config }: RecordConfig<State>,
  reducer: Reducer<State, Action>,
) {
  const persistConfig: PersistConfig<State> = { ...config, storage: MMKVStorage };
  if (migrations) persistConfig.migrate = createMigrate(migrations as unknown as MigrationManifest);
  const saving = persistReducer<State, Action>(persistConfig, reducer);
  const mixed: typeof saving = (state, action) => {
    // Every record is restored by an action of its own, for which the library would copy every other slice.
    if (state && action.type === REHYDRATE && 'key' in action && action.key !== config.key) return state;
    if (!state || action.type.startsWith('persist/')) return saving(state, action);
    // It would also copy this one twice for each action that leaves it as it is. So the reducer is asked first, and
    // runs once more for a change that is saved.
    const next = reducer(state, action) as typeof state;
    return next === state || isPassing?.(action) ? next : saving(state, action);
  };
  return mixed;
}

/** Writes at once what waits to be saved: timers of an app in the background may never run. */
export const saveNow = () => ({ type: FLUSH, result: () => undefined });

/** Writes changes that a restart must not undo: a record that a full device won't overwrite is removed. */
export function saveNowOrRemove(dispatch: Dispatch): void {
  mayOldRecordsStay = false;
  try {
    dispatch(saveNow());
  } finally {
    mayOldRecordsStay = true;
    // One that had been refused before, and that nothing has changed since, isn't written here.
    for (const key of nextTries.keys()) MMKVSyncStorage.removeItem(key);
  }
}
