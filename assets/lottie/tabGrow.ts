/*
 * Animates a tab icon: a jar hops and bounces while the emblem inside it grows, makes a half turn
 * and shrinks back. The emblem is a child of the jar's layer, so it takes part in the hop without
 * keys of its own for it.
 */
import { LINEAR, createDocument, fill, keys, paths, shapes, type Ease } from './builder';
import { markLink } from './mark';

const SCALE = 29;
/**
 * Drawing at this size cancels the layer's scale of 29 percent, so that numbers multiplied by it
 * read as canvas units. The emblem needs it too, as it lives in the jar's scaled space.
 */
const UNIT = 100 / SCALE;
const PINK = '#FF0D75';
const SETTLE: Ease = [0.167, 0.167, 0.667, 1];

/**
 * The second outline runs the other way round from the first, which leaves the inside of the jar
 * open.
 */
const JAR =
  'M9.47 21.5C9.47 14.9 14.8 9.64 21.4 9.64C28 9.64 33.33 14.9 33.33 21.5L33.33 26.4' +
  'C33.33 30.3 30.2 33.42 26.3 33.42L16.5 33.42C12.6 33.42 9.47 30.3 9.47 26.4Z' +
  'M12.36 20.8L12.36 26C12.36 28.3 14.2 30.15 16.5 30.15L26.3 30.15C28.6 30.15 30.44 28.3 30.44 26' +
  'L30.44 20.8C30.44 15.8 26.4 11.74 21.4 11.74C16.4 11.74 12.36 15.8 12.36 20.8Z';

// The mark within the jar, 13.35 units wide where the whole mark is 29.8.
const EMBLEM_SIZE = (0.447 * UNIT) / 0.96;
/**
 * The offset grows with the mark, keeping the halves' spacing in proportion. The division by 0.96
 * in the size offsets the resting scale of 96 percent, so the emblem rests at 0.447 of full size.
 */
const emblemHalf = (x: number) => markLink(PINK, EMBLEM_SIZE, { position: [x * EMBLEM_SIZE, 0] });

/** The jar hops while the mark within it swells and turns over. */
export const tabGrow = createDocument({
  name: 'tab_grow',
  size: [42, 42],
  rate: 30,
  frames: [0, 69],
  layers: [
    shapes([emblemHalf(-5.2), emblemHalf(5.2)], {
      name: 'outlines 1',
      parent: 'outlines 2',
      position: [21.28 * UNIT, 20.85 * UNIT],
      scale: keys([4, 96, SETTLE], [17, 124], [22, 124, [0.167, 0, 0.833, 0.833]], [34, 96]),
      rotation: keys([8, 0, SETTLE], [17, 180]),
    }),
    shapes([...paths(JAR, UNIT), fill(PINK)], {
      name: 'outlines 2',
      scale: SCALE,
      anchor: [21.4 * UNIT, 21.526 * UNIT],
      position: keys(
        [8, [21.4, 21.526], SETTLE],
        [17, [21.4, 18.776], [0.333, 0, 0.833, 0.833]],
        [23, [21.4, 21.526], LINEAR],
        [28, [21.4, 20.526], LINEAR],
        [33, [21.4, 21.526]],
      ),
    }),
  ],
});
