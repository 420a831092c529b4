/** How far beyond the view rows are made ready, one at a time, and how near to it they are needed at once. In views. */
const [READY, NEEDED] = [1.5, 0.5];

/** The stretch of a list that is drawn. */
export interface RowWindow {
  /** The row that each slot shows. Together they have no gap. */
  rows: number[];
  /** Of the rows that have been drawn. */
  heights: (number | undefined)[];
}

export interface Rows {
  count: number;
  estimatedHeight: number;
}

const listFrom = (start: number, end: number) =>
  Array.from({ length: Math.max(0, end - start) }, (_, index) => start + index);

export const openWindow = (rows: number): RowWindow => ({ rows: listFrom(0, rows), heights: [] });

const getEnds = ({ rows }: RowWindow) => [Math.min(...rows), Math.max(...rows) + 1] as const;

/** The heights that stand in for the rows before and after the window. */
export function getRoom(drawn: RowWindow, { count, estimatedHeight }: Rows) {
  const [start, end] = getEnds(drawn);
  const room = { above: 0, below: 0 };
  for (let row = 0; row < count; row++) {
    if (row < start) room.above += drawn.heights[row] ?? estimatedHeight;
    else if (row >= end) room.below += drawn.heights[row] ?? estimatedHeight;
  }
  return room;
}

/** One step after the view. New rows take the slots of those that are farthest. The same window once it is there. */
export function moveWindow(
  drawn: RowWindow,
  { count, estimatedHeight }: Rows,
  slotHeights: readonly (number | undefined)[],
  view: { top: number; height: number },
): RowWindow {
  const heights = [...drawn.heights];
  drawn.rows.forEach((row, slot) => {
    if (row < count) heights[row] = slotHeights[slot] ?? heights[row];
  });

  const findRow = (place: number) => {
    let row = 0;
    for (let bottom = 0; row < count - 1; row++) {
      bottom += heights[row] ?? estimatedHeight;
      if (bottom >= place) break;
    }
    return row;
  };
  const findRows = (reach: number) =>
    [findRow(view.top - reach * view.height), findRow(view.top + (1 + reach) * view.height) + 1] as const;

  const [start, end] = getEnds(drawn);
  const [neededStart, neededEnd] = findRows(NEEDED);
  if (neededStart > end || neededEnd < start) return { rows: listFrom(neededStart, neededEnd), heights };

  const [readyStart, readyEnd] = findRows(READY);
  const coming = [...listFrom(end, neededEnd), ...listFrom(neededStart, start)];
  if (coming.length === 0) {
    if (end < readyEnd) coming.push(end);
    else if (start > readyStart) coming.push(start - 1);
    else return drawn;
  }

  const leaving = [...listFrom(start, readyStart), ...listFrom(readyEnd, end).reverse()];
  const rows = [...drawn.rows];
  coming.forEach((row, index) => {
    const left = leaving[index];
    rows[left === undefined ? rows.length : rows.indexOf(left)] = row;
  });
  return { rows, heights };
}
