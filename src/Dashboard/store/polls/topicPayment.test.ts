/*
 * Checks that readMoney splits "JPY;80" into currency and numeric amount.
 */
import { readMoney } from './topicPayment';

it('reads back the amount of money that was sent', () => {
  expect(readMoney('JPY;80')).toEqual({ amount: 80, currency: 'JPY' });
});
