export interface CrashReport {
  error: Error;
  metadata: Record<string, Record<string, unknown>>;
}

export interface CrashReporterConfiguration {
  /** Names the running over-the-air bundle; absent for the script that came with the installed app. */
  codeBundleId?: string;
  /** Called for every report before it is sent; may add metadata sections. */
  onError: (report: CrashReport) => void;
}

export interface CrashReporter {
  start(configuration: CrashReporterConfiguration): void;
  notify(error: Error): void;
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>): void;
  setUser(id: string): void;
  addMetadata(section: string, name: string, value: unknown): void;
  /** Names the screen that later reports come from. */
  setScreen(name: string): void;
}
