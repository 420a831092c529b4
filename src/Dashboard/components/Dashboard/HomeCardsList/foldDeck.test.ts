/*
 * Checks foldDeck's moves and visibility with heights small enough to add up by hand.
 */
import { foldDeck } from './foldDeck';

test('the second and third card show below the first, and the last item follows the deck', () => {
  const heights = [200, 300, 100, 250, 400, 500];
  const folds = foldDeck(heights, 1000);
  // A card's lower edge is the sum of the heights so far plus its move: 500 - 240 = 260 for the
  // second.
  const bottoms = folds.map(
    ({ translateY }, index) => heights.slice(0, index + 1).reduce((sum, height) => sum + height) + translateY,
  );
  expect(bottoms).toEqual([200, 260, 290, 290, 290, 790]);
  expect(folds.map(({ isVisible }) => isVisible)).toEqual([true, true, true, false, false, true]);
});

// The fourth starts at 900, past the window's 800, yet its height still counts towards the last
// item's -1060.
test('a card below the window stays in its place, and the last item still follows the deck', () => {
  const folds = foldDeck([400, 400, 100, 250, 400, 500], 800);
  expect(folds.map(({ translateY }) => translateY)).toEqual([0, -340, -410, 0, 0, -1060]);
});

test('only the first card shows before the others are measured', () => {
  const folds = foldDeck([undefined, undefined, 100, undefined], 1000);
  expect(folds.map(({ isVisible }) => isVisible)).toEqual([true, false, false, false]);
});
