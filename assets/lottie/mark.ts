import { fill, group, paths, type Item, type Pose } from './builder';

// One of the two like links of the app's mark, about its centre.
const LINK =
  'M1.2 -10.99L5.4 -10.99C8.42 -10.99 10.16 -8.52 9.25 -5.49L5.95 5.49C5.05 8.52 1.83 10.99 -1.2 10.99' +
  'L-5.4 10.99C-8.42 10.99 -10.16 8.52 -9.25 5.49L-5.95 -5.49C-5.05 -8.52 -1.83 -10.99 1.2 -10.99Z' +
  'M0.89 -6.3C-0.37 -6.3 -1.72 -5.26 -2.1 -4L-4.5 4C-4.88 5.26 -4.15 6.3 -2.89 6.3L-0.89 6.3' +
  'C0.37 6.3 1.72 5.26 2.1 4L4.5 -4C4.88 -5.26 4.15 -6.3 2.89 -6.3Z';

/** One link of the app's mark, 19.4 units wide and 22 high. The mark has two, their centres 10.4 units apart. */
export const markLink = (color: string, factor: number, place?: Pose): Item =>
  group([...paths(LINK, factor), fill(color)], place);
