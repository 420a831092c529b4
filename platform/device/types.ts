export interface Device {
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
  /** Android API level, in a browser that of a recent Android; 0 on iOS. */
  apiLevel: number;
  /** In bytes. */
  totalMemory: number;
  appVersion: string;
  buildNumber: string;
  packageId: string;
  /** Fails where the platform gives no id. */
  getUniqueId(): Promise<string>;
}
