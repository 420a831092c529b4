/*
 * Pins how chain and HTTP failures are classified, that chain failures keep their type once
 * serialised, and which server code wins when several come.
 */
import { getErrorCode, getNearErrorType, serializeNearError } from './nearErrorHelpers';

const panic = (text: string) => ({ kind: { ExecutionError: text } });

// Contract texts match exactly: the same sentence with a typographic apostrophe gives undefined.
// Status 504 outweighs the `request` beside it.
it.each([
  [{ response: { status: 504 }, request: {} }, 'timeout'],
  [{ response: { status: 500 }, request: {} }, 'network_congestion'],
  [{ message: 'Network request failed' }, 'network_congestion'],
  [{ type: 'LackBalanceForState' }, 'not_enough_near'],
  [panic("Smart contract panicked: The account doesn't have enough balance"), 'lack_of_balance'],
  [panic('Smart contract panicked: The account doesn’t have enough balance'), undefined],
  [panic('Smart contract panicked: Sender and receiver should be different'), 'self_send'],
  [undefined, undefined],
])('classifies %j', (error, type) => {
  expect(getNearErrorType(error)).toBe(type);
  // A chain failure that has passed through the store is still known.
  if (error && ('type' in error || 'kind' in error))
    expect(getNearErrorType(serializeNearError(error))).toBe(type);
});

// The code for a full system is found in any position; otherwise the first entry's code is taken.
it('says first that the whole system is full', () => {
  expect(getErrorCode({ errors: [{ code: 'a' }, { code: 'system_amount_exceeded' }] })).toBe(
    'system_amount_exceeded',
  );
  expect(getErrorCode({ errors: [{ code: 'a' }, { code: 'b' }] })).toBe('a');
  expect(getErrorCode('no answer')).toBeUndefined();
});
