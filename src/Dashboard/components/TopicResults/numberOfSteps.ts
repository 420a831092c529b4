/** What a research topic asks the worth of. */
export const NUMBER_OF_STEPS = 10_000;
