import { Linking, PermissionsAndroid } from 'react-native';
import type { NotificationSettings } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

export const notificationSettings: NotificationSettings = {
  async requestPermission() {
    const answer = await PermissionsAndroid.request(PERMISSIONS.POST_NOTIFICATIONS!);
    if (answer === RESULTS.NEVER_ASK_AGAIN) return 'blocked';
    return answer === RESULTS.GRANTED ? 'granted' : 'denied';
  },
  openNotificationSettings: (packageId) =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: packageId },
    ]),
  openAppSettings: () => Linking.openSettings(),
};
