/** For a row that runs from left to right in every language, as the digits of a number do. */
export const leftToRight = { direction: 'ltr' } as const;
