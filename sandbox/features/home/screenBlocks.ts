import { endpoint } from '../../server/endpoint';
import { worldState } from '../../world/World';
import { forUser } from '../../wallet/endpoints';

/** A card of the home screen; each kind has fields of its own. */
interface ScreenBlock {
  kind: string;
}

/** In the order of the screen. A feature adds its card here when it is built. */
const blocks = worldState<{ items: ScreenBlock[] }>(() => ({ items: [] }));

export const screenBlocks = [forUser('GET screen_blocks', ({ world }) => blocks(world))];

export const screenBlocksControl = [
  endpoint('PUT screen_blocks', ({ world, body }) => {
    blocks(world).items = body as ScreenBlock[];
  }),
];
