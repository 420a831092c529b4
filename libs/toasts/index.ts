export { BottomToastsContainer } from './BottomToastsContainer';
export { BottomToastsHost } from './BottomToastsHost';
export { useToast } from './ToastContext';
export { ToastController, type ToastRecord } from './ToastController';
export { ToastProvider } from './ToastProvider';
export { ToastView } from './ToastView';
export { TopToastsContainer } from './TopToastsContainer';
