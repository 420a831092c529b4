import { setTimeout as wait } from 'node:timers/promises';
import type { Wallet } from './wallet';

interface Tile {
  /** The middle of its lane, in points. */
  x: number;
  /** When it lies in the middle of the target zone, in Unix milliseconds. */
  time: number;
}

/** A tile lies there after that share of its fall. */
const TO_ZONE = 2301 / 3250;

/** The tiles that are still to come, the next ones first. */
const findTiles = (wallet: Wallet) =>
  wallet.getByTestId('tile').evaluateAll((views, share) => {
    const now = performance.timeOrigin + performance.now();
    const tiles = views.flatMap((view): Tile[] => {
      const [fall] = view.getAnimations();
      const { delay = 0, duration } = fall?.effect?.getTiming() ?? {};
      if (typeof fall?.startTime !== 'number') return [];
      const { left, right } = view.querySelector('img')!.getBoundingClientRect();
      const lane = Math.floor(((left + right) / 2 / innerWidth) * 3);
      const time = performance.timeOrigin + fall.startTime + delay + share * Number(duration);
      return time > now ? [{ x: ((lane + 0.5) * innerWidth) / 3, time }] : [];
    });
    return tiles.sort((one, other) => one.time - other.time);
  }, TO_ZONE);

/** Fingers over the road of a run. They tell the browser when they went down, however busy the machine is. */
export async function createFingers(wallet: Wallet) {
  const devtools = await wallet.page.context().newCDPSession(wallet.page);
  const { height } = wallet.page.viewportSize()!;
  const resting: number[] = [];
  const touch = (type: 'touchStart' | 'touchEnd', places: number[], time: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x, id) => ({ x, y: height * 0.75, id })),
      timestamp: time / 1000,
    });

  /** Waits for the next row that nobody has tapped. */
  async function findRow(): Promise<Tile[]> {
    for (;;) {
      const tiles = await findTiles(wallet);
      const row = tiles.filter(({ time }) => time < tiles[0]!.time + 100);
      if (row.length > 0) return row;
      await wait(100);
    }
  }

  return {
    /** Taps the next row, one finger for each tile, so many milliseconds after the best moment. Fingers may stay there. */
    async tapRow(late = 0, { stays = false } = {}): Promise<void> {
      const row = await findRow();
      const time = row[0]!.time + late;
      await wait(Math.max(0, time - Date.now() + 5));
      const places = row.map(({ x }) => x);
      await touch('touchStart', [...resting, ...places], time);
      if (stays) resting.push(...places);
      else await touch(resting.length > 0 ? 'touchStart' : 'touchEnd', resting, time + 30);
    },
    /** Taps all lanes, row after row that comes a second after the last: for whoever must not disturb the page. */
    async createDrummer(rows: number): Promise<() => Promise<void>> {
      const [{ time }] = (await findRow()) as [Tile];
      const { width } = wallet.page.viewportSize()!;
      const lanes = [1, 3, 5].map((part) => (part / 6) * width);
      return async () => {
        for (let row = 0; row < rows; row++) {
          await wait(Math.max(0, time + row * 1000 - Date.now()));
          await touch('touchStart', lanes, time + row * 1000);
          await touch('touchEnd', [], Date.now());
        }
      };
    },
    async lift(): Promise<void> {
      resting.length = 0;
      await touch('touchEnd', resting, Date.now());
    },
  };
}
