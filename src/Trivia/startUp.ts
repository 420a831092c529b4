import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getPromotedId, readPromotedPool } from './store/promotedPool';

function useTriviaConfigurator(): void {
  const store = useAppStore();
  useRefreshWhileSignedIn(() => readPromotedPool(store), useAppSelector(getPromotedId));
}

export const hooks: StartUpHook[] = [useTriviaConfigurator];
