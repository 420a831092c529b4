/*
 * Layout styles of which only the first hides what overflows; the other fills the available space.
 */
import type { ViewStyle } from 'react-native';

export const clipped: ViewStyle = { overflow: 'hidden' };

export const walledIn: ViewStyle = { flex: 1 };
