/** Over-the-air updates of the app's script. */
export const SyncStatus = {
  UP_TO_DATE: 0,
  UPDATE_INSTALLED: 1,
  UPDATE_IGNORED: 2,
  UNKNOWN_ERROR: 3,
  SYNC_IN_PROGRESS: 4,
  CHECKING_FOR_UPDATE: 5,
  AWAITING_USER_ACTION: 6,
  DOWNLOADING_PACKAGE: 7,
  INSTALLING_UPDATE: 8,
} as const;
export type SyncStatus = (typeof SyncStatus)[keyof typeof SyncStatus];

export const InstallMode = {
  IMMEDIATE: 0,
  ON_NEXT_RESTART: 1,
  ON_NEXT_RESUME: 2,
  ON_NEXT_SUSPEND: 3,
} as const;
export type InstallMode = (typeof InstallMode)[keyof typeof InstallMode];

export interface UpdateMetadata {
  label: string;
  packageHash: string;
  isPending: boolean;
}

export interface SyncOptions {
  /** Absent: the build's own deployment. */
  deploymentKey?: string;
  installMode?: InstallMode;
  mandatoryInstallMode?: InstallMode;
  /** Seconds in the background after which a bundle is installed. */
  minimumBackgroundDuration?: number;
  /** When a bundle that was rolled back may be tried again. */
  rollbackRetryOptions?: { delayInHours?: number; maxRetryAttempts?: number };
}

export interface OtaUpdates {
  /** The bundle that runs now; null when the app runs the script that came with the installed app. */
  running: UpdateMetadata | null;
  getUpdateMetadata(state: 'running' | 'pending'): Promise<UpdateMetadata | null>;
  restartApp(onlyIfUpdateIsPending: boolean): void;
  allowRestart(): void;
  disallowRestart(): void;
  /** Downloads and installs a newer bundle, if its signature matches the key that the build names. */
  sync(options: SyncOptions, onStatus?: (status: SyncStatus) => void): Promise<SyncStatus>;
}

export type InstalledUpdate = Omit<UpdateMetadata, 'isPending'>;

/** The part of the installed app that loads the script. */
export interface ScriptHost {
  /** The downloaded bundle that runs; null for the script that came with the installed app. */
  running: InstalledUpdate | null;
  /** Makes a bundle the script of every later start. Absent where nothing can swap the script. */
  install?(bundle: Uint8Array, update: InstalledUpdate): Promise<void>;
  restart(): void;
}
