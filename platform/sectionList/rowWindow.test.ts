import { getRoom, moveWindow, openWindow, type RowWindow } from './rowWindow';

const VIEW = 600;
const all = { count: 1000, estimatedHeight: 80 };
/** A stretch of the rows shows nothing. */
const getHeight = (row: number) => (row >= 100 && row < 160 ? 0 : 60 + (row % 5) * 12);

const step = (drawn: RowWindow, top: number, rows = all) =>
  moveWindow(drawn, rows, drawn.rows.map(getHeight), { top, height: VIEW });

function settle(drawn: RowWindow, top: number, rows = all): RowWindow {
  const next = step(drawn, top, rows);
  return next === drawn ? drawn : settle(next, top, rows);
}

function expectFilled(drawn: RowWindow, top: number) {
  const rows = drawn.rows.toSorted((a, b) => a - b);
  expect(rows).toEqual(rows.map((_, index) => rows[0]! + index));
  const { above } = getRoom(drawn, all);
  expect(above).toBeLessThanOrEqual(top);
  expect(rows.reduce((bottom, row) => bottom + getHeight(row), above)).toBeGreaterThanOrEqual(top + VIEW);
}

test('a steady scroll, down and back, changes one slot in a step and shifts no row', () => {
  let drawn = settle(openWindow(14), 0);
  const way = Array.from({ length: 120 }, (_, index) => index * 50);
  for (const top of [...way, ...way.toReversed()]) {
    const before = drawn;
    drawn = step(drawn, top);
    expect(drawn.rows.filter((row, slot) => row !== before.rows[slot]).length).toBeLessThanOrEqual(1);
    expectFilled(drawn, top);
    const passed = Array.from({ length: Math.min(...drawn.rows) }, (_, row) => getHeight(row));
    expect(getRoom(drawn, all).above).toBe(passed.reduce((sum, height) => sum + height, 0));
  }
  expect(drawn.rows.length).toBeLessThan(35);
});

test('the view is filled after a jump, and across rows that show nothing', () => {
  let drawn = openWindow(14);
  for (const top of [7900, 60_000, 60_900, 59_000, 0]) {
    drawn = settle(drawn, top);
    expectFilled(drawn, top);
  }
});

test('a list that has become shorter than the window’s place shows its last rows', () => {
  const short = { ...all, count: 20 };
  const drawn = settle(settle(openWindow(14), 30_000), 1000, short);
  expect(drawn.rows).toContain(19);
  expect(getRoom(drawn, short).below).toBe(0);
});
