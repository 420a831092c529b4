/*
 * Serves push messages in the browser, where they come through the offered controls instead of a
 * network. `receiveMessage` feeds the listeners of `onMessage`, and `openMessage` those of
 * `onOpened`; the message that opened the app is read from the world once, as the module loads.
 */
import { getWorld, offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import { record } from '../journal';
import { notificationPermission } from './notificationPermission';
import type { PushMessage, PushMessaging } from './types';

const received = createChannel<PushMessage>();
const opened = createChannel<PushMessage>();
let initialMessage = getWorld().initialMessage ?? null;

offerControl({ receiveMessage: received.send, openMessage: opened.send });

export const pushMessaging: PushMessaging = {
  getStatus: async () => notificationPermission.get(),
  requestPermission: async () => notificationPermission.request(),
  deleteToken: async () => record({ service: 'pushMessaging', call: 'deleteToken' }),
  isAvailable: async () => true,
  setUp: async () => undefined,
  onMessage: received.subscribe,
  onOpened: opened.subscribe,
  async getInitialMessage() {
    const message = initialMessage;
    // Cleared before it is returned, so a second call gets null.
    initialMessage = null;
    return message;
  },
};
