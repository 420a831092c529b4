/*
 * Builds the strip loader in black, its disc barely visible.
 */
import { createStripLoader } from './stripLoader';

export const loader18Dark = createStripLoader('loader18_dark', {
  dot: '#000000',
  disc: '#000000',
  discOpacity: 10,
});
