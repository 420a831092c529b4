import { useRef, useState } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { navigate } from 'src/shared/navigation/appNavigation';
import {
  getCutOffPurposes,
  getPaymentRecord,
  type PaymentPurpose,
} from 'src/shared/payments/paymentNotesSlice';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { untilDone } from 'src/utils/untilDone';
import { notices } from '../notices';
import type { CutOffEntry } from '../store/finishEntry';

const messages = {
  entered: {
    id: 'Rewards.hooks.useCutOffEntries.entered',
    defaultMessage: 'You’re in. Your entry fee was paid before the app was closed.',
  },
  waiting: {
    id: 'Rewards.hooks.useCutOffEntries.waiting',
    defaultMessage: 'This prize draw still waits for you. Tap to enter: a paid entry fee counts.',
  },
  unpaid: {
    id: 'Rewards.hooks.useCutOffEntries.unpaid',
    defaultMessage: 'You’re not in: the app was closed before your entry fee was paid.',
  },
} satisfies Record<Exclude<CutOffEntry['end'], 'ended'>, MessageDescriptor>;

const { SUCCESS, FAILURE, IN_DOUBT } = NotificationEventType;
const looks = { entered: SUCCESS, unpaid: FAILURE, waiting: IN_DOUBT, ended: IN_DOUBT };

const DURATION = 10_000;

/** Brings to its end, at the next start, an entry whose fee was on its way when the app ended, and tells of it once. */
export function useCutOffEntries(): void {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const [settleOnce] = useState(() => untilDone<PaymentPurpose>());

  const settle = async (purpose: PaymentPurpose) => {
    const { finishEntry } = await import('../store/finishEntry');
    const result = await finishEntry(store, purpose);
    if (!result) return false;
    const { offer, end } = result;
    const title = end === 'ended' ? intl.formatMessage(notices.ended) : offer.title;
    const text = end === 'ended' ? notices.endedInDoubt : messages[end];
    toast.show(
      ToastFabric.notification(title, intl.formatMessage(text), {
        eventType: looks[end],
        duration: DURATION,
        onPress: () => navigate('RewardDetails', { id: offer.id }),
      }),
    );
    return true;
  };

  // Once an attempt that has come to nothing has noted something, its purpose no longer counts as cut off.
  const found = useRef(new Set<PaymentPurpose>());
  useRefreshWhileSignedIn(() => {
    const state = store.getState();
    const session = watchSession(store);
    for (const purpose of getCutOffPurposes('draw')(state)) found.current.add(purpose);
    const open = [...found.current].filter((purpose) => {
      const record = getPaymentRecord(purpose)(state);
      return record && !record.isTold;
    });
    return Promise.all(
      open.map((purpose) => settleOnce(purpose, async () => session.isCurrent() && settle(purpose))),
    );
  });
}
