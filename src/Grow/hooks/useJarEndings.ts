import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useAppNavigation, type Destination } from 'src/shared/navigation/appNavigation';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { jarsActions } from '../store/jarsSlice';
import { readJarsAgain } from '../store/readsAfterPayment';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';

/** The ways in which an operation on jars ends for its user. Whoever has the phone after a log-out hears of none. */
export function useJarEndings() {
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const screen = useNavigation();
  const { navigate, replace } = useAppNavigation();
  const { openGrow } = useDestinations();
  const isSameUser = useIsSameUser();

  const notify = (eventType: NotificationEventType) => (title: MessageDescriptor, body: ReactNode) => {
    if (isSameUser()) toast.show(ToastFabric.notification(intl.formatMessage(title), body, { eventType }));
  };

  /** Takes this screen's place, so that no swipe for the same payment is left beneath it. */
  const openSuccess = (...destination: Destination) => {
    if (isSameUser()) (screen.isFocused() ? replace : navigate)(...destination);
  };

  return {
    showSuccess: notify(NotificationEventType.SUCCESS),
    showFailure: notify(NotificationEventType.FAILURE),
    openSuccess,
    /** The screen tells of the jar that was chosen last. Since the swipe a link may have chosen another one. */
    openCreated(productId: string, size: string, rewardsNumber?: number) {
      if (!isSameUser()) return;
      dispatch(jarsActions.setSelectedJarProductId(productId));
      dispatch(jarsActions.setSelectedAmount(size));
      openSuccess('JarSuccess', { rewardsNumber });
    },
    /** It may have been carried out: away from the swipe, to where the jars tell the truth. */
    leaveUnknown() {
      if (!isSameUser()) return;
      showUnknownOutcome(intl, toast);
      openGrow();
      void dispatch(readJarsAgain());
    },
  };
}
