import { useIntl, type MessageDescriptor } from 'react-intl';
import { clipboard } from 'platform/clipboard';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';

/** Puts a text on the clipboard, and says so once it is there: by this message, or in the caller's own way. */
export function useCopy(copied: MessageDescriptor | (() => void)): (text: string) => void {
  const intl = useIntl();
  const toast = useToast();
  const succeed = () =>
    typeof copied === 'function'
      ? copied()
      : toast.show(ToastFabric.success(intl.formatMessage(copied), { id: copied.id }));
  return (text) =>
    void clipboard
      .write(text)
      .then(succeed, () => toast.show(ToastFabric.error(getErrorMessage(undefined, intl))));
}
