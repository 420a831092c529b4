/*
 * Checks a transfer order and answers with memos for the transfer and its fee; no balance moves
 * here.
 */
import { randomUUID } from 'node:crypto';
import type { TransferMemos, TransferOrder } from '../../../src/Portfolio/store/send/directTransfer';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';

export const transfers = [
  forUser('POST transfers.json', ({ user, body }): TransferMemos => {
    const order = fields<TransferOrder>(body, 'receiver_account_id', 'amount', 'storage_deposit');
    // Only whole amounts above zero pass: 0, 007 and 1.5 are refused.
    if (!/^[1-9]\d*$/.test(order.amount)) throw new Refusal(422, 'invalid_amount');
    if (['', user.account_id].includes(order.receiver_account_id)) throw new Refusal(422, 'invalid_receiver');
    // Both memos carry the same id, which ties the fee to its transfer.
    const id = randomUUID();
    return { memo: `kv:t:${id}`, fee_memo: `kv:t:fee:${id}` };
  }),
];
