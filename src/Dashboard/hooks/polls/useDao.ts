import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getDao } from '../../store/polls/daoSelectors';
import type { Proposal } from '../../store/polls/records';

export const usePolls = () => useAppSelector((state) => getDao(state).polls);
export const useTopics = () => useAppSelector((state) => getDao(state).topics);

const isOnHomeScreen = ({ home_screen, state }: Proposal) =>
  home_screen && (state === 'active' || state === 'featured');

/** Ids of the polls that have a card on the home screen. */
export function useDashboardVotes(): string[] {
  const polls = usePolls();
  return useMemo(
    () => Object.entries(polls).flatMap(([id, { poll }]) => (isOnHomeScreen(poll) ? id : [])),
    [polls],
  );
}

/** Ids of the topics that have a card on the home screen. */
export function useDashboardTopics(): string[] {
  const topics = useTopics();
  return useMemo(
    () => Object.entries(topics).flatMap(([id, { topic }]) => (isOnHomeScreen(topic) ? id : [])),
    [topics],
  );
}
