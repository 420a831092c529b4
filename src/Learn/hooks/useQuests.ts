/*
 * Serves the quests behind a feature flag. With the flag on they are paged from the server; with
 * it off nothing is asked for, and quests the store still holds are reset.
 */
import { useEffect } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getQuests } from '../store/learnRequests';
import { getQuestContainers, getQuestsCursor } from '../store/learnSelectors';
import { learnActions } from '../store/learnSlice';
import { usePaging } from './usePaging';

const wallet_quests_enabled = featureFlag('wallet_quests_enabled', false);

export const useQuestsFeature = () => useFeatureFlag(wallet_quests_enabled);

export function useQuests() {
  const dispatch = useAppDispatch();
  const isEnabled = useQuestsFeature();
  const quests = useAppSelector(getQuestContainers);
  const hasQuests = quests.length > 0;

  useEffect(() => {
    // `hasQuests` keeps the reset from being dispatched when there is nothing to drop.
    if (!isEnabled && hasQuests) dispatch(learnActions.resetQuests());
  }, [dispatch, hasQuests, isEnabled]);

  return { quests: hasQuests ? quests : undefined, ...usePaging(getQuests, getQuestsCursor, isEnabled) };
}
