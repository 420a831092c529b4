import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';

type Screen = NavigationProp<ParamListBase>;

const isInHomeStack = (screen: Screen | undefined): boolean =>
  screen !== undefined &&
  (screen.getState().routeNames.includes('ExchangePlaceholder') || isInHomeStack(screen.getParent()));

/** Opens the home stack's "coming soon" of trading, but doesn't carry the user off to another tab for it. */
export function useExchangePlaceholder(): () => void {
  const screen = useNavigation<Screen>();
  const { navigate } = useAppNavigation();
  return () => {
    if (isInHomeStack(screen)) navigate('ExchangePlaceholder');
  };
}
