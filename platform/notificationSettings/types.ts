/** Android's run-time notification permission and its settings pages. */
export interface NotificationSettings {
  requestPermission(): Promise<'granted' | 'denied' | 'blocked'>;
  /** API level 26 and above: the app's own notification settings. */
  openNotificationSettings(packageId: string): Promise<void>;
  /** The app's general settings page. */
  openAppSettings(): Promise<void>;
}
