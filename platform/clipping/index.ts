import type { ViewStyle } from 'react-native';

/** Cuts off what lies outside a view. What is merely hidden a browser still scrolls to, when it gets the focus. */
export const clipped = { overflow: 'clip' } as object as ViewStyle;
