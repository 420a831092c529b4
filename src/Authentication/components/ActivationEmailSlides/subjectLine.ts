import { useIntl, type MessageDescriptor } from 'react-intl';
import { clipboard } from 'platform/clipboard';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent } from 'src/shared/analytics/loginEvents';
import { ToastFabric, useToast } from 'src/shared/toasts';

/** The activation e-mail has this subject in every language. */
export const SUBJECT_LINE = 'Important: ROZIV wallet backup code \u2757Do not delete or share \u2757';

/** Copies the subject for a search in the mail app, and says so once it is on the clipboard. */
export function useCopySubjectLine(button: 'email_screen' | 'final_screen', copied: MessageDescriptor) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  return () => {
    analytics.trackEvent(loginEvent.COPY_EMAIL_CLICKED, { button });
    clipboard.write(SUBJECT_LINE).then(
      () => toast.show(ToastFabric.success(formatMessage(copied), { id: 'subject_line_copied' })),
      () => undefined,
    );
  };
}
