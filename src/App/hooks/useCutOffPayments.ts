import { useRef } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import type { RootState } from '../store/rootReducer';
import { readWhatIsOwed } from 'src/ClaimAll/store/settleClaim';
import { finishRemoval } from 'src/Dashboard/store/security/removeSocialRecovery';
import { reloadMethods } from 'src/Dashboard/store/security/securityApi';
import { readJarsAgain } from 'src/Grow/store/readsAfterPayment';
import { multichainActions } from 'src/MultichainPortfolio/store/multichainSlice';
import { getPlayer } from 'src/Nft/store/heroRequests';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { NearError } from 'src/shared/chain/nearError';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import {
  getCutOffPayments,
  runningPaymentsActions,
  type RunningPayment,
} from 'src/shared/payments/runningPaymentsSlice';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { PaymentTrace } from 'src/shared/payments/paymentNotesSlice';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { mayHavePaid } from 'src/shared/relayer/mayHavePaid';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';

/** Of a Google or Apple key that was being added; its id is the method. */
const SOCIAL_RECOVERY = 'social_recovery';
/** Battle coins that were being turned into Roziv. */
const WITHDRAWAL = 'battle_wallet/withdrawal';

const messages = {
  newJar: { id: 'App.hooks.useCutOffPayments.newJar', defaultMessage: 'Your new jar' },
  refill: { id: 'App.hooks.useCutOffPayments.refill', defaultMessage: 'Your refill' },
  emptying: { id: 'App.hooks.useCutOffPayments.emptying', defaultMessage: 'Emptying your jar' },
  claim: { id: 'App.hooks.useCutOffPayments.claim', defaultMessage: 'Your claim' },
  removal: { id: 'App.hooks.useCutOffPayments.removal', defaultMessage: 'Removing a security method' },
  phrase: { id: 'App.hooks.useCutOffPayments.phrase', defaultMessage: 'Your new secret phrase' },
  request: { id: 'App.hooks.useCutOffPayments.request', defaultMessage: 'The request of a web app' },
  magicKey: { id: 'App.hooks.useCutOffPayments.magicKey', defaultMessage: 'Your new Magic Key' },
  activation: { id: 'App.hooks.useCutOffPayments.activation', defaultMessage: 'Activating your networks' },
  deactivation: {
    id: 'App.hooks.useCutOffPayments.deactivation',
    defaultMessage: 'Deactivating your networks',
  },
  transfer: { id: 'App.hooks.useCutOffPayments.transfer', defaultMessage: 'Your transfer' },
  payment: { id: 'App.hooks.useCutOffPayments.payment', defaultMessage: 'Your last payment' },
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
  keyAdded: {
    id: 'App.hooks.useCutOffPayments.keyAdded',
    defaultMessage: 'It was added, and opens this wallet.',
  },
  keyMissing: {
    id: 'App.hooks.useCutOffPayments.keyMissing',
    defaultMessage: 'It was not added, and doesn’t open this wallet. Add it again.',
  },
} satisfies Record<string, MessageDescriptor>;

/** What each kind is called. Of those without a name their own features tell. */
const titles: Partial<Record<string, MessageDescriptor | null>> = {
  jars_stake: messages.newJar,
  jars_withdraw_all_and_stake: messages.newJar,
  'chain/createJar': messages.newJar,
  jars_restake: messages.refill,
  jars_restake_all: messages.refill,
  'chain/restakeJar': messages.refill,
  jars_withdraw: messages.emptying,
  'chain/withdrawJar': messages.emptying,
  jars_claim_total: messages.claim,
  claim_all: messages.claim,
  tge_lockup_claim: messages.claim,
  remove_seed_phrase: messages.removal,
  remove_magic_key: messages.removal,
  'chain/removeKey': messages.removal,
  add_seed_phrase: messages.phrase,
  [SOCIAL_RECOVERY]: messages.magicKey,
  custom_transaction_sequence: messages.request,
  roziv_wallet_selector_linking_request: messages.request,
  'chain/signAndSendTransactions': messages.request,
  [WITHDRAWAL]: messages.payment,
  ai_question: null,
  nep141_transfer: messages.transfer,
  'multichain/evm/transfer_request': messages.transfer,
  'multichain/evm/erc20_transfer_request': messages.transfer,
  'multichain/chain_key_token_setup': messages.activation,
  'chain/deactivateNetworks': messages.deactivation,
  reward_purchase: null,
  reward_offer_opt_in_payment: null,
};

const ADDED_KEYS = ['add_seed_phrase', SOCIAL_RECOVERY];

const looks: Record<RunEnd, NotificationEventType> = {
  done: NotificationEventType.SUCCESS,
  failed: NotificationEventType.FAILURE,
  part: NotificationEventType.IN_DOUBT,
  unknown: NotificationEventType.IN_DOUBT,
};

/** Whoever misses it may pay twice, or throw a phrase away. */
const DURATION = 20_000;

function getText(kind: string, end: RunEnd): MessageDescriptor {
  if (!ADDED_KEYS.includes(kind) || end === 'unknown') return messages[end];
  return end === 'done' ? messages.keyAdded : messages.keyMissing;
}

/** Of what these transfers pay for, their own features tell. */
const TOLD_ELSEWHERE = ['draw/', 'exchange/'];

