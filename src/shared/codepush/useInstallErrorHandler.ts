import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '../hooks/useLatest';
import { GlobalErrorHandler } from './GlobalErrorHandler';

/** Holds the app version in which a fatal error happened, until the next start has dealt with it. */
const MARKER_KEY = 'CodePushGlobalErrorHandler';

export interface SyncStorage {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
}

export interface InstallErrorOptions {
  getAppVersion: () => string | undefined;
  storage: SyncStorage;
  /** Whether fatal errors are noted. */
  isEnabled: boolean | (() => boolean);
}

/** Tells whether the last run of this version ended in a fatal error, and notes the next one. */
export function useInstallErrorHandler(options: InstallErrorOptions) {
  const latest = useLatest(options);

  const setError = useCallback(() => {
    const { getAppVersion, storage, isEnabled } = latest.current;
    if (typeof isEnabled === 'function' ? isEnabled() : isEnabled) {
      storage.setItem(MARKER_KEY, getAppVersion() ?? '');
    }
  }, [latest]);

  const [hasPendingError] = useState(() => hasErrorOfLastRun(options));
  useEffect(() => {
    findings.set(latest.current.storage, false);
  }, [latest]);
  useEffect(
    () =>
      GlobalErrorHandler.addHandler((_, isFatal) => {
        if (isFatal) setError();
      }),
    [setError],
  );

  return { hasPendingError, setError };
}

/** What each storage held when the app started: a view that is mounted again later starts no recovery of its own. */
const findings = new WeakMap<SyncStorage, boolean>();

function hasErrorOfLastRun({ getAppVersion, storage }: InstallErrorOptions): boolean {
  const found = findings.get(storage) ?? takeMarker(storage, getAppVersion);
  findings.set(storage, found);
  return found;
}

/** Reading empties the marker, so that one crash causes one recovery. */
function takeMarker(storage: SyncStorage, getAppVersion: InstallErrorOptions['getAppVersion']): boolean {
  try {
    const version = storage.getItem(MARKER_KEY);
    if (!version || version !== getAppVersion()) return false;
    storage.setItem(MARKER_KEY, '');
    return true;
  } catch {
    return false;
  }
}
