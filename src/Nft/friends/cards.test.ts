/*
 * Checks what a battle has brought the player, and which card it gets in the log. The battles
 * start from a completed one with the id `one` and a stake of 100, and each case changes only what
 * it is about. Since `seen` holds just that id, a case makes its results unseen by taking another.
 */
import type { Challenge } from '../store/records';
import { CardType, getCardTypeForChallenge, getProfitForChallenge } from './cards';

const create = (changes: Partial<Challenge>) =>
  ({ id: 'one', state: 'completed', stake: 100, ...changes }) as Challenge;
const seen = new Set(['one']);

// A winner gets both stakes less the fee: 200 less 10 percent is 180. For a stake of 5, the fee of
// 5 percent on 10 comes to a whole coin, which leaves 9.
test.each<[Partial<Challenge>, number | undefined]>([
  [{ winner_id: 'me', payout: { id: 'p', applied_fee_percent: 10 } }, 180],
  [{ winner_id: 'me', stake: 5, payout: { id: 'p', applied_fee_percent: 5 } }, 9],
  [{ winner_id: 'me' }, 200],
  [{ winner_id: 'other' }, -100],
  [{ winner_id: null }, 100],
  [{ id: 'unseen', winner_id: 'me' }, undefined],
  [{ id: 'unseen', state: 'expired' }, 100],
  [{ id: 'unseen', state: 'cancelled', stake: undefined }, 0],
  [{ state: 'accepted' }, undefined],
])('a battle that is %j has brought %s', (changes, profit) => {
  expect(getProfitForChallenge(create(changes), seen, 'me')).toBe(profit);
});

test('results wait to be seen, and every state that is no end is pending', () => {
  const getType = (state: Challenge['state'], id = 'one') =>
    getCardTypeForChallenge(create({ state, id }), seen);
  expect([getType('completed'), getType('completed', 'unseen')]).toEqual([
    CardType.COMPLETED,
    CardType.SEE_RESULTS,
  ]);
  // Equal results fall together in a set, so a single state with another card would add a second
  // member and fail the comparison.
  expect(
    new Set(
      (['initiated', 'awaiting_stake', 'submitted', 'discarded', 'accepted'] as const).map((state) =>
        getType(state),
      ),
    ),
  ).toEqual(new Set([CardType.PENDING]));
});
