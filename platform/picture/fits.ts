/**
 * Turns the resize modes into the words that CSS `object-fit` and expo-image's `contentFit` share.
 */
export const fits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down' } as const;
