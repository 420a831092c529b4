import type { ViewStyle } from 'react-native';

/** Cuts off what lies outside a view. What is merely hidden a browser still scrolls to, when it gets the focus. */
export const clipped = { overflow: 'clip' } as object as ViewStyle;

/** Fills its parent. What changes within is laid out by itself, and not with all the views around it. */
export const walledIn = { position: 'absolute', inset: 0, contain: 'strict' } as object as ViewStyle;
