import type { ViewStyle } from 'react-native';
import { locales } from 'platform/locales';

/** For drawings that point along the reading direction, such as the arrow of a back button. */
export const mirrored: ViewStyle | undefined = locales.isRTL() ? { transform: [{ scaleX: -1 }] } : undefined;

/** For pictures that change sides but can't be mirrored, as they show lettering or the token's mark. */
export const byDirection = <Picture>(leftToRight: Picture, rightToLeft: Picture) =>
  locales.isRTL() ? rightToLeft : leftToRight;
