import { notBuilt } from 'src/shared/navigation/routes';
import type { Routes } from 'src/shared/navigation/types';

export type PollParams = {
  Vote: { pollId: string | number };
  Votes: undefined;
  Topic: { topicId: string | number };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PollParams {}
  }
}

/** The poll and topic screens of the home stack. */
export const pollRoutes: Routes<PollParams> = {
  Vote: notBuilt,
  Votes: notBuilt,
  Topic: notBuilt,
};
