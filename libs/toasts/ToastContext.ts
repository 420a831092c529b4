import { createContext, useContext, useMemo, useSyncExternalStore } from 'react';
import { ToastController, type ShownToast } from './ToastController';

// Outside any provider the toasts go nowhere: nothing draws them.
export const ToastContext = createContext(new ToastController());

export const useToast = () => useContext(ToastContext);

/** The part of the nearest controller's toasts that `select` picks. Keep `select` the same function. */
export function useGetToasts(select: (toasts: readonly ShownToast[]) => readonly ShownToast[]) {
  const controller = useToast();
  const toasts = useSyncExternalStore(controller.subscribe, () => controller.toasts);
  return useMemo(() => select(toasts), [select, toasts]);
}
