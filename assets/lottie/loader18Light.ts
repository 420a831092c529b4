/*
 * Builds the strip loader with a white dot and grey disc.
 */
import { createStripLoader } from './stripLoader';

export const loader18Light = createStripLoader('loader18_light', {
  dot: '#FFFFFF',
  disc: '#D5D5D5',
  discOpacity: 30,
});
