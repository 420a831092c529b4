import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { shallowEqual } from 'react-redux';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import {
  getCutOffPurposes,
  getPaymentRecord,
  paymentNotesActions,
} from 'src/shared/payments/paymentNotesSlice';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { notices } from '../notices';

const messages = {
  title: { id: 'RozivAi.hooks.useCutOffQuestions.title', defaultMessage: 'Your question' },
};

/** How long the notice stays: whoever misses it may ask and pay again. */
const DURATION = 20_000;

/** Tells at the start, once, what has become of a question during whose payment the app ended. */
export function useCutOffQuestions(): void {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const { dispatch, getState } = useAppStore();
  const isSignedIn = useSignedIn();
  const purposes = useAppSelector(getCutOffPurposes('ai'), shallowEqual);

  const tell = useEffectEvent(() => {
    const isPaid = purposes.some((purpose) => getPaymentRecord(purpose)(getState())?.state === 'paid');
    const text = formatMessage(isPaid ? notices.later : notices.unknown);
    toast.show({ ...ToastFabric.warning(formatMessage(messages.title), text), duration: DURATION });
    dispatch(paymentNotesActions.settled(purposes));
  });
  const isDue = isSignedIn && purposes.length > 0;
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
}