/** A vote, a lesson's fee and the like, paid by a transfer of the wallet's own: there is a note of it. */
const isNotedTransfer = ({ paymentNotes: { notes } }: RootState, { kind, trace }: RunningPayment): boolean =>
  kind === 'chain/sendToken' &&
  Object.entries(notes).some(
    ([purpose, { trace: noted }]) =>
      isSameTransaction(noted, trace) && !TOLD_ELSEWHERE.some((start) => purpose.startsWith(start)),
  );

/** One of the two traces may have the bytes beside the hash. */
const isSameTransaction = (a?: PaymentTrace, b?: PaymentTrace): boolean =>
  a !== undefined && b !== undefined && 'hash' in a && 'hash' in b && a.hash === b.hash;

async function findEnd(store: WalletStore, payment: RunningPayment): Promise<TracedEnd> {
  const { id, kind, trace, steps, purposes = [] } = payment;
  if (kind === SOCIAL_RECOVERY) return findMagicKey(store, id);
  if (kind === WITHDRAWAL) return findWithdrawal(store, payment);
  const { clearSequence, findTracedEnd } = await import('src/shared/payments/findTracedEnd');
  const found = await findTracedEnd(store, trace, {
    isPurpose: ({ position }) => purposes.includes(position),
    count: purposes.length,
  });
  const isOver = found.end !== 'unknown';
  if (isOver && trace && 'sequenceId' in trace)
    await clearSequence(store, trace.sequenceId).catch(() => undefined);
  // As while the app runs: nobody here knows what the web app's contract has kept.
  if (titles[kind] === messages.request && (await isLateFailure(store, found))) return { end: 'unknown' };
  if (kind === 'chain/removeKey' && found.end === 'done') return finishMagicKey(store);
  return steps && isOver ? { end: addSteps(steps, found.end) } : found;
}

/** A contract had done its part before another one failed. */
async function isLateFailure(store: WalletStore, { end, error, failedHash }: TracedEnd): Promise<boolean> {
  if (end !== 'failed') return false;
  if (failedHash !== undefined) return mayHavePaid(store, failedHash);
  return (error as Partial<NearError> | undefined)?.isLate === true;
}

/** Each transaction is sent only when the one before has succeeded. */
function addSteps({ done, count }: NonNullable<RunningPayment['steps']>, end: RunEnd): RunEnd {
  const paid = end === 'done' ? done + 1 : done;
  if (paid === count) return 'done';
  return paid > 0 ? 'part' : 'failed';
}

/** The server lists it once all is done. */
async function findMagicKey({ dispatch }: WalletStore, method: string): Promise<TracedEnd> {
  const methods = await dispatch(reloadMethods())
    .unwrap()
    .catch(() => undefined);
  if (!methods) return { end: 'unknown', isUnread: true };
  return { end: methods.some(({ type }) => type === method) ? 'done' : 'failed' };
}

/** Its key is gone, and the server's record has to follow. Where that fails, the user finds it and can try again. */
const finishMagicKey = (store: WalletStore): Promise<TracedEnd> =>
  finishRemoval(store).then(
    () => ({ end: 'done' }),
    () => ({ end: 'unknown' }),
  );

/** The game takes the coins with the order, which may still be on its way. */
async function findWithdrawal({ dispatch }: WalletStore, { coinsLeft }: RunningPayment): Promise<TracedEnd> {
  const player = await dispatch(getPlayer())
    .unwrap()
    .catch(() => undefined);
  return { end: player?.battle_coins === coinsLeft ? 'done' : 'unknown', isUnread: !player };
}

/**
 * Tells once how payments and changes of keys have ended that the end of the app has cut off, and clears away what the
 * relayer still holds of them.
 */
export function useCutOffPayments(): void {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const inHand = useRef(new Set<string>());

  const settle = async (payment: RunningPayment) => {
    const { id, kind, purposes } = payment;
    if (inHand.current.has(id)) return;
    inHand.current.add(id);
    // Before the server's answers remove the note.
    const isNamed = purposes !== undefined || isNotedTransfer(store.getState(), payment);
    // The first portfolio opens the result of its transfers.
    const hasResult = kind === 'nep141_transfer' && store.getState().send.untold !== undefined;
    const session = watchSession(store);
    const { end, isUnread } = await findEnd(store, payment);
    if (!session.isCurrent()) return;
    if (isUnread) {
      // Without a network nothing is told: the next return to the app, or start, asks again.
      inHand.current.delete(id);
      return;
    }
    store.dispatch(runningPaymentsActions.ended(id));
    store.dispatch(saveNow());
    store.dispatch(readBalancesAgain());
    store.dispatch(readWhatIsOwed());
    void store.dispatch(readJarsAgain());
    if (kind === 'multichain/chain_key_token_setup' && end === 'failed')
      store.dispatch(multichainActions.setChainKeyTokenState('default'));

    const title = titles[kind] === undefined && isNamed ? messages.payment : titles[kind];
    if (!title || hasResult) return;
    const words = [intl.formatMessage(title), intl.formatMessage(getText(kind, end))] as const;
    toast.show(ToastFabric.notification(...words, { eventType: looks[end], duration: DURATION }));
  };

  useRefreshWhileSignedIn(() => Promise.all(getCutOffPayments(store.getState()).map(settle)));
}
