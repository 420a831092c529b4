/** The style of an animated view that fades in, so many milliseconds after it is first drawn. */
export const fadeIn = (delay = 0, opacity = 1) =>
  ({
    animationName: { from: { opacity: 0 }, to: { opacity } },
    animationDuration: 400,
    animationDelay: delay,
    animationFillMode: 'backwards',
  }) as const;
