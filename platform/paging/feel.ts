import { Easing } from 'react-native-reanimated';
import { locales } from '../locales';

/** Where the next page lies: 1 is to the right. */
export const PAGING_DIRECTION = locales.isRTL() ? -1 : 1;

/** A fling goes on for about so many seconds. */
export const COASTING = 0.25;

/** How a page comes to rest once it is let go: fast at first, as the finger was. */
export const SETTLING = { duration: 320, easing: Easing.out(Easing.cubic) };
