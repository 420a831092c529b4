/** How far beyond the view rows are made ready, and how near to it they are needed at once. In views. */
const [AHEAD, BEHIND, NEEDED] = [3.5, 2, 0.5];
/** One costs nearly as much, and three are too much to paint in a frame of a slow phone. */
const ROWS_AT_A_TIME = 2;
/** Where a frame is lost anyway, it is lost once and not for each row. */
const ROWS_WHEN_LATE = 8;

interface View {
  top: number;
  height: number;
}

const listFrom = (start: number, end: number) =>
  Array.from({ length: Math.max(0, end - start) }, (_, index) => start + index);

/** The stretch of a list that is drawn: which slot shows which row, and where. */
export class RowWindow {
  /** The row of each slot. Together they have no gap. */
  rows: number[];
  count = 0;
  /** Of the rows that have been drawn. */
  private heights: (number | undefined)[] = [];
  /** A row in view. The others are placed from it, so that it stays when they prove higher or lower than estimated. */
  private anchor = { row: 0, top: 0 };
  private isGoingUp = false;

  constructor(
    slots: number,
    private estimatedHeight: number,
  ) {
    this.rows = listFrom(0, slots);
  }

  /** The slot at the top of the view. */
  get slotInView() {
    return this.rows.indexOf(this.anchor.row);
  }

  get slotsInOrder() {
    return [...this.rows.keys()].sort((a, b) => this.rows[a]! - this.rows[b]!);
  }

  get showsLastRow() {
    return this.getEnds()[1] >= this.count;
  }

  setHeight(slot: number, height: number) {
    const row = this.rows[slot]!;
    if (row < this.count) this.heights[row] = height;
  }

  /** Of `count`, it is the height of the list. */
  getTop(row: number) {
    let { top } = this.anchor;
    for (let at = this.anchor.row; at < row; at++) top += this.getHeight(at);
    for (let at = this.anchor.row; at > row; at--) top -= this.getHeight(at - 1);
    return top;
  }

  /** The place of each slot. */
  getTops() {
    const [start, end] = this.getEnds();
    const tops = [this.getTop(start)];
    for (let row = start; row < end; row++) tops.push(tops.at(-1)! + this.getHeight(row));
    return this.rows.map((row) => tops[row - start]!);
  }

  /**
   * Rows that were jumped over may not fit their estimate, and then the first row is not at the top. This shifts all
   * rows so that it is, and returns how far.
   */
  mendStart() {
    const shift = -this.getTop(0);
    if (Math.abs(shift) < 0.01) return 0;
    this.anchor.top += shift;
    return shift;
  }

  /**
   * One step after the view: new rows take the slots of those that are farthest. Without time to spare it brings only
   * what is needed. Returns whether there is more to do, or may be once the new rows are measured.
   */
  follow(view: View, hasTime: boolean): boolean {
    const [start, end] = this.getEnds();
    const [viewStart, viewEnd] = this.findRows(view.top, view.height);
    const isJump = viewStart > end || viewEnd < start;
    if (isJump) this.anchor = { row: 0, top: 0 };
    const row = this.findRow(view.top);
    if (row !== this.anchor.row) this.isGoingUp = row < this.anchor.row;
    this.anchor = { row, top: this.getTop(row) };

    // At the list's start there is more ahead, so that a scroll from there need not make slots.
    const findAround = (up: number, down: number) =>
      this.findRows(Math.max(0, view.top - up * view.height), (up + 1 + down) * view.height);
    const [neededStart, neededEnd] = findAround(NEEDED, NEEDED);
    if (isJump) {
      this.rows = listFrom(neededStart, neededEnd);
      return true;
    }

    const [readyStart, readyEnd] = this.isGoingUp ? findAround(AHEAD, BEHIND) : findAround(BEHIND, AHEAD);
    const leaving = [
      ...listFrom(start, Math.min(readyStart, end)),
      ...listFrom(Math.max(readyEnd, start), end).reverse(),
    ];
    const [below, above] = [listFrom(end, readyEnd), listFrom(readyStart, start).reverse()];
    const coming = [...below.splice(0, neededEnd - end), ...above.splice(0, start - neededStart)];
    const isLate = coming.length > 0;
    const missing = below.length >= above.length ? below : above;
    if (!isLate) {
      const isLast = missing.at(-1) === 0 || missing.at(-1) === this.count - 1;
      if (missing.length < ROWS_AT_A_TIME && !isLast) return false;
      if (!hasTime) return true;
    }
    // A new slot takes as long as a whole batch in used ones.
    const free = Math.max(leaving.length - coming.length, isLate ? 0 : 1);
    coming.push(...missing.slice(0, Math.min(free, isLate ? ROWS_WHEN_LATE : ROWS_AT_A_TIME)));

    const rows = [...this.rows];
    coming.forEach((row, index) => {
      const left = leaving[index];
      rows[left === undefined ? rows.length : rows.indexOf(left)] = row;
    });
    this.rows = rows;
    return true;
  }

  private getEnds() {
    return [Math.min(...this.rows), Math.max(...this.rows) + 1] as const;
  }

  private getHeight(row: number) {
    return row < this.count ? (this.heights[row] ?? this.estimatedHeight) : 0;
  }

  private findRow(place: number) {
    let { row, top } = this.anchor;
    while (row > 0 && (top > place || row >= this.count)) top -= this.getHeight(--row);
    while (row < this.count - 1 && top + this.getHeight(row) <= place) top += this.getHeight(row++);
    return row;
  }

  private findRows(top: number, height: number) {
    return [this.findRow(top), this.findRow(top + height) + 1] as const;
  }
}
