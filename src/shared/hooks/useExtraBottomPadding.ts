import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'libs/design-kit/units';

/** For the content of a list that must end clear of the screen's bottom edge. */
export const useExtraBottomPadding = () => ({ paddingBottom: useSafeAreaInsets().bottom + rem(40) });
