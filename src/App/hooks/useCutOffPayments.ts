import { useRef, useState } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { readWhatIsOwed } from 'src/ClaimAll/store/settleClaim';
import { readJarsAgain } from 'src/Grow/store/readsAfterPayment';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { CutOffPayment } from 'src/shared/payments/cutOffPayments';
import {
  getCutOffPayments,
  runningPaymentsActions,
  type RunningPayment,
} from 'src/shared/payments/runningPaymentsSlice';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { untilDone } from 'src/utils/untilDone';
import { cutOffPayments } from '../cutOffPayments';

const messages = {
  done: {
    id: 'App.hooks.useCutOffPayments.done',
    defaultMessage: 'It went through while the app was closed.',
  },
  part: {
    id: 'App.hooks.useCutOffPayments.part',
    defaultMessage: 'Only a part of it went through before the app was closed. Check your balance.',
  },
  failed: {
    id: 'App.hooks.useCutOffPayments.failed',
    defaultMessage: 'It didn’t go through before the app was closed. You can try again.',
  },
  unknown: {
    id: 'App.hooks.useCutOffPayments.unknown',
    defaultMessage: 'We can’t tell yet whether it went through. Check before you try again.',
  },
} satisfies Record<RunEnd, MessageDescriptor>;

const looks: Record<RunEnd, NotificationEventType> = {
  done: NotificationEventType.SUCCESS,
  failed: NotificationEventType.FAILURE,
  part: NotificationEventType.IN_DOUBT,
  unknown: NotificationEventType.IN_DOUBT,
};

/** How long the notice stays: whoever misses it may pay twice, or throw a phrase away. */
const DURATION = 20_000;

async function findEnd(
  store: WalletStore,
  payment: RunningPayment,
  rules?: CutOffPayment,
): Promise<TracedEnd> {
  if (rules?.findEnd) return rules.findEnd(store, payment);
  const { trace, steps, purposes = [] } = payment;
  const { clearSequence, findTracedEnd } = await import('src/shared/payments/findTracedEnd');
  const found = await findTracedEnd(store, trace, {
    isPurpose: ({ position }) => purposes.includes(position),
    count: purposes.length,
  });
  if (found.end !== 'unknown' && trace && 'sequenceId' in trace)
    await clearSequence(store, trace.sequenceId).catch(() => undefined);
  const finished = rules?.finish ? await rules.finish(store, found) : found;
  return steps && finished.end !== 'unknown' ? { end: addSteps(steps, finished.end) } : finished;
}

/** Each transaction is sent only when the one before has succeeded. */
function addSteps({ done, count }: NonNullable<RunningPayment['steps']>, end: RunEnd): RunEnd {
  const paid = end === 'done' ? done + 1 : done;
  if (paid === count) return 'done';
  return paid > 0 ? 'part' : 'failed';
}

/**
 * Tells once how payments and changes of keys have ended that the end of the app has cut off, and clears away what the
 * relayer still holds of them.
 */
export function useCutOffPayments(): void {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const [settleOnce] = useState(() => untilDone<string>());
  const told = useRef<Record<string, boolean>>({});

  /** Gives false as long as nobody has told how it ended: the return of the network or the app, or the next start, asks again. */
  const settle = async (payment: RunningPayment) => {
    const { id, kind } = payment;
    const entry = cutOffPayments[kind];
    const rules = typeof entry === 'object' ? entry : undefined;
    // Asked first, and once: what the feature goes by may be gone after the server's answers, and at a later look.
    const isTold = (told.current[id] ??= rules?.isTold?.(store.getState(), payment) ?? false);
    const session = watchSession(store);
    const { end, isUnread } = await findEnd(store, payment, rules);
    if (!session.isCurrent()) return true;
    if (isUnread) return false;
    store.dispatch(runningPaymentsActions.ended(id));
    store.dispatch(saveNow());
    store.dispatch(readBalancesAgain());
    store.dispatch(readWhatIsOwed());
    void store.dispatch(readJarsAgain());
    rules?.onEnded?.(store, end);

    if (!rules || isTold) return true;
    const title = intl.formatMessage(rules.title);
    const text = intl.formatMessage(rules.texts?.[end] ?? messages[end]);
    toast.show(ToastFabric.notification(title, text, { eventType: looks[end], duration: DURATION }));
    return true;
  };

  useRefreshWhileSignedIn(() => {
    const payments = getCutOffPayments(store.getState());
    return Promise.all(payments.map((payment) => settleOnce(payment.id, () => settle(payment))));
  });
}
