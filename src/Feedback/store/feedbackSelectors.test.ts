import type { RootState } from 'src/App/store/rootReducer';
import type { FeatureMap } from 'src/shared/api/appApi';
import { getAskFeedback } from './feedbackSelectors';
import { feedbackActions, feedbackReducer, updateReview, type FeedbackState } from './feedbackSlice';

const { viewDashboard, createdJar, sentTokens, didShowPopup, leftPositiveFeedback } = feedbackActions;
const NOW = 1_800_000_000;
const TEN_DAYS = 864_000;

type Action = Parameters<typeof feedbackReducer>[1];
const views = (count: number): Action[] => Array.from({ length: count }, () => viewDashboard());
const shown = (feedbackSource: 'dashboard' | 'growth_jar', ago: number) =>
  didShowPopup({ feedbackSource, timestamp: NOW - ago });

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterEach(() => jest.useRealTimers());

test.each<[what: string, actions: Action[], source: string, flags?: FeatureMap]>([
  ['the fourth view', views(4), 'none'],
  ['the fifth view', views(5), 'dashboard'],
  ['a view too many', views(6), 'none'],
  ['a jar', [createdJar()], 'growth_jar'],
  ['a transfer', [sentTokens()], 'send_action'],
  ['all at once', [sentTokens(), createdJar(), ...views(5)], 'dashboard'],
  ['a jar soon after a question', [shown('dashboard', TEN_DAYS), createdJar()], 'none'],
  ['a jar long after it', [shown('dashboard', TEN_DAYS + 1), createdJar()], 'growth_jar'],
  ['the same jar again', [createdJar(), shown('growth_jar', 2 * TEN_DAYS)], 'none'],
  ['a jar of somebody who has rated', [leftPositiveFeedback(1), createdJar()], 'none'],
  ['a jar while nobody is asked', [createdJar()], 'none', { feature_app_rating: false }],
  [
    'a trial, whatever was answered',
    [leftPositiveFeedback(1)],
    'dashboard',
    { feature_app_rating: false, feature_app_rating_ignore_attempts: true },
  ],
])('%s', (_, actions, feedbackSource, features = { feature_app_rating: true }) => {
  const feedback = actions.reduce<ReturnType<typeof feedbackReducer> | undefined>(
    (state, action) => feedbackReducer(state, action),
    undefined,
  ) as FeedbackState;
  const state = { feedback, config: { features } } as RootState;
  expect(getAskFeedback(state)).toEqual({ askFeedback: feedbackSource !== 'none', feedbackSource });
});

test('a text is kept until the server has taken it, whatever becomes of an earlier one', () => {
  const [first, second] = ['first', 'second'].map((body) => ({ body, isPositive: false }));
  const actions = [
    updateReview.pending('1', first!),
    updateReview.pending('2', second!),
    updateReview.fulfilled(undefined, '1', first!),
  ];
  const state = actions.reduce<ReturnType<typeof feedbackReducer> | undefined>(feedbackReducer, undefined);
  expect(state?.feedbackText).toBe('second');
  const later = feedbackReducer(state, updateReview.fulfilled(undefined, '2', second!));
  expect(later.feedbackText).toBeUndefined();
  expect(feedbackReducer(later, updateReview.rejected(null, '1', first!)).feedbackText).toBe('first');
});
