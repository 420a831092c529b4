import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { RunError } from 'src/shared/relayer/RunError';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ToastDuration, ToastType, type ToastHandle, type ToastOptions } from './Toast/types';

const PENDING_DELAY = 200;

/** What the engine itself says in the widget's notice band. */
export function useNotices({ isIdle, isPending }: { isIdle: boolean; isPending: boolean }) {
  const intl = useIntl();
  const toast = useRef<ToastHandle>(null);
  const errorEndsAt = useRef(0);

  const showToast = (type: ToastType, options?: ToastOptions) => toast.current?.show(type, options);

  /** Returns the text that it shows. */
  const showError = (error: unknown): string => {
    const message =
      error instanceof RunError ? intl.formatMessage(error.description) : getErrorMessage(error, intl);
    errorEndsAt.current = Date.now() + ToastDuration.QUICK;
    showToast(ToastType.ERROR, { message });
    return message;
  };

  useEffect(() => {
    if (!isIdle) return;
    if (!isPending) {
      if (toast.current?.type === ToastType.PENDING_TRANSACTION) toast.current.hide();
      return;
    }
    // A payment that failed half-way leaves a pending sequence: first its error is to be read.
    const delay = Math.max(PENDING_DELAY, errorEndsAt.current - Date.now());
    const timer = setTimeout(() => {
      toast.current?.show(ToastType.PENDING_TRANSACTION, { duration: ToastDuration.INFINITE });
    }, delay);
    return () => clearTimeout(timer);
  }, [isIdle, isPending]);

  return { toast, showToast, showError };
}
