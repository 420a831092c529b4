import { rem } from 'src/shared/design';

const CAPITALS = 12;

/**
 * Centres a picture beside the letters of a text that it stands in. Phones put it on their line and heed no margins and no
 * `verticalAlign` there.
 */
export const onLine = (size: number) => ({ transform: [{ translateY: rem((size - CAPITALS) / 2) }] });
