/*
 * Ties six poll screens to their params and to modules imported on demand. Four of them show one
 * poll or topic and name the param that tells their instances apart, so Vote for poll 3 and Vote
 * for poll 4 are two screens.
 */
import { oneForEach } from 'src/shared/navigation/screenIds';
import type { Routes } from 'src/shared/navigation/types';

export type PollParams = {
  Vote: { pollId: string | number };
  VoteResults: { pollId: string | number };
  Votes: undefined;
  /** `currencyCode` is that of the amount in its answers. */
  Topic: { topicId: string | number; currencyCode?: string };
  TopicResults: { topicId: string | number };
  DemographicQuestionnaire: undefined;
};

/**
 * A route added to PollParams reaches the global types through this, with no second list to keep.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends PollParams {}
  }
}

/** The poll and topic screens of the home stack. */
export const pollRoutes: Routes<PollParams> = {
  Vote: { load: () => import('../screens/Vote/Vote'), getId: oneForEach('pollId') },
  VoteResults: { load: () => import('../screens/Vote/VoteResults'), getId: oneForEach('pollId') },
  Votes: { load: () => import('../screens/Votes') },
  Topic: { load: () => import('../screens/Topic'), getId: oneForEach('topicId') },
  TopicResults: { load: () => import('../screens/TopicResults'), getId: oneForEach('topicId') },
  DemographicQuestionnaire: { load: () => import('../screens/DemographicQuestionnaire') },
};
