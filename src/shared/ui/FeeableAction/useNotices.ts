import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ToastDuration, ToastType, type ToastHandle, type ToastOptions } from './Toast/types';

const PENDING_DELAY = 200;

/** What the engine itself says in the widget's notice band. */
export function useNotices({ isIdle, isPending }: { isIdle: boolean; isPending: boolean }) {
  const intl = useIntl();
  const toast = useRef<ToastHandle>(null);
  const [passingEndsAt, setPassingEndsAt] = useState(0);

  const showToast = (type: ToastType, options?: ToastOptions) => {
    toast.current?.show(type, options);
    setPassingEndsAt(Date.now() + ToastDuration.QUICK);
  };

  /** Returns the text that it shows. */
  const showError = (error: unknown): string => {
    const message = getErrorMessage(error, intl);
    showToast(ToastType.ERROR, { message });
    return message;
  };

  useEffect(() => {
    if (!isIdle) return;
    if (!isPending) {
      if (toast.current?.type === ToastType.PENDING_TRANSACTION) toast.current.hide();
      return;
    }
    // First a passing notice is to be read, such as the error of the payment that has left the pending sequence.
    const delay = Math.max(PENDING_DELAY, passingEndsAt - Date.now());
    const timer = setTimeout(() => {
      toast.current?.show(ToastType.PENDING_TRANSACTION, { duration: ToastDuration.INFINITE });
    }, delay);
    return () => clearTimeout(timer);
  }, [isIdle, isPending, passingEndsAt]);

  return { toast, showToast, showError };
}
