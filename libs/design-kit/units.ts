/**
 * Sizes of the design drawings are points of a phone-sized frame, and the app is always drawn in such a frame:
 * they need no scaling. The functions stay the one place where a scale would go.
 */
export const rem = (size: number) => size;
export const cfs = (size: number) => size;
export const spacing = (value: number) => value;
export const cfsAbsolute = cfs;
export const spacingAbsolute = spacing;
