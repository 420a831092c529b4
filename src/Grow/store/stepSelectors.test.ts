import type { RootState } from 'src/App/store/rootReducer';
import type { StepsItem } from '../model/records';
import { getTomorrowRewardRateSelector, getVerifiedStepsByDate } from './stepSelectors';

it.each([
  [{ steps: 7500 }, 7500],
  [{ total_steps: 7500 }, 7500],
  [{ steps: null, total_steps: 7500 }, 7500],
  [{ steps: null }, 0],
])('a day with %j has %i steps, and sets the rate by them', (count, steps) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 31, 12) });
  const weekly: StepsItem[] = [{ date: '2024-03-31', ...count }];
  const state = { jars: { stepsHistory: { weekly } } } as unknown as RootState;
  expect(getVerifiedStepsByDate('2024-03-31')(state)).toBe(steps);
  expect(getTomorrowRewardRateSelector(state)).toBe(steps / 1000);
});
