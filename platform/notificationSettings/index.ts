import { record } from '../journal';
import { notificationPermission } from '../pushMessaging/notificationPermission';
import { AuthorizationStatus } from '../pushMessaging/types';
import type { NotificationSettings } from './types';

// There is no settings page to open: the journal tells that the app asked for it.
const openPage = async (call: string) => record({ service: 'notificationSettings', call });

export const notificationSettings: NotificationSettings = {
  requestPermission: async () =>
    notificationPermission.request() === AuthorizationStatus.DENIED ? 'blocked' : 'granted',
  openNotificationSettings: () => openPage('openNotificationSettings'),
  openAppSettings: () => openPage('openAppSettings'),
};
