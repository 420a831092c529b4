/** Two arrows that chase each other, in a box of 17 by 16. */
export const circlingArrows = {
  path: 'M2.8 6.4A5.9 5.9 0 0 1 13.6 5M14.2 1.8V5.4H10.6',
  faintPath: 'M14.2 9.6A5.9 5.9 0 0 1 3.4 11M2.8 14.2V10.6H6.4',
};
