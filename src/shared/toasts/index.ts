import type { ToastController } from 'libs/toasts';

/** The one entry through which screens and hooks show toasts. */
export { ToastProvider, useToast } from 'libs/toasts';
export { NotificationEventType } from './NotificationEventType';
export { ToastFabric } from './ToastFabric';
export { ToastsContainer } from './ToastsContainer';
export { withToastProvider } from './withToastProvider';
export type ToastContextType = ToastController;
