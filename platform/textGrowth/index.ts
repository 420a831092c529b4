/** The size of a browser's texts unless its user wants others. */
const USUAL_SIZE = 16;

/** How many times larger than usual the user wants texts. */
export const getTextGrowth = () =>
  parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_SIZE;
