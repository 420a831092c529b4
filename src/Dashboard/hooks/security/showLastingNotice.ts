import type { IntlShape, MessageDescriptor } from 'react-intl';
import { ToastFabric, type ToastContextType } from 'src/shared/toasts';

const DURATION = 20_000;

/** A warning that stays much longer than others: whoever misses it may throw a phrase away. */
export function showLastingNotice(
  intl: IntlShape,
  toast: ToastContextType,
  title: MessageDescriptor,
  text: MessageDescriptor,
): void {
  const notice = ToastFabric.warning(intl.formatMessage(title), intl.formatMessage(text));
  toast.show({ ...notice, id: text.id, duration: DURATION });
}
