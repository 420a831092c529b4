import { appState } from '../appState';
import { backgroundService } from '../backgroundService';
import { buildSettings } from '../buildSettings';
import {
  InstallMode,
  SyncStatus,
  type InstalledUpdate,
  type OtaUpdates,
  type ScriptHost,
  type SyncOptions,
} from './types';
import { download, findUpdate, type AvailableUpdate } from './updateService';

export function createOtaUpdates(host: ScriptHost): OtaUpdates {
  // Installed in this run. The next start runs it, so it needs no record.
  let pending: InstalledUpdate | null = null;
  let isSyncing = false;
  let isRestartAllowed = true;
  let isRestartWaiting = false;

  function restart(): void {
    isRestartWaiting = !isRestartAllowed;
    if (isRestartAllowed) host.restart();
  }

  async function install(update: AvailableUpdate, report: (status: SyncStatus) => void): Promise<void> {
    report(SyncStatus.DOWNLOADING_PACKAGE);
    const bundle = await download(update);
    // Loaded only now: few starts meet an update.
    const { verifyBundle } = await import('./verifyBundle');
    const packageHash = verifyBundle(bundle, update.signature, buildSettings.otaPublicKey);
    report(SyncStatus.INSTALLING_UPDATE);
    const installed = { label: update.label, packageHash };
    await host.install?.(bundle, installed);
    pending = installed;
  }

  async function findAndInstall(
    options: SyncOptions,
    report: (status: SyncStatus) => void,
  ): Promise<SyncStatus> {
    report(SyncStatus.CHECKING_FOR_UPDATE);
    const newest = pending ?? host.running;
    const update = await findUpdate(options.deploymentKey, newest?.packageHash);
    if (!update) return pending ? SyncStatus.UPDATE_INSTALLED : SyncStatus.UP_TO_DATE;
    if (!host.install) return SyncStatus.UPDATE_IGNORED;
    await install(update, report);
    const { installMode = InstallMode.ON_NEXT_RESTART, mandatoryInstallMode = InstallMode.IMMEDIATE } =
      options;
    scheduleRestart(
      update.is_mandatory ? mandatoryInstallMode : installMode,
      options.minimumBackgroundDuration,
    );
    return SyncStatus.UPDATE_INSTALLED;
  }

  let cancelSchedule = () => {};

  /** `rest` is how many seconds the app must have been in the background. */
  function scheduleRestart(mode: InstallMode, rest = 0): void {
    cancelSchedule();
    if (mode === InstallMode.ON_NEXT_RESTART) return;
    if (mode === InstallMode.IMMEDIATE && !backgroundService.isRunning()) return restart();

    let leftAt = Infinity;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const restartIfIdle = () => {
      // A transfer that still runs would die with the script.
      if (!backgroundService.isRunning()) restart();
    };
    const unsubscribe = appState.subscribe((status) => {
      clearTimeout(timer);
      if (status === 'background') {
        leftAt = Date.now();
        if (mode === InstallMode.ON_NEXT_SUSPEND) timer = setTimeout(restartIfIdle, rest * 1000);
      } else if (status === 'active') {
        // Phones may stop timers in the background, so a long rest also counts on the way back.
        if (Date.now() - leftAt >= rest * 1000) restartIfIdle();
        leftAt = Infinity;
      }
    });
    cancelSchedule = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }

  return {
    running: host.running && { ...host.running, isPending: false },
    async getUpdateMetadata(state) {
      const update = state === 'running' ? host.running : pending;
      return update && { ...update, isPending: state === 'pending' };
    },
    restartApp(onlyIfUpdateIsPending) {
      if (pending || !onlyIfUpdateIsPending) restart();
    },
    allowRestart() {
      isRestartAllowed = true;
      if (isRestartWaiting) restart();
    },
    disallowRestart() {
      isRestartAllowed = false;
    },
    async sync(options, onStatus = () => {}) {
      if (isSyncing) {
        onStatus(SyncStatus.SYNC_IN_PROGRESS);
        return SyncStatus.SYNC_IN_PROGRESS;
      }
      isSyncing = true;
      try {
        const result = await findAndInstall(options, onStatus);
        onStatus(result);
        return result;
      } catch (error) {
        onStatus(SyncStatus.UNKNOWN_ERROR);
        throw error;
      } finally {
        isSyncing = false;
      }
    },
  };
}
