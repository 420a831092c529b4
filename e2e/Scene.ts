import type { Start, Wallet } from './wallet';

type Routes = ReactNavigation.RootParamList;

/** One state of one screen, for `npm run look`. A feature lists them in a `scenes.ts` beside its routes. */
export type Scene =
  | {
      [Route in keyof Routes]: Setting & {
        route: Route;
        /** A function may take them from the world. */
        params?: Routes[Route] | ((wallet: Wallet) => Routes[Route] | Promise<Routes[Route]>);
      };
    }[keyof Routes]
  | (Setting & { /** A page of the gallery. */ section: string });

export interface Setting extends Pick<Start, 'flags' | 'balances'> {
  /** Tells it from the route's other scenes. */
  name?: string;
  /** The demo wallet when absent. An empty one is new and holds `balances`, if any. */
  user?: 'empty' | 'signedOut';
  /** Requests whose line holds such a text are answered with 500. */
  failing?: string | string[];
  /** Requests whose line holds such a text get no answer before the picture. */
  waiting?: string | string[];
  /** Routes that must be opened first. */
  through?: (keyof Routes)[];
  /** 320 by 640 points. */
  narrow?: boolean;
  /** Sets up the world before the app starts. */
  prepare?: (wallet: Wallet, account?: { accountId: string; username: string }) => unknown;
  /** Taps, types or scrolls before the picture. */
  act?: (wallet: Wallet) => unknown;
  /**
   * Pictures what follows as a strip, from this tap to the rest. Without a tap it is the opening of the route itself:
   * `film: true`.
   */
  film?: true | ((wallet: Wallet) => unknown);
  /** Lets screens end what they play when they open. */
  waitMs?: number;
}

/** A scene whose dropped frames `npm run measure` counts. Listed as `motions`. */
export type Motion = Scene & {
  /**
   * Scrolls, flings or starts a counter. Frames count while it runs, and for two seconds at least. Look for elements in
   * `act`: the search runs in the page, and would count too.
   */
  move?: (wallet: Wallet) => unknown;
};
