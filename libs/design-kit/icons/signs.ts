/**
 * Outlines of the app's own signs. A capital letter of the same text is 100 units high, from 0 at its top.
 * The symbol font, the icons and the pictures are all drawn from these.
 */
export const tokenSign = {
  width: 79,
  path:
    'M0 0H46C63.1 0 76.9 13.8 76.9 30.9C76.9 44.2 68.4 55.9 55.8 60.1L79 100H54.5L32.5 61.8H25.5' +
    'Q21.5 61.8 21.5 65.8V100H0V62.3C0 52.3 8.1 44.3 18 44.3H43.5C50.9 44.3 56.9 38.3 56.9 30.9' +
    'C56.9 23.5 50.9 17.5 43.5 17.5H0Z',
};

/** The same sign in the weight of large figures. */
export const heavyTokenSign = {
  width: 88,
  path:
    'M0 0H52C70.2 0 85 14.6 85 32.6C85 46 77 57.4 65 62.4L88 100H58L38 65.2H30Q26 65.2 26 69.2V100H0V63.7' +
    'C0 52.7 9 43.7 20 43.7H48.5C54.7 43.7 59.7 38.8 59.7 32.6C59.7 26.4 54.7 21.5 48.5 21.5H0Z',
};

export const stepsSign = {
  width: 78,
  path:
    'M17 22C28 22 35.5 31.5 35.5 45C35.5 53 33.6 59 32.2 65.5Q31.5 68.5 28.5 68.5H11.8Q8.9 68.5 8 65.8' +
    'C6 59 0 54 0 43C0 30.5 7 22 17 22ZM9.8 81Q9.8 77.5 13.3 77.5H27.8Q31.3 77.5 31.3 81V89.2' +
    'C31.3 95.2 26.5 100 20.6 100C14.6 100 9.8 95.2 9.8 89.2Z' +
    'M61 0C71 0 78 8.5 78 21C78 32 72 37 70 43.8Q69.1 46.5 66.2 46.5H49.5Q46.5 46.5 45.8 43.5' +
    'C44.4 37 42.5 31 42.5 23C42.5 9.5 50 0 61 0ZM68.2 59V67.2C68.2 73.2 63.4 78 57.4 78' +
    'C51.5 78 46.7 73.2 46.7 67.2V59Q46.7 55.5 50.2 55.5H64.7Q68.2 55.5 68.2 59Z',
};
