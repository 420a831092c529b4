import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from 'platform/keyboard';

/** How much of the screen's lower end is covered, by the keyboard or by the phone's own bar. */
export const useBottomInset = () => Math.max(useKeyboardHeight(), useSafeAreaInsets().bottom);
