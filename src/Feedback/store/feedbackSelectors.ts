import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import {
  feature_app_rating,
  feature_app_rating_dashboard_views,
  feature_app_rating_growth_creations,
  feature_app_rating_ignore_attempts,
  feature_app_rating_minimum_seconds,
  feature_app_rating_tokens_transferring,
} from '../flags';
import { FeedbackSource, type Counter } from './feedbackSlice';

const getFeedback = (state: RootState) => state.feedback;

export const getFeedbackText = (state: RootState): string => getFeedback(state).feedbackText ?? '';

/** Whether the user may be asked at all. The clock is read only when one of these values changes. */
const getMayAsk = createSelector(
  [
    feature_app_rating.select,
    feature_app_rating_ignore_attempts.select,
    feature_app_rating_minimum_seconds.select,
    (state: RootState) => Boolean(getFeedback(state).positiveFeedbackDate),
    (state: RootState) => Boolean(getFeedback(state).negativeFeedbackDate),
    (state: RootState) => getFeedback(state).lastShowingDate,
  ],
  (isOn, ignoresAttempts, pause, isHappy, isUnhappy, lastShown) => {
    const isWanted = ignoresAttempts || (isOn && !isHappy && !isUnhappy);
    return isWanted && (!lastShown || (Math.floor(lastShown) + pause) * 1000 < Date.now());
  },
);

const isDue = ({ actions, showed }: Counter, threshold: number) => !showed && actions === threshold;

/** Whether to ask for a rating now, and on whose account. */
export const getAskFeedback = createSelector(
  [
    getMayAsk,
    feature_app_rating_ignore_attempts.select,
    (state: RootState) =>
      isDue(getFeedback(state).dashboard, feature_app_rating_dashboard_views.select(state)),
    (state: RootState) => isDue(getFeedback(state).growth, feature_app_rating_growth_creations.select(state)),
    (state: RootState) =>
      isDue(getFeedback(state).transfer, feature_app_rating_tokens_transferring.select(state)),
  ],
  (mayAsk, ignoresAttempts, byViews, byJars, byTransfers) => {
    const source =
      ignoresAttempts || byViews
        ? FeedbackSource.DASHBOARD
        : byJars
          ? FeedbackSource.GROWTH
          : byTransfers
            ? FeedbackSource.SEND
            : FeedbackSource.NONE;
    const feedbackSource = mayAsk ? source : FeedbackSource.NONE;
    return { askFeedback: feedbackSource !== FeedbackSource.NONE, feedbackSource };
  },
);

export const getIsFeedbackDue = (state: RootState): boolean => getAskFeedback(state).askFeedback;
