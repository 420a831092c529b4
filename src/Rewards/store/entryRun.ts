import { changeOnce } from 'src/shared/api/changeOnce';
import { readAfterChange } from 'src/shared/api/fresh';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { getAccount as getChainAccount } from 'src/shared/chain/account';
import { sendToken } from 'src/shared/chain/sendToken';
import { isGivenUp } from 'src/shared/payments/doubt';
import { findTracedEnd } from 'src/shared/payments/findTracedEnd';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentTrace } from 'src/shared/payments/paymentNotesSlice';
import { bearsMemo, getDeserialization } from 'src/shared/relayer/deserialization';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import { FeeChangedError } from 'src/shared/relayer/RunError';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import type { RunProgress, TransactionOutcome } from 'src/shared/relayer/runQuote';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { getAccount } from 'src/shared/store/account';
import type { WalletStore } from 'src/shared/store/hooks';
import type { Units } from 'src/utils/decimal';
import { isEqual } from 'src/utils/isEqual';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { feeLess } from 'src/utils/transferAmount';
import { getDrawTime, isRewardExpired } from './drawTime';
import { getEntryFeePurpose, rewardsApi } from './rewardsApi';
import { getKnownRewardOffer } from './rewardsSelectors';
import { getEntryStage, rewardsActions, type EntryStage } from './rewardsSlice';
import type { RewardOffer } from './types';

export interface Entrant {
  offer: RewardOffer;
  email: string;
  phoneNumber?: string;
}

export type EntryOutcome =
  | { type: 'entered' }
  /** The draw was over before this run paid anything. An earlier one may have. */
  | { type: 'ended'; isFeeInDoubt: boolean }
  /** There is no entry, and nobody knows whether the fee has arrived. */
  | { type: 'unknown' }
  | { type: 'failed'; error: unknown }
  /** The relayer has moved nothing. */
  | { type: 'unpaid' }
  /** Another run for this draw is under way. */
  | { type: 'busy' };

/** Long enough for the waiting step to be read. */
const SHORTEST_WAIT = 1000;

const { optInReward, getRewardOffer } = rewardsApi.endpoints;

/** Finds the transaction that pays an offer's entry fee. */
export const paysEntryFee = ({ required_opt_in_payment }: RewardOffer) =>
  bearsMemo(required_opt_in_payment?.memo);

/** What became of a fee that was sent. It only reads. Without a trace the relayer may still hold it. */
export const findFeeEnd = (
  store: WalletStore,
  offer: RewardOffer,
  trace: PaymentTrace | undefined,
  onTraced?: (sequenceId: string) => void,
) =>
  findTracedEnd(store, trace, {
    onTraced,
    isPurpose: (entry) =>
      paysEntryFee(offer)(getDeserialization(store.getState()).deserializeTransaction(entry)),
  });

/**
 * One attempt to enter a draw, from the swipe to its end. It belongs to the app, not to the sheet.
 */
export class EntryRun {
  private readonly fee: PaymentNote;

  constructor(
    private readonly store: WalletStore,
    private readonly entrant: Entrant,
  ) {
    this.fee = new PaymentNote(store, getEntryFeePurpose(entrant.offer.id));
  }

  /** Asks for the entry without a payment: the draw is free, or its fee may have been paid. */
  enter = () => this.exclusively('entering', () => this.finish(() => this.register(SHORTEST_WAIT)));

  /** Pays the fee by a transfer of the wallet's own, and enters. */
  payAndEnter = () =>
    this.exclusively('entering', () =>
      this.finish(
        async () => (await this.findReasonNotToPay()) ?? (await this.transferFee()) ?? this.register(0),
      ),
    );

  /** Runs before the relayer signs. If it gives an outcome, the run is over, and nothing may be paid. */
  startRelaying = () =>
    this.exclusively('relaying', async () => {
      const outcome = await this.findReasonNotToPay();
      if (outcome) this.setStage(undefined);
      else this.fee.begin(this.details);
      return outcome;
    });

