/*
 * Builds a token contract around one map of balances, in which having an entry is what counts as
 * being registered. Both kinds of transfer share the same checks, shift the balance and log an
 * event, which transfers.ts reads back from the receipts. The kind that also calls the receiver
 * goes on in a callback, which settles how much returns to the sender.
 */
import { amountFrom, ensure, type CallContext, type Contract } from '../contract';
import { sum } from '../sum';

export interface TokenMetadata {
  symbol: string;
  name: string;
  decimals: number;
}

export interface TokenState {
  /** Only registered accounts have an entry, if only 0. */
  balances: Map<string, bigint>;
}

interface Transfer {
  receiver_id: string;
  amount: string;
  memo?: string | null;
}

/** What the contract logs, after the mark, whenever tokens change hands. */
export interface TransferEvent {
  old_owner_id: string;
  new_owner_id: string;
  amount: string;
  memo?: string;
}
export const EVENT_MARK = 'EVENT_JSON:';

/** What an account pays once to be registered, in yoctoNEAR. */
const REGISTRATION_PRICE = 125n * 10n ** 19n;

/**
 * Every check comes before the first write, so a refused move leaves both balances as they were.
 * What one side loses the other gains, which keeps the total supply unchanged.
 */
function move({ balances }: TokenState, from: string, to: string, amount: bigint): void {
  const [sent, received] = [balances.get(from), balances.get(to)];
  // Both balances were read above, so for a single account the second write would win: one that
  // holds 10 and sends itself 3 would end up with 13.
  ensure(from !== to, 'Sender and receiver should be different');
  ensure(amount > 0n, 'The amount should be a positive number');
  ensure(sent !== undefined, `The account ${from} is not registered`);
  ensure(received !== undefined, `The account ${to} is not registered`);
  ensure(sent >= amount, "The account doesn't have enough balance");
  balances.set(from, sent - amount);
  balances.set(to, received + amount);
}

function announce({ log }: CallContext, moved: TransferEvent): void {
  const event = { standard: 'nep141', version: '1.0.0', event: 'ft_transfer', data: [moved] };
  // JSON.stringify leaves out a memo that is undefined, so events without one have no such field.
  log(EVENT_MARK + JSON.stringify(event));
}

function transfer(state: TokenState, { receiver_id, amount, memo }: Transfer, context: CallContext): void {
  // The claim and lockup contracts attach 1n to their payouts to meet this condition.
  ensure(context.deposit === 1n, 'Requires attached deposit of exactly 1 yoctoNEAR');
  move(state, context.predecessorId, receiver_id, amountFrom(amount));
  announce(context, {
    old_owner_id: context.predecessorId,
    new_owner_id: receiver_id,
    amount,
    memo: memo ?? undefined,
  });
}

const storageOf = ({ balances }: TokenState, accountId: string) =>
  balances.has(accountId) ? { total: String(REGISTRATION_PRICE), available: '0' } : null;

/** A token contract after the NEP-141 and NEP-145 standards. */
export const fungibleToken = (accountId: string, metadata: TokenMetadata) =>
  ({
    accountId,
    metadata,
    initialState: (): TokenState => ({ balances: new Map() }),

    views: {
      // Gives "0" for an unregistered account as well; `storage_balance_of` tells the two apart by
      // answering null.
      ft_balance_of: ({ balances }: TokenState, { account_id }: { account_id: string }) =>
        String(balances.get(account_id) ?? 0n),
      ft_metadata: () => ({
        spec: 'ft-1.0.0',
        icon: null,
        reference: null,
        reference_hash: null,
        ...metadata,
      }),
      ft_total_supply: ({ balances }: TokenState) => String(sum(balances.values())),
      storage_balance_of: (state: TokenState, { account_id }: { account_id: string }) =>
        storageOf(state, account_id),
      storage_balance_bounds: () => ({ min: String(REGISTRATION_PRICE), max: String(REGISTRATION_PRICE) }),
    },

    changes: {
      ft_transfer: transfer,

      // The tokens move before the receiver is called, so they already stand in its balance when
      // `ft_on_transfer` runs. The callback gets the same sender, receiver and amount, as it needs
      // them to undo the unused part.
      ft_transfer_call(state: TokenState, args: Transfer & { msg: string }, context: CallContext) {
        transfer(state, args, context);
        const { receiver_id, amount, msg } = args;
        const sender_id = context.predecessorId;
        return context
          .call(receiver_id, 'ft_on_transfer', { sender_id, amount, msg })
          .callback('ft_resolve_transfer', { sender_id, receiver_id, amount });
      },

      /** The receiver has said how much of a transfer it doesn't want; all of it when it failed. */
      ft_resolve_transfer(
        state: TokenState,
        args: { sender_id: string; receiver_id: string; amount: string },
        context: CallContext,
      ) {
        const { accountId, predecessorId, result } = context;
        // Without this check any account could name two others and shift tokens between them, as
        // no deposit or balance owner is checked here.
        ensure(predecessorId === accountId, 'Method ft_resolve_transfer is private');
        const amount = amountFrom(args.amount);
        const unused = result?.ok ? amountFrom(result.value) : amount;
        const left = state.balances.get(args.receiver_id) ?? 0n;
        // The smallest of the three caps the refund at what was sent and at what the receiver
        // still holds. Of 100 sent with 30 unwanted but only 20 left, 20 go back and the result is
        // "80".
        const returned = [amount, unused, left].reduce((least, one) => (one < least ? one : least));
        if (returned > 0n) {
          const { receiver_id: old_owner_id, sender_id: new_owner_id } = args;
          move(state, old_owner_id, new_owner_id, returned);
          announce(context, { old_owner_id, new_owner_id, amount: String(returned), memo: 'refund' });
        }
        return String(amount - returned);
      },

      storage_deposit(state: TokenState, args: { account_id?: string | null }, context: CallContext) {
        const account = args.account_id ?? context.predecessorId;
        // A second deposit must not reach the branch below, which would set an existing balance to
        // 0.
        if (state.balances.has(account)) {
          context.log('The account is already registered, refunding the deposit');
          context.pay(context.predecessorId, context.deposit);
        } else {
          ensure(
            context.deposit >= REGISTRATION_PRICE,
            'The attached deposit is less than the minimum storage balance',
          );
          state.balances.set(account, 0n);
          // Only the price is kept: whatever was attached beyond it goes back to the caller, even
          // when the caller registers another account.
          context.pay(context.predecessorId, context.deposit - REGISTRATION_PRICE);
        }
        return storageOf(state, account);
      },
    },
  }) satisfies Contract<TokenState> & { metadata: TokenMetadata };
