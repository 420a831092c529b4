/*
 * Turns the marks on a product into the rate values and colours that its cards share.
 */
import { useIntl } from 'react-intl';
import { useLimitedJar } from '../../../hooks/useLimitedJar';
import { getProductApy } from '../../../model/maths';
import type { JarProduct } from '../../../model/records';
import { Colors } from 'src/shared/design';

/** For the messages that name a product's rate. A step product's is its highest, and has a footnote. */
export const useRateValues = (product: JarProduct) => ({
  apy: useIntl().formatNumber(getProductApy(product)),
  suffix: product.score_cap ? '*' : '',
});

/**
 * The first match wins, in the same order as in the card's footer, so the frame and the note on it
 * agree. Equal ends make a flat frame; the step product alone gets a real gradient.
 */
export function useProductColors({ score_cap, available_till, highlight_caption }: JarProduct): {
  frame: [string, string];
  name: string;
} {
  const { captionColor, titleColor } = useLimitedJar();
  if (score_cap) return { frame: ['#5F2E6B', '#A935C7'], name: '#E6B8F3' };
  if (available_till) return { frame: [captionColor, captionColor], name: titleColor };
  const frame = highlight_caption ? Colors.pink : Colors.white30;
  return { frame: [frame, frame], name: Colors.white };
}
