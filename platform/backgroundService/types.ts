export interface BackgroundServiceOptions {
  taskName: string;
  taskTitle: string;
  taskDesc: string;
  taskIcon: { name: string; type: string };
}

/** Keeps the process alive while a job runs: a foreground service on Android, a background execution request on iOS. */
export interface BackgroundService {
  /** Runs the job once, also where the phone refuses the service. */
  start(job: () => Promise<void>, options: BackgroundServiceOptions): Promise<void>;
  stop(): Promise<void>;
  isRunning(): boolean;
}
