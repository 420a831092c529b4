/*
 * Runs the wheel slice through a real store, dispatching the actions of its requests by hand so
 * that their order can be chosen. The first test covers reads that race with a spin or fail after
 * it; the second feeds spins and feature flags into the store and checks the model derived from
 * them.
 */
import { createWalletStore } from 'src/testing/createWalletStore';
import { getWheelModel } from '../hooks/useSpinTheWheel';
import type { Wheel } from './records';
import { getWheel, spinWheel } from './wheelRequests';
import { wheelActions } from './wheelSlice';

const unspun: Wheel = { state: 'spinnable', number_of_spins: 0, memo: '' };
/**
 * Prize id 2 is worth 500 in the sections set up below, so this counts as a real win, while id 1
 * is worth 0 there.
 */
const won: Wheel = { ...unspun, state: 'pending', number_of_spins: 1, reward: { config_id: 2 } };
const answer = (data: Wheel) => ({ data, meta: {} });

it.each([
  ['answer', getWheel.fulfilled(answer(unspun), 'early')],
  ['failure', getWheel.rejected(new Error('Offline'), 'early')],
])(
  'keeps a prize against the %s of a read that the spin overtook, and against a later failure only while its sheet is open',
  (_, late) => {
    // The read starts before the spin ends, so either of its outcomes is out of date: the answer
    // would bring back the unspun wheel and the failure would delete the prize.
    const { dispatch, getState } = createWalletStore({});
    dispatch(getWheel.pending('early'));
    dispatch(spinWheel.fulfilled(answer(won), 'spin'));
    dispatch(late);
    expect(getState().wheel.wheel).toEqual(won);

    const failLater = () => {
      dispatch(getWheel.pending('later'));
      dispatch(getWheel.rejected(new Error('Offline'), 'later'));
      return getState().wheel.wheel;
    };
    // These reads start after the spin and are not overtaken, so only the open sheet keeps the
    // wheel from being deleted.
    dispatch(wheelActions.setShown(true));
    expect(failLater()).toEqual(won);
    dispatch(wheelActions.setShown(false));
    expect(failLater()).toBeUndefined();
  },
);

it.each<[string, number, Partial<Wheel>, object]>([
  ['spins left', 3, won, { canMakeASpin: true, spinsAvailable: true, hasClaimedReward: false }],
  ['no spins left', 3, { number_of_spins: 3 }, { canMakeASpin: false, spinsAvailable: false }],
  ['no limit', 0, { number_of_spins: 9 }, { canMakeASpin: true, isLimitedSpins: false }],
  ['a claimed prize', 3, { ...won, state: 'claiming' }, { canMakeASpin: false, hasClaimedReward: true }],
  ['a claimed blank', 3, { state: 'completed', reward: { config_id: 1 } }, { hasClaimedReward: false }],
])('reads a wheel with %s', (_, maxSpins, wheel, expected) => {
  // Gives id 1 the value 0 and id 2 the value 500, which makes the first section the blank.
  const sections = [0, 500].map((value, index) => ({ id: index + 1, value, reward_type: 'steps' }));
  const features = { feature_spin_the_wheel_max_spins: maxSpins, feature_spin_the_wheel_values: sections };
  const { dispatch, getState } = createWalletStore({ features });
  dispatch(spinWheel.fulfilled(answer({ ...unspun, ...wheel }), 'spin'));
  expect(getWheelModel(getState())).toMatchObject(expected);
});