  noteSequence(sequenceId: string): void {
    this.fee.add({ trace: { sequenceId } });
  }

  noteRelayed({ transaction }: TransactionOutcome): void {
    if (paysEntryFee(this.entrant.offer)(transaction)) this.fee.end('done');
  }

  /** Runs after the relayer has ended; with its progress if it did not complete. */
  async endRelaying(progress?: RunProgress): Promise<EntryOutcome> {
    const end = progress ? judgeRun(progress, paysEntryFee(this.entrant.offer)) : 'done';
    this.fee.end(end);
    if (end === 'failed' || end === 'part') {
      this.setStage(undefined);
      return { type: 'unpaid' };
    }
    this.setStage('entering');
    return this.finish(() => this.register(SHORTEST_WAIT));
  }

  private async exclusively<Outcome>(
    stage: EntryStage,
    run: () => Promise<Outcome>,
  ): Promise<Outcome | EntryOutcome> {
    if (getEntryStage(this.id)(this.store.getState())) return { type: 'busy' };
    this.setStage(stage);
    return run();
  }

  /** Runs the rest, also when the user switches to another app. */
  private async finish(rest: () => Promise<EntryOutcome>): Promise<EntryOutcome> {
    const outcome = await BackgroundTasks.run(rest).catch((error: unknown) => ({
      type: 'failed' as const,
      error,
    }));
    this.setStage(undefined);
    return outcome;
  }

  private async findReasonNotToPay(): Promise<EntryOutcome | undefined> {
    if (this.offer.reward) return { type: 'entered' };
    if (this.note) {
      // An earlier payment may have arrived by now. Only a refusal says that it hasn't.
      const { outcome, isRefused } = await this.requestEntry(0);
      if (!isRefused || this.fee.before?.state === 'paid') return outcome;
      const doubtful = await this.findDoubt(outcome);
      if (doubtful) return doubtful;
    } else {
      // Another tab or device may have entered since the offer was read. No answer is not "no".
      const { isEntered, error } = await this.readEntry();
      if (isEntered !== false) return isEntered ? { type: 'entered' } : { type: 'failed', error };
    }
    const { hasEnded, error } = await this.readEnd();
    if (hasEnded === undefined) return { type: 'failed', error };
    if (hasEnded) return { type: 'ended', isFeeInDoubt: this.note !== undefined };
    // The fee that the user has seen would buy no entry.
    return isEqual(this.offer.required_opt_in_payment, this.entrant.offer.required_opt_in_payment)
      ? undefined
      : { type: 'failed', error: new FeeChangedError() };
  }

  /** Gives an outcome only when the fee has surely not been paid. */
  private async transferFee(): Promise<EntryOutcome | undefined> {
    const { dispatch, getState } = this.store;
    const { amount = '0' as Units, memo } = this.entrant.offer.required_opt_in_payment ?? {};
    const receiverId = getAccount(getState())?.rewards_account_address;
    if (!receiverId || !this.fee.isPayerSignedIn) throw new Error('Grow account address is empty');

    const transfer = {
      isWalletRegistered: true,
      amount: feeLess(amount),
      transaction: { receiverId, memo },
    };
    try {
      await this.fee.payDirectly(
        ({ onSigned }) => dispatch(sendToken({ ...transfer, onSigned })).unwrap(),
        this.details,
      );
    } catch (error) {
      if (!isUnknownOutcome(error)) return { type: 'failed', error };
    }
    return undefined;
  }

  private async register(minTime: number): Promise<EntryOutcome> {
    const { outcome, isRefused } = await this.requestEntry(minTime);
    if (outcome.type === 'entered' || !this.note || this.note === 'paid') return outcome;
    if (!isRefused) return { type: 'unknown' };
    const doubtful = await this.findDoubt(outcome);
    if (doubtful) return doubtful;
    // A draw that is over refuses a paid entry too.
    if ((await this.readEnd()).hasEnded === false) this.fee.add({ state: 'unconfirmed' });
    return { type: 'unknown' };
  }

