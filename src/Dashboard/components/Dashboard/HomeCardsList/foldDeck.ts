/** Where a card of the folded deck lies, compared with its place in the column. */
export interface Fold {
  translateY: number;
  scale: number;
  isVisible: boolean;
}

const VISIBLE_CARDS = 3;

/**
 * Pulls each card behind the one before it: the second shows by 60 points, the third by 30, the others not at all.
 * The last item follows the deck as it is. Whatever depends on a height that isn't known yet doesn't show.
 */
export function foldDeck(heights: (number | undefined)[]): Fold[] {
  let translateY = 0;
  let isPlaced = true;
  return heights.map((height, index) => {
    if (index === 0 || index === heights.length - 1) return { translateY, scale: 1, isVisible: isPlaced };

    const isVisible = index < VISIBLE_CARDS;
    isPlaced &&= height !== undefined;
    translateY += (isVisible ? 90 - 30 * index : 0) - (height ?? 0);
    return { translateY, scale: Math.max(0.5, 1 - 0.1 * index), isVisible: isVisible && isPlaced };
  });
}
