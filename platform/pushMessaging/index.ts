import { getWorld, offerControl } from '../control';
import { record } from '../journal';
import { notificationPermission } from './notificationPermission';
import type { PushMessage, PushMessaging } from './types';

type Listener = (message: PushMessage) => void;

function createChannel() {
  const listeners = new Set<Listener>();
  return {
    send: (message: PushMessage) => listeners.forEach((listener) => listener(message)),
    subscribe(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const received = createChannel();
const opened = createChannel();
let initialMessage = getWorld().initialMessage ?? null;

offerControl({ receiveMessage: received.send, openMessage: opened.send });

export const pushMessaging: PushMessaging = {
  getStatus: async () => notificationPermission.get(),
  requestPermission: async () => notificationPermission.request(),
  deleteToken: async () => record({ service: 'pushMessaging', call: 'deleteToken' }),
  isAvailable: async () => true,
  onMessage: received.subscribe,
  onOpened: opened.subscribe,
  async getInitialMessage() {
    const message = initialMessage;
    initialMessage = null;
    return message;
  },
};
