import type { ViewStyle } from 'react-native';
import { locales } from 'platform/locales';

/** A row whose first child stands at the left, whichever way the language is read. */
export const leftToRightRow: ViewStyle = { flexDirection: locales.isRTL() ? 'row-reverse' : 'row' };
