import type { ReactNode } from 'react';
import type { ToastRecord } from 'libs/toasts';
import { buildSettings } from 'platform/buildSettings';
import type { PushMessage } from 'platform/pushMessaging/types';
import type { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { AnimojiToastView } from './AnimojiToastView';
import { NotificationView } from './NotificationView';
import { ToastView } from './ToastView';
import { WarningView } from './WarningView';

type Options = Partial<ToastRecord>;

// End-to-end tests need more time to find a toast.
const { isE2E } = buildSettings;
const SUCCESS_DURATION = isE2E ? 3500 : 2000;
const NOTIFICATION_DURATION = isE2E ? 8000 : 5000;

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Builds the toasts that the app shows. */
export const ToastFabric = {
  success: (message: ReactNode, options?: Options): ToastRecord => ({
    ...options,
    toast: ToastView,
    backgroundColor: '#308d6a',
    duration: SUCCESS_DURATION,
    message,
  }),

  error: (message: ReactNode, options?: Options): ToastRecord => ({
    ...options,
    toast: ToastView,
    backgroundColor: '#ed3535',
    duration: 5000,
    message,
  }),

  notification: (title: ReactNode, message: ReactNode, options?: Options): ToastRecord => ({
    toast: NotificationView,
    duration: NOTIFICATION_DURATION,
    title,
    message,
    ...options,
  }),

  remoteNotification: ({ data }: Pick<PushMessage, 'data'>, options?: Options): ToastRecord =>
    ToastFabric.notification(textOrNothing(data.title), textOrNothing(data.alert), {
      eventType: textOrNothing(data['event-type']),
      ...options,
    }),

  animoji: (animoji: AnimatedEmojiType, title: ReactNode, message: ReactNode): ToastRecord => ({
    toast: AnimojiToastView,
    duration: 4000,
    animoji,
    title,
    message,
  }),

  warning: (title: ReactNode, message: ReactNode): ToastRecord => ({
    toast: WarningView,
    duration: NOTIFICATION_DURATION,
    title,
    message,
  }),
};
