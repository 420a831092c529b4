import { offerControl } from '../control';
import { keyValueStore } from '../keyValueStore';
import { AuthorizationStatus } from './types';

const KEY = 'roziv/notification_permission';

// What the user will answer when asked.
let answer: AuthorizationStatus = AuthorizationStatus.AUTHORIZED;

/** The browser build's own notification permission: no message comes from outside the page. */
export const notificationPermission = {
  get: () => (keyValueStore.getNumber(KEY) ?? AuthorizationStatus.NOT_DETERMINED) as AuthorizationStatus,
  request(): AuthorizationStatus {
    const status = notificationPermission.get();
    if (status !== AuthorizationStatus.NOT_DETERMINED) return status;
    keyValueStore.set(KEY, answer);
    return answer;
  },
};

offerControl({
  setNotificationPermission(status, wasAsked) {
    answer = status;
    if (wasAsked) keyValueStore.set(KEY, status);
    else keyValueStore.remove(KEY);
  },
});
