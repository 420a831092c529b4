/** The style of an animated view that fades in, so many milliseconds after it is first drawn. */
export const fadeIn = (delay = 0) =>
  ({
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 400,
    animationDelay: delay,
    animationFillMode: 'backwards',
  }) as const;
