import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OS } from 'platform/os';

export const NAV_BAR_HEIGHT = OS === 'ios' ? 44 : 56;
export const NAV_BAR_SMALL_HEIGHT = 32;

/** Where the first content below a navigation bar begins, from the top of the window. */
export const useNavBarInset = () => useSafeAreaInsets().top + NAV_BAR_HEIGHT;
