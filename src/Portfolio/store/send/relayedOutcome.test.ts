/*
 * Tests how a relayed transfer is judged from its completed steps and the error that ended the
 * run. Once the transfer step is complete, a later error can't turn it into a failure; without
 * that step the kind of error decides between failed and unknown.
 */
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { getRelayedOutcome } from './relayedOutcome';

const step = (methodName: string, args: Record<string, string>) => ({
  position: 0,
  transaction_hash: '',
  transaction: { contract: 'token', actions: [{ methodName, args }] },
});
const registration = step('storage_deposit', { account_id: 'maya.near' });
/**
 * The same amount as the transfer but another receiver, so the amount alone can't tell them apart.
 */
const fee = step('ft_transfer', { receiver_id: 'relayer.near', amount: '5' });
const transfer = step('ft_transfer', { receiver_id: 'maya.near', amount: '5' });
const [failure, lost] = [new Error('Failed'), new UnknownOutcomeError()];

it.each([
  ['only the steps around the transfer were executed', [registration, fee], failure, 'failed'],
  ['the transfer got no answer', [registration], lost, 'unknown'],
  ['the fee failed after the transfer', [transfer], failure, 'arrived'],
  ['the fee got no answer after the transfer', [transfer], lost, 'arrived'],
  ['the final check belies an earlier report', [transfer, fee], undefined, 'unknown'],
])('when %s', (_, completed, error, expected) => {
  // True only for the lost answer.
  const progress = { completed, isUnknown: isUnknownOutcome(error) };
  const outcome = getRelayedOutcome({ receiverId: 'maya.near', amount: '5' }, error, progress);
  const told = outcome.hasArrived ? 'arrived' : isUnknownOutcome(outcome.error) ? 'unknown' : 'failed';
  expect(told).toBe(expected);
});
