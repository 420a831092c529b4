/** Where a card of the folded deck lies, compared with its place in the column. */
export interface Fold {
  translateY: number;
  scale: number;
  isVisible: boolean;
}

export const VISIBLE_CARDS = 3;

/**
 * Pulls each card behind the one before it: the second shows by 60 points, the third by 30, the others not at all.
 * The last item follows the deck as it is. Whatever depends on a height that isn't known yet doesn't show.
 * A card that lies a window's height down the column is out of sight while the deck is folded: it stays there.
 */
export function foldDeck(heights: (number | undefined)[], windowHeight: number): Fold[] {
  let translateY = 0;
  let isPlaced = true;
  let bottom = 0;
  return heights.map((height, index) => {
    const top = bottom;
    bottom += height ?? 0;
    if (index === 0 || index === heights.length - 1) return { translateY, scale: 1, isVisible: isPlaced };

    const isVisible = index < VISIBLE_CARDS;
    isPlaced &&= height !== undefined;
    translateY += (isVisible ? 90 - 30 * index : 0) - (height ?? 0);
    if (!isVisible && top >= windowHeight) return { translateY: 0, scale: 1, isVisible: true };
    return { translateY, scale: Math.max(0.5, 1 - 0.1 * index), isVisible: isVisible && isPlaced };
  });
}
