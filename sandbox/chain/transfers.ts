import type { World } from '../world/World';
import { tokens } from './contracts';
import { EVENT_MARK, type TransferEvent } from './contracts/fungibleToken';
import type { ReceiptOutcome } from './Execution';

/** Tokens that really changed hands. */
export interface Transfer {
  symbol: string;
  senderId: string;
  receiverId: string;
  /** In base units. */
  amount: bigint;
  memo?: string;
  transactionHash: string;
  /** Milliseconds since the epoch. */
  time: number;
}

function movedBy({ predecessorId, receiverId, actions, logs, status }: ReceiptOutcome) {
  if ('Failure' in status) return [];
  const near = actions.flatMap(({ transfer }) =>
    transfer ? { symbol: 'NEAR', senderId: predecessorId, receiverId, amount: transfer.deposit } : [],
  );
  const token = tokens.find(({ accountId }) => accountId === receiverId);
  if (!token) return near;
  const events = logs
    .filter((log) => log.startsWith(EVENT_MARK))
    .flatMap((log) => (JSON.parse(log.slice(EVENT_MARK.length)) as { data: TransferEvent[] }).data);
  return [
    ...near,
    ...events.map(({ old_owner_id, new_owner_id, amount, memo }) => ({
      symbol: token.metadata.symbol,
      senderId: old_owner_id,
      receiverId: new_owner_id,
      amount: BigInt(amount),
      memo,
    })),
  ];
}

/** Every transfer on the chain, oldest first. What a receiver gave back is one too, with the memo "refund". */
export const allTransfers = ({ chain }: World): Transfer[] =>
  chain.history.flatMap(({ hash, block, receipts }) =>
    receipts.flatMap(movedBy).map((moved) => ({ ...moved, transactionHash: hash, time: block.time })),
  );

/** What has arrived at an account: this is how a server sees a payment with its memo. */
export const transfersTo = (world: World, accountId: string): Transfer[] =>
  allTransfers(world).filter(({ receiverId }) => receiverId === accountId);
