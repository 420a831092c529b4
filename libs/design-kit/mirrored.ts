import type { ViewStyle } from 'react-native';
import { locales } from 'platform/locales';

/** For drawings that point along the reading direction, such as the arrow of a back button. */
export const mirrored: ViewStyle | undefined = locales.isRTL() ? { transform: [{ scaleX: -1 }] } : undefined;
