export const SPRING = { mass: 1, damping: 35, stiffness: 400 };

/** The spring's way as an easing curve, which players of animations know better than springs. */
export const SPRING_CURVE = [0.22, 0.1, 0.22, 1.08] as const;
/** Milliseconds until the spring rests. */
export const SPRING_TIME = 300;

/** What slides out takes its time. */
export const LEAVING_TIME = 400;
