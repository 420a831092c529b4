import { fill, group, path, polygon, type Item, type Pose } from './builder';

/** A diamond about its centre. One with a negative width runs the other way round, and cuts a hole. */
const diamond = (x: number, y: number, radius: number, factor: number) =>
  path(
    polygon(
      [
        [0, -y, radius],
        [x, 0, radius],
        [0, y, radius],
        [-x, 0, radius],
      ],
      factor,
    ),
  );

/** One link of the app's mark, 19.4 units wide and 22 high. The mark has two, their centres 10.4 units apart. */
export const markLink = (color: string, factor: number, place?: Pose): Item =>
  group([diamond(10.57, 11.96, 2.2, factor), diamond(-7.1, 8.03, 0.4, factor), fill(color)], place);
