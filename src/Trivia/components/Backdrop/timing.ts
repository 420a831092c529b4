/** Of everything that moves on the pool's screen, in milliseconds. */
export const MOVE = { duration: 550 };

/** After the screen has opened. */
export const GATHERING_AFTER = 2000;
export const CARD_AFTER = 2450;

/** How long the pictures stay spread out when the pool opens. */
export const SPREAD_FOR = 950;
