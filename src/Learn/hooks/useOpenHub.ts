import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';

/** Leaves a lesson for the hub, which takes the lesson's place where a link had opened it without one. */
export function useOpenHub(): () => void {
  const flow = useNavigation().getParent();
  const { navigate } = useAppNavigation();
  return useCallback(() => {
    const { routes, key } = flow?.getState() ?? {};
    if (!flow || routes?.some(({ name }) => name === 'Learn')) return navigate('Learn');
    flow.dispatch({ ...StackActions.replace('Learn'), target: key });
  }, [flow, navigate]);
}
