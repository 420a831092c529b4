/** How long everything on the pool's screen moves, in milliseconds. */
export const MOVE = { duration: 550 };

/** When the pattern gathers and the card comes, counted from the opening of the screen. */
export const GATHERING_AFTER = 2000;
export const CARD_AFTER = 2450;

/** How long the pictures stay spread out when the pool opens. */
export const SPREAD_FOR = 950;
