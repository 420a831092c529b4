import { useIntl, type MessageDescriptor } from 'react-intl';
import { clipboard } from 'platform/clipboard';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { getErrorMessage } from 'src/utils/errorHelpers';

/** Puts a text on the clipboard, and says so once it is there. */
export function useCopy(copied: MessageDescriptor): (text: string) => void {
  const intl = useIntl();
  const toast = useToast();
  return (text) =>
    void clipboard.write(text).then(
      () => toast.show(ToastFabric.success(intl.formatMessage(copied), { id: copied.id })),
      () => toast.show(ToastFabric.error(getErrorMessage(undefined, intl))),
    );
}