  /** A refused entry may lack something else than its fee. Gives nothing once the fee has surely not arrived. */
  private async findDoubt(refusal: EntryOutcome): Promise<EntryOutcome | undefined> {
    if (!(await this.mayFeeHaveArrived())) return undefined;
    return this.note === 'paid' ? refusal : { type: 'unknown' };
  }

  /** Without an answer nobody can deny the fee. */
  private async mayFeeHaveArrived(): Promise<boolean> {
    const { trace, details, doubtedSince } = this.fee.record ?? {};
    // With details and no trace, the app may have ended before the relayer's first answer.
    if (trace || details) {
      const { end, isUnread, isForgotten } = await findFeeEnd(this.store, this.offer, trace, (sequenceId) =>
        this.noteSequence(sequenceId),
      );
      if (end === 'done') this.fee.end(end);
      // What was cancelled meanwhile is noted as paid if it was, and then forgotten.
      if (end === 'done' || isUnread || this.note === 'paid') return true;
      if (!isForgotten) {
        // The relayer may have said by mistake that it knows nothing: the next time a new doubt begins.
        if (doubtedSince !== undefined) this.fee.add({ doubtedSince: undefined });
        return false;
      }
    }
    // Nothing leads to it: the user has logged out since, or cancelled what the relayer held.
    const isOver = isGivenUp(this.fee, 'awaited');
    this.fee.add({ state: isOver ? 'unconfirmed' : 'unknown' });
    return !isOver;
  }

  private async requestEntry(
    minRequestExecutionTime: number,
  ): Promise<{ outcome: EntryOutcome; isRefused?: boolean }> {
    if (!this.fee.isPayerSignedIn) return { outcome: { type: 'unknown' } };
    const { email, phoneNumber } = this.entrant;
    const request = optInReward.initiate({ id: this.id, email, phoneNumber, minRequestExecutionTime });
    try {
      await changeOnce(
        { isCurrent: () => this.fee.isPayerSignedIn },
        () => withDeadline(this.store.dispatch(request)).unwrap(),
        async () => {
          const { isEntered, error } = await this.readEntry();
          if (isEntered === undefined) throw error;
          return isEntered;
        },
      );
      return { outcome: { type: 'entered' } };
    } catch (error) {
      return { outcome: { type: 'failed', error }, isRefused: isFinalRefusal(error) };
    }
  }

  private async readEntry(): Promise<{ isEntered?: boolean; error?: unknown }> {
    const read = readAfterChange(getRewardOffer, { id: this.id, minRequestExecutionTime: 0 });
    const { data, error } = await withDeadline(this.store.dispatch(read));
    // A failed read still carries the last answer.
    return data && (data.reward || !error) ? { isEntered: Boolean(data.reward) } : { error };
  }

  /** The phone's clock may be behind, so the chain is asked for the time. */
  async readEnd(): Promise<{ hasEnded?: boolean; error?: unknown }> {
    const end = getDrawTime(this.offer);
    if (end === undefined || isRewardExpired(this.offer)) return { hasEnded: end !== undefined };
    try {
      const chain = await getChainAccount(this.store.getState());
      return { hasEnded: (await chain.getChainTime()) > end };
    } catch (error) {
      return { error };
    }
  }

  private setStage(stage: EntryStage | undefined): void {
    if (this.fee.isPayerSignedIn) this.store.dispatch(rewardsActions.setEntryStage({ id: this.id, stage }));
  }

  private get id() {
    return this.entrant.offer.id;
  }

  private get offer() {
    return getKnownRewardOffer(this.id)(this.store.getState()) ?? this.entrant.offer;
  }

  private get note() {
    return this.fee.record?.state;
  }

  private get details() {
    const { offer, email, phoneNumber } = this.entrant;
    return { email, phoneNumber, memo: offer.required_opt_in_payment?.memo };
  }
}
