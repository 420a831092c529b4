import { getTradeLesson } from 'src/Portfolio/store/trade/tradeSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { isSameId } from 'src/utils/ids';
import { learnApi } from '../store/learnRequests';

const feature_earn_near_for_trade_lesson_id = featureFlag('feature_earn_near_for_trade_lesson_id', '45');

/** The lesson that pays NEAR for learning to trade. The answer to its quiz is newer than what the cache holds. */
export function useEarnForTradeLesson(enabled: boolean) {
  const id = useFeatureFlag(feature_earn_near_for_trade_lesson_id);
  const answered = useAppSelector(getTradeLesson);
  const { currentData, isLoading } = learnApi.useGetLessonQuery(id, { skip: !enabled });
  return { lesson: isSameId(answered?.id, id) ? answered : currentData, isLoading };
}
