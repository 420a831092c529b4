import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { otaUpdates } from 'platform/otaUpdates';
import { sleep } from 'src/utils/sleep';
import { CodePushErrorBoundary } from './CodePushErrorBoundary';
import { useInstallErrorHandler, type InstallErrorOptions } from './useInstallErrorHandler';

interface Props extends InstallErrorOptions {
  children: ReactNode;
  /** Completes when the over-the-air sync has ended. */
  syncCodePush: () => Promise<unknown>;
  /** Shown while a newer bundle is looked for. */
  Fallback: ComponentType;
  /** The longest wait for the sync, in milliseconds. */
  timeout?: number;
}

/** After a crash of this version it first looks for a newer bundle, then shows the app. */
export function CodePushGlobalErrorHandler({
  children,
  syncCodePush,
  Fallback,
  timeout = 30000,
  ...options
}: Props) {
  const { hasPendingError, setError } = useInstallErrorHandler(options);
  const [isRecovered, setRecovered] = useState(false);

  useEffect(() => {
    if (!hasPendingError) return;
    void recover(syncCodePush, timeout).then(() => setRecovered(true));
    // Once for each start, whatever the caller passes later.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  if (isRecovered) return children;
  if (hasPendingError) return <Fallback />;
  return <CodePushErrorBoundary setError={setError}>{children}</CodePushErrorBoundary>;
}

/** Restarts into a newer bundle, or ends when there is none. */
async function recover(syncCodePush: () => Promise<unknown>, timeout: number): Promise<void> {
  try {
    await Promise.race([syncCodePush(), sleep(timeout)]);
    if (!(await otaUpdates.getUpdateMetadata('pending'))) return;
    otaUpdates.restartApp(true);
    otaUpdates.allowRestart();
    // A restart that fails must not keep the user from the app.
    await sleep(timeout);
  } catch {
    // The app starts as it is.
  }
}
