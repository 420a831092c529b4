import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import { createOtaUpdates } from './createOtaUpdates';
import type { ScriptHost } from './types';

// Only native code can choose the script that a start loads. A build without this module always runs its own
// script; updates are then found but not installed.
const scriptLoader =
  requireOptionalNativeModule<Pick<ScriptHost, 'running' | 'install'>>('RozivScriptLoader');

export const otaUpdates = createOtaUpdates({
  running: scriptLoader?.running ?? null,
  install: scriptLoader?.install && ((bundle, update) => scriptLoader.install!(bundle, update)),
  restart: () => void reloadAppAsync('update'),
});
