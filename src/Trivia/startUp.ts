import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import { feature_trivia_api_access, feature_trivia_promo_pool_id } from './flags';
import { fetchPool } from './store/triviaApi';
import { triviaActions } from './store/triviaSlice';

function useTriviaConfigurator(): void {
  const dispatch = useAppDispatch();
  const hasAccess = useFeatureFlag(feature_trivia_api_access);
  const promotedId = useFeatureFlag(feature_trivia_promo_pool_id);
  const id = hasAccess ? promotedId : undefined;
  // Else the card of a pool that has ended would stay until the log-out.
  useRefreshWhileSignedIn(() => (id ? dispatch(fetchPool(id)) : dispatch(triviaActions.poolWithdrawn())), id);
}

export const hooks: StartUpHook[] = [useTriviaConfigurator];
