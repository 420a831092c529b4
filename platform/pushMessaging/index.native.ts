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

let initialNotification = getLastNotificationResponse()?.notification;
const initialId = initialNotification?.request.identifier;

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
      // The tap that started the app is given by `getInitialMessage`.
      if (notification.request.identifier !== initialId) listener(toMessage(notification));
    });
    return () => subscription.remove();
  },
  async getInitialMessage() {
    if (!initialNotification) return null;
    const message = toMessage(initialNotification);
    initialNotification = undefined;
    clearLastNotificationResponse();
    return message;
  },
};
