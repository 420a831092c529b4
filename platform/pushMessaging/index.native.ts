import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  unregisterForNotificationsAsync,
  type Notification,
  type NotificationPermissionsStatus,
} from 'expo-notifications';
import { OS } from '../os';
import { AuthorizationStatus, type PushMessage, type PushMessaging } from './types';

function toStatus({ status, ios }: NotificationPermissionsStatus): AuthorizationStatus {
  if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return AuthorizationStatus.PROVISIONAL;
  if (status === 'granted') return AuthorizationStatus.AUTHORIZED;
  return status === 'denied' ? AuthorizationStatus.DENIED : AuthorizationStatus.NOT_DETERMINED;
}

function readData({ content, trigger }: Notification['request']): PushMessage['data'] {
  if (trigger && 'remoteMessage' in trigger && trigger.remoteMessage) return trigger.remoteMessage.data;
  if (trigger && 'payload' in trigger && trigger.payload) return trigger.payload;
  return content.data ?? {};
}

const toMessage = ({ request }: Notification): PushMessage => ({
  messageId: request.identifier,
  data: readData(request),
});

let lastOpened: string | undefined;

/** A tap that opens the app may be both told and there to be asked for. It counts once. */
function take(notification: Notification | undefined): PushMessage | null {
  if (!notification) return null;
  // A message that takes the place of an earlier one has the same identifier.
  const tap = `${notification.request.identifier} ${notification.date}`;
  if (tap === lastOpened) return null;
  lastOpened = tap;
  clearLastNotificationResponse();
  return toMessage(notification);
}

export const pushMessaging: PushMessaging = {
  getStatus: async () => toStatus(await getPermissionsAsync()),
  requestPermission: async () => toStatus(await requestPermissionsAsync()),
  deleteToken: () => unregisterForNotificationsAsync(),
  async isAvailable() {
    if (OS === 'ios') return true;
    // Android gives a token only where its messaging services are installed.
    return getDevicePushTokenAsync().then(
      () => true,
      () => false,
    );
  },
  async setUp() {
    // No message reaches a phone before its token has been asked for, and a log-out gives the token up.
    // Without a network or the messaging services this fails, or takes long: the next start asks again.
    getDevicePushTokenAsync().catch(() => undefined);
    if (OS !== 'android') return;
    await setNotificationChannelAsync('default', { name: 'Roziv', importance: AndroidImportance.DEFAULT });
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener((notification) => listener(toMessage(notification)));
    return () => subscription.remove();
  },
  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      const message = take(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  getInitialMessage: async () => take(getLastNotificationResponse()?.notification),
};
