import { getFramePath } from './framePath';

const square = { width: 100, height: 100 };

/** The corner radii that a path is drawn with, clockwise from the top right: first of the outer edge, then the inner. */
const radiiOf = (path: string) => [...path.matchAll(/A([\d.]+)/g)].map(([, radius]) => Number(radius));

test('the inner edge keeps the border equally wide around the corners', () => {
  const path = getFramePath(square, { borderWidth: 2, borderRadius: 12 }, false);
  expect(radiiOf(path)).toEqual([12, 12, 12, 12, 10, 10, 10, 10]);
  expect(path).toContain('M12 2H88');
});

test('start and end corners follow the layout direction', () => {
  const style = { borderTopStartRadius: 4, borderBottomEndRadius: 8, borderRadius: 1 };
  expect(radiiOf(getFramePath(square, style, false)).slice(0, 4)).toEqual([1, 8, 1, 4]);
  expect(radiiOf(getFramePath(square, style, true)).slice(0, 4)).toEqual([4, 1, 8, 1]);
});

test('a pill stays round however large its radius', () => {
  const path = getFramePath({ width: 100, height: 40 }, { borderRadius: 100 }, false);
  expect(radiiOf(path).slice(0, 4)).toEqual([20, 20, 20, 20]);
});

test('square corners need no radius', () => {
  expect(getFramePath(square, { borderWidth: 1 }, false)).not.toMatch(/NaN|Infinity/);
});
