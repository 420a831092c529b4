import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { feature_trivia_api_access, feature_trivia_promo_pool_id } from './flags';
import { fetchPool } from './store/triviaApi';

function useTriviaConfigurator(): void {
  const dispatch = useAppDispatch();
  const hasAccess = useFeatureFlag(feature_trivia_api_access);
  const promotedId = useFeatureFlag(feature_trivia_promo_pool_id);
  const id = hasAccess ? promotedId : undefined;
  useRefreshWhileSignedIn(() => id && dispatch(fetchPool(id)), id);
}

export const hooks: StartUpHook[] = [useTriviaConfigurator];
