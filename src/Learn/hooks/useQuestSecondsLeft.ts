import { useMemo } from 'react';
import { useTimer } from 'src/shared/hooks/useTimer';
import { getPassedSeconds, getQuestDuration } from '../store/questRules';
import type { QuestContainer } from '../store/records';

/** Counts down a quest's time limit. 0 without one. */
export const useQuestSecondsLeft = (container: QuestContainer | undefined): number =>
  useTimer(
    useMemo(() => (getQuestDuration(container) ?? 0) - (getPassedSeconds(container) ?? 0), [container]),
  );
