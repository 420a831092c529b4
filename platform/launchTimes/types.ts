/** Milliseconds from the start of the app's process. */
export interface LaunchTimes {
  /** When the system's own part of the start was done. */
  launchTime: number;
  /** When the first content was drawn. */
  contentTime: number;
}

/** To be called when the first content has been mounted. */
export type MeasureLaunch = () => Promise<LaunchTimes>;
