import { createDocument, keys, picture, pictureAsset } from './builder';

const [WIDTH, HEIGHT] = [750, 1624];
const SIDE = 216;
const FACES = 8;
const FRAMES = 240;
const FALLERS = 22;

/** Evenly spread between 0 and 1, without a pattern that the eye finds. */
const spread = (index: number, step: number) => (index * step) % 1;

/** A fall takes the whole loop, so each is drawn twice: the one that ends and the one that begins. */
function faller(index: number) {
  const x = 40 + spread(index, 0.618) * (WIDTH - 80);
  const turn = (spread(index, 0.414) - 0.5) * 120;
  const start = Math.round((index / FALLERS) * FRAMES);

  return [start - FRAMES, start].map((from) =>
    picture(`image_${index % FACES}`, {
      anchor: [SIDE / 2, SIDE / 2],
      position: keys([from, [x, -SIDE / 2]], [from + FRAMES, [x + turn / 2, HEIGHT + SIDE / 2]]),
      rotation: keys([from, -turn], [from + FRAMES, turn]),
      scale: 50 + spread(index, 0.732) * 45,
      from: Math.max(from, 0),
      to: Math.min(from + FRAMES, FRAMES),
    }),
  );
}

/** Round portraits that rain down without end. */
export const usersFalling = createDocument({
  name: 'users_falling',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [0, FRAMES],
  assets: Array.from({ length: FACES }, (_, index) =>
    pictureAsset(`image_${index}`, 'users_falling', `user_${index}.webp`, [SIDE, SIDE]),
  ),
  layers: Array.from({ length: FALLERS }, (_, index) => faller(index)).flat(),
});
