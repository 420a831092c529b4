import { useNavigationState, useRoute } from '@react-navigation/native';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { getFocusedChain } from 'src/shared/navigation/appNavigation';
import type { RouteName } from 'src/shared/navigation/types';

/** For a screen that holds a navigator: there is no way back while that shows the given route. */
export function useDisableBackNavigationForSubroute(routeName: RouteName): void {
  const { key } = useRoute();
  const shown = useNavigationState(
    ({ routes }) => getFocusedChain(routes.find((route) => route.key === key)?.state)[0],
  );
  useDisableBackNavigation(shown === routeName);
}
