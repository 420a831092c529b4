/*
 * Builds the strip loader all in white, its disc faint.
 */
import { createStripLoader } from './stripLoader';

export const loader18White = createStripLoader('loader18_white', {
  dot: '#FFFFFF',
  disc: '#FFFFFF',
  discOpacity: 10,
});
