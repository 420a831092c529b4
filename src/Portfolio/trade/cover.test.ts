/*
 * Checks the two pure steps of the cover's bookkeeping: `readCover`, which splits notes into
 * amounts, and `recount`, which adjusts them to a found balance. Both tables list their
 * expectations in the order lying, sent, late.
 */
import type { PaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { BN } from 'src/utils/decimal';
import { getExchangePurpose, getLatePurpose, readCover, recount, type Cover } from './cover';

const amounts = ({ lying, sent, late }: Cover) => [lying, sent, late].map(String);

// The late note is 1 in each row, to show that it is read apart from the other. An unknown payment
// of 9 with 4 lying gives 5 sent.
it.each<[string, PaymentRecord | undefined, string[]]>([
  ['nothing was paid', undefined, ['0', '0', '1']],
  ['all has arrived', { state: 'paid', amount: '9', details: { lying: '4', begunAt: 1 } }, ['9', '0', '1']],
  ['a payment is on its way', { state: 'unknown', amount: '9', details: { lying: '4' } }, ['4', '5', '1']],
  ['a log-out has left only the amount', { state: 'unknown', amount: '9' }, ['0', '9', '1']],
])('reads in the notes what was paid to the exchange: %s', (_, record, expected) => {
  const late: PaymentRecord = { state: 'unknown', amount: '1' };
  const notes = { [getLatePurpose('NEAR')]: late, ...(record && { [getExchangePurpose('NEAR')]: record }) };
  expect(amounts(readCover(notes, 'NEAR'))).toEqual(expected);
});

// Each row starts from 4 lying, 5 sent and 1 late. Finding 6 means 2 arrived, so 5 + 1 - 2 = 4 may
// still come.
it.each([
  ['all payments have arrived', '10', false, ['10', '0', '0']],
  ['some of it has', '6', false, ['6', '0', '4']],
  ['none has', '4', false, ['4', '0', '6']],
  ['none has, and some was spent elsewhere', '3', false, ['3', '0', '6']],
  ['the last one has failed', '4', true, ['4', '0', '1']],
  ['the last one seemed to have failed, and has arrived', '9', true, ['9', '0', '1']],
])('keeps in mind what may arrive yet: %s', (_, found, hasFailed, expected) => {
  const cover = { lying: new BN(4), sent: new BN(5), late: new BN(1) };
  expect(amounts(recount(cover, new BN(found), hasFailed))).toEqual(expected);
});
