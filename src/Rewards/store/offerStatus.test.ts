import { ProgressBarIconType, ProgressBarType } from 'src/shared/ui/ProgressBar/types';
import { createDraw } from 'src/testing/createDraw';
import { BN } from 'src/utils/decimal';
import { progressBarProps } from '../components/shared/progressBarProps';
import { getDrawTime, timeToPrizedraw } from './drawTime';
import { statusOfReward } from './offerStatus';

const HOUR = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-10T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

describe('the status of a prize draw', () => {
  const over = { drawIn: -1, isEntered: true };

  it.each([
    ['coming_soon', { ...over, state: 'coming_soon' as const }, {}],
    ['in_progress', { drawIn: HOUR }, { staked: '499.999999999999999999' }],
    ['available', { drawIn: HOUR }, { staked: '500' }],
    ['available', { required_roziv: '0' }, {}],
    ['available', { drawIn: 0 }, { staked: '500' }],
    ['expired', { drawIn: -1 }, { staked: '500' }],
    ['opted_in', { drawIn: HOUR, isEntered: true }, {}],
    ['opted_in_expired', over, {}],
    ['opted_in_expired', { ...over, result: 'won' }, { showsResults: false }],
    ['can_check_winners', { ...over, result: 'lost' }, { opened: [2] }],
    ['loser', { ...over, result: 'lost' }, { opened: [1] }],
    ['winner', { ...over, result: 'won' }, { opened: ['1'] }],
  ])(
    'is %s for %j and %j',
    (status, draw, user: { staked?: string; opened?: (string | number)[]; showsResults?: boolean }) => {
      const { staked = '0', opened = [], showsResults = true } = user;
      expect(statusOfReward(createDraw(draw), new BN(staked), opened, showsResults)).toBe(status);
    },
  );

  it('goes by the instant when the clocks are put back between the draw and now', () => {
    const drawnAt = Date.now();
    const offer = createDraw({ drawIn: 0 });
    const zone = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
      return this.getTime() > drawnAt ? -60 : -120;
    });
    jest.advanceTimersByTime(HOUR / 2);
    expect(statusOfReward(offer, new BN(500), [], true)).toBe('expired');
    zone.mockRestore();
  });
});

it('reads a draw date without a zone as UTC, and an unreadable one as none', () => {
  expect(['2026-07-10T12:00:00', '2026-07-10T14:00:00+02:00', 'soon'].map(getDrawTime)).toEqual([
    Date.now(),
    Date.now(),
    undefined,
  ]);
});

it('counts all the hours to a draw, and the minutes within the hour', () => {
  expect(timeToPrizedraw(createDraw({ drawIn: 53.5 * HOUR }))).toEqual({ days: 2, hours: 53, minutes: 30 });
});

it.each([
  ['in_progress', 250, 500, false, { value: 0.5, type: ProgressBarType.DEFAULT }],
  ['available', 1500, 500, false, { value: 1, icon: { type: ProgressBarIconType.CHECK } }],
  ['available', 0, 0, true, { value: 1, icon: { type: ProgressBarIconType.UNLOCK } }],
  ['opted_in', 0, 500, false, { value: 1, icon: undefined }],
  ['expired', 0, 500, true, { value: 1, type: ProgressBarType.DARK, icon: undefined }],
  ['winner', 0, 500, false, undefined],
] as const)(
  'draws the bar of %s with %d of %d (improved: %s)',
  (status, staked, required, isImproved, bar) => {
    expect({ bar: progressBarProps(status, new BN(staked), required, isImproved) }).toMatchObject({ bar });
  },
);
