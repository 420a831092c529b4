export interface Device {
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
  /** Android API level; 0 elsewhere. */
  apiLevel: number;
  /** In bytes. */
  totalMemory: number;
  appVersion: string;
  buildNumber: string;
  packageId: string;
  /** Fails where the platform gives no id. */
  getUniqueId(): Promise<string>;
}
