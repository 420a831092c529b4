// Written by scripts/animationPictures.
import road from './road.webp';
import hand from './hand.webp';
import tile from '../tap_to_start/img_2.webp';
import tile_hit from './tile_hit.webp';

/**
 * The falling tile's picture is shared with the tap_to_start folder under another name.
 */
export const images = {
  'road.webp': road,
  'hand.webp': hand,
  'tile.webp': tile,
  'tile_hit.webp': tile_hit,
};
