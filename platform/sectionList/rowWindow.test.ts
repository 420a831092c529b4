/*
 * Runs the row window without a browser. A simulated list sets a scroll position, lets the window
 * follow it, then reports the heights of the rows drawn, which come from the row number alone, so
 * that the right places can be worked out. A fresh list has already settled at the top; the tests
 * then scroll it, jump in it or shorten it.
 */
import { RowWindow } from './rowWindow';

const VIEW = 600;
/** A stretch of the rows shows nothing. */
const getHeight = (row: number) => (row >= 100 && row < 160 ? 0 : 60 + (row % 5) * 12);

/** Plays the browser's part: it measures what is drawn, and goes with the rows when they are shifted. */
function openList() {
  const drawn = new RowWindow(14, 80);
  drawn.count = 1000;
  const list = {
    drawn,
    top: 0,
    step(hasTime = true) {
      if (list.top <= 0) drawn.mendStart();
      const goesOn = drawn.follow({ top: list.top, height: VIEW }, hasTime);
      // Heights come only after the step, as in a browser: new rows are placed by the estimate of
      // 80 first, and the next step works with what was measured.
      drawn.rows.forEach((row, slot) => drawn.setHeight(slot, getHeight(row)));
      return goesOn;
    },
    restAt(top: number) {
      list.top = top;
      // A window that never settles fails here and does not loop for ever.
      for (let steps = 0; list.step(); steps++) expect(steps).toBeLessThan(200);
      // Places are counted from `top`, so adding the shift leaves each row where it stood in the
      // view.
      list.top += drawn.mendStart();
    },
    /** How far below the top of the view each row stands. */
    getPlaces: () => new Map(drawn.getTops().map((top, slot) => [drawn.rows[slot]!, top - list.top])),
    expectFilled() {
      // Slots hold their rows in any order. Sorted by row, each must be the next number and begin
      // exactly where the one before it ends.
      const places = [...list.getPlaces()].sort(([a], [b]) => a - b);
      let [row, bottom] = places[0]!;
      expect(bottom).toBeLessThanOrEqual(0);
      for (const place of places) {
        expect(place).toEqual([row, bottom]);
        bottom += getHeight(row++);
      }
      expect(bottom).toBeGreaterThanOrEqual(VIEW);
    },
  };
  list.restAt(0);
  return list;
}

test.each([
  { way: 'with time in every other frame', hasTime: (frame: number) => frame % 2 === 0, most: 2, steps: 80 },
  { way: 'with no time to spare', hasTime: () => false, most: 10, steps: 25 },
])('a scroll down and back $way fills the view in few small steps, with the slots it has', (scroll) => {
  const list = openList();
  const slots = list.drawn.rows.length;
  const changes: number[] = [];
  for (let frame = 0; frame < 160; frame++) {
    const before = list.drawn.rows;
    list.top += frame < 80 ? 60 : -60;
    list.step(scroll.hasTime(frame));
    list.expectFilled();
    // A step that changes nothing leaves the same array in place, so only real changes are
    // counted.
    if (list.drawn.rows !== before)
      changes.push(list.drawn.rows.filter((row, at) => row !== before[at]).length);
  }
  expect(Math.max(...changes)).toBeLessThanOrEqual(scroll.most);
  expect(changes.length).toBeLessThan(scroll.steps);
  expect(list.drawn.rows.length).toBeLessThanOrEqual(slots + 3);
});

test('the view is filled after a jump, and across rows that show nothing', () => {
  const list = openList();
  // Rows before 100 are 84 high on average and count as 80 until measured, so the empty stretch
  // begins between about 8000 and 8400. The view from 7900 to 8500 reaches into it.
  for (const top of [7900, 60_000, 60_900, 59_000, 0]) {
    list.restAt(top);
    list.expectFilled();
  }
});

test('back over rows that were jumped, nothing in view shifts and the first row ends up at the top', () => {
  const list = openList();
  list.restAt(20_000);
  while (list.top > 0) {
    const before = list.getPlaces();
    const way = Math.min(100, list.top);
    const row = list.drawn.rows[list.drawn.slotInView]!;
    list.restAt(list.top - way);
    // A row that stood at -40 must stand at 60 after a way of 100, even where rows above it prove
    // higher than estimated.
    expect(list.getPlaces().get(row)).toBe(before.get(row)! + way);
  }
  expect(list.getPlaces().get(0)).toBe(0);
});

test('a list that has become shorter than the window’s place shows its last rows', () => {
  const list = openList();
  list.restAt(30_000);
  list.drawn.count = 20;
  list.restAt(30_000);
  // Row 0 is at 0 after the rest, so the top of row 20, one past the last, is the whole height: 20
  // rows of 84 on average, 1680.
  const height = list.drawn.getTop(20);
  expect(height).toBeLessThan(2000);
  list.restAt(height - VIEW);
  expect(list.getPlaces().get(19)! + getHeight(19)).toBe(VIEW);
});
