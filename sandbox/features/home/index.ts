import type { Feature } from '../../world/Feature';
import { mintingPauses } from './mintingPauses';
import { screenBlocks, screenBlocksControl } from './screenBlocks';

export const home: Feature = {
  endpoints: [...mintingPauses, ...screenBlocks],
  control: screenBlocksControl,
};
