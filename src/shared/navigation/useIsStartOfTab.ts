import { useNavigation, useRoute } from '@react-navigation/native';

/** Whether this screen is the one that its tab starts with, and so has no way back. */
export function useIsStartOfTab(): boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  return navigation.getState()?.routes[0]?.key === key && navigation.getParent()?.getState().type === 'tab';
}
