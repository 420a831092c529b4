import { changeOnce } from 'src/shared/api/changeOnce';
import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import {
  getPaymentRecord,
  paymentNotesActions,
  type PaymentPurpose,
  type PaymentRecord,
} from './paymentNotesSlice';

/**
 * Keeps what is known of a payment that must not be made twice, through one attempt. It is stored before each step, so
 * that no failure, restart or log-out leads to a second payment, and touches nothing of a user who signs in next.
 */
export class PaymentNote {
  private readonly accountId: string | undefined;
  /** What was known before this attempt. */
  readonly before: PaymentRecord | undefined;

  constructor(
    private readonly store: WalletStore,
    private readonly purpose: PaymentPurpose,
  ) {
    this.accountId = getAccountId(store.getState());
    this.before = this.record;
  }

  get record(): PaymentRecord | undefined {
    return getPaymentRecord(this.purpose)(this.store.getState());
  }

  get isPayerSignedIn(): boolean {
    return getAccountId(this.store.getState()) === this.accountId;
  }

  /** Call it before anything is signed. With `details` the feature can go on after a restart. */
  begin(details?: unknown): void {
    this.save({ state: 'unknown', details });
  }

  /** Adds to what is known. */
  add(change: Partial<PaymentRecord>): void {
    this.save({ state: 'unknown', ...this.record, ...change });
  }

  /** Keeps how a relayed run has ended, by `judgeRun`. A payment that has surely not been made leaves no trace. */
  end(end: RunEnd): void {
    if (end === 'done') this.add({ state: 'paid' });
    else if (end === 'unknown') this.add({ state: 'unknown' });
    else this.save(this.before);
  }

  /** The purpose is reached. */
  settle(): void {
    this.save(undefined);
  }

  /** Pays by a transaction of the wallet's own, to which `send` hands on what it is given. Fails as `send` does. */
  payDirectly<Result>(
    send: (request: Required<Pick<TransactionRequest, 'onSigned'>>) => Promise<Result>,
    details?: unknown,
  ): Promise<Result> {
    return this.through(
      () => send({ onSigned: (hash, bytes) => this.add({ trace: { hash, bytes } }) }),
      details,
    );
  }

  /** The plain `changeOnce` for a change that the next start, or the next try, has to know of. */
  changeOnce<Sent, Found = never>(
    send: () => Promise<Sent>,
    find: () => Promise<Found | false | null | undefined>,
    details?: unknown,
  ): Promise<Sent | Found> {
    const session = { isCurrent: () => this.isPayerSignedIn };
    return this.through(() => changeOnce(session, send, find), details);
  }

  private async through<Result>(run: () => Promise<Result>, details: unknown): Promise<Result> {
    this.begin(details);
    try {
      const result = await run();
      this.end('done');
      return result;
    } catch (error) {
      this.end(isUnknownOutcome(error) ? 'unknown' : 'failed');
      throw error;
    }
  }

  private save(record: PaymentRecord | undefined): void {
    if (!this.accountId || !this.isPayerSignedIn) return;
    const { accountId, purpose } = this;
    this.store.dispatch(paymentNotesActions.noted({ accountId, purpose, record }));
    this.store.dispatch(saveNow());
  }
}
