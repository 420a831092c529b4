import type { Locator, Page } from '@playwright/test';
import type { World } from '../platform/control/types';
import type { JournalEntry } from '../platform/journal/types';
import type { Balances } from '../sandbox/chain/balances';
import { demoWallet } from '../sandbox/createWorld';
import type { LoggedRequest } from '../sandbox/server/requestLog';
import type { Sandbox } from '../sandbox/startSandbox';
import type { Wallet as Account } from '../sandbox/wallet/wallets';
import type { FeatureMap } from '../src/shared/api/appApi';
import { sendSummary } from '../src/shared/testIds/sendSummary';

/** What a user has before the sign-in. */
export interface Start {
  /** The demo wallet, or one that the test has made and given belongings. By default a new one. */
  account?: Account | 'demo';
  /** What a new wallet holds. */
  balances?: Balances;
  flags?: FeatureMap;
  /** Sets up the world for this user, before the app first asks for anything. */
  prepare?: (account: Account) => unknown;
}

/** The app in a phone-sized browser, in a world of its own. */
export type Wallet = ReturnType<typeof createWallet>;

export function createWallet(page: Page, sandbox: Sandbox) {
  const { url } = sandbox;
  let account: Account | undefined;

  /** Steers or reads the world: `control('PATCH flags', { feature_x: true })`. `GET /control/` lists the requests. */
  async function control<Answer>(request: string, body?: unknown): Promise<Answer> {
    const [method, path] = request.split(' ');
    const answer = await fetch(`${url}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${request}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  }

  /** Uses a switch around the app, such as `around('openLink', 'roziv://send')`. */
  const around = <Name extends keyof World>(name: Name, ...values: unknown[]) =>
    page.evaluate(([key, given]) => (window.rozivWorld?.[key] as (...all: unknown[]) => unknown)(...given), [
      name,
      values,
    ] as const);

  return {
    page,
    /** `sandbox.world` is there for what the control address doesn't offer. */
    sandbox,
    getByLabel: page.getByLabel.bind(page),
    getByRole: page.getByRole.bind(page),
    getByTestId: page.getByTestId.bind(page),
    getByText: page.getByText.bind(page),

    /** Opens the app, or with "?gallery=Buttons" a page of the gallery. */
    open: (query = '') => page.goto(`${url}/${query}`),

    /** Opens the app signed in, past the sign-in screens. */
    async signIn({
      balances = { ROZIV: '12.4', NEAR: '1' },
      flags = {},
      ...start
    }: Start = {}): Promise<Account> {
      account = start.account === 'demo' ? demoWallet : start.account;
      account ??= await control<Account>('POST wallets', { balances });
      await control('PATCH flags', flags);
      await start.prepare?.(account);
      await page.goto(url);
      await page.waitForFunction(() => window.rozivWorld?.signIn && window.rozivWorld.getRoute?.());
      const signedOutRoute = await around('getRoute');
      await around('signIn', account.phrase);
      await page.waitForFunction(
        (left) => ![left, undefined].includes(window.rozivWorld?.getRoute?.()),
        signedOutRoute,
      );
      return account;
    },

    /** Opens a route directly. A journey about the way there taps instead. */
    navigate: (route: string, params?: object) => around('navigate', route, params),

    /** Drags the knob of the screen's swipe control, or of the one in the given part, as far as it goes. */
    async swipeToConfirm(part: Locator | Page = page): Promise<void> {
      const knob = part.getByTestId(sendSummary.animatedView);
      await knob.scrollIntoViewIfNeeded();
      // Its screen may still be sliding in.
      await (await knob.elementHandle())!.waitForElementState('stable');
      const { x, y, width, height } = (await knob.boundingBox())!;
      const middle = y + height / 2;
      await page.mouse.move(x + width / 2, middle);
      await page.mouse.down();
      // As a finger does, it starts slowly: a jump off the knob would go to whatever scrolls around it.
      const far = page.viewportSize()!.width - 1;
      const isRTL = x > far / 2;
      await page.mouse.move(x + width / 2 + (isRTL ? -10 : 10), middle);
      await page.mouse.move(isRTL ? 1 : far, middle, { steps: 10 });
      await page.mouse.up();
    },

    around,

    /**
     * A finger moves over the middle of the screen, or from `from`. Upwards, as to scroll on, is a negative `y`. With
     * `lag` it is quick, but the browser hears of its last move so many milliseconds late.
     */
    async fling({ x = 0, y = 0, coasts = true, lag = 0 }, from?: { x: number; y: number }): Promise<void> {
      const { width, height } = page.viewportSize()!;
      const start = from ?? { x: (width - x) / 2, y: (height - y) / 2 };
      const devtools = await page.context().newCDPSession(page);
      const began = Date.now();
      const touch = (type: 'touchStart' | 'touchMove', part: number) =>
        devtools.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: [{ x: start.x + x * part, y: start.y + y * part }],
          timestamp: lag ? (began + part * 50 + (part === 1 ? lag : 0)) / 1000 : undefined,
        });
      await touch('touchStart', 0);
      for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
      // How far it would coast depends on the machine's speed. A finger that has rested has none.
      if (!coasts) await page.waitForTimeout(150);
      await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
      await devtools.detach();
    },

    /** The user leaves the app for a moment, and it refreshes what it shows. */
    async leaveAndReturn(): Promise<void> {
      await around('setAppState', 'background');
      await around('setAppState', 'active');
    },

    /**
     * The page's date moves on (or back), as while a phone sleeps: no timer runs. `page.clock` does it too, but only
     * where it was installed before the app opened: midway it also sets `performance.now()` back to 0.
     */
    moveDate: (ms: number) =>
      page.evaluate((by) => {
        window.Date = new Proxy(Date, {
          construct: (date, given) => Reflect.construct(date, given.length > 0 ? given : [date.now() + by]),
          get: (date, key) => (key === 'now' ? () => date.now() + by : Reflect.get(date, key)),
        });
      }, ms),

    control,
    /** What the app asked its servers for, oldest first. */
    requests: (match = '') => control<LoggedRequest[]>(`GET requests?match=${encodeURIComponent(match)}`),
    /** What the app told the services of vendors. */
    journal: (service = '') => control<JournalEntry[]>(`GET journal?service=${encodeURIComponent(service)}`),

    /** The analytics events whose name begins so: the rest of the name and the parameters, oldest first. */
    async events(prefix: string) {
      const sent = (await control<JournalEntry[]>('GET journal?service=engagement')).map(
        ({ details }) => details as { name?: string; attributes?: string[][] } | undefined,
      );
      return sent.flatMap((event) =>
        event?.name?.startsWith(prefix)
          ? [[event.name.slice(prefix.length), Object.fromEntries(event.attributes ?? [])]]
          : [],
      );
    },

    chain: {
      /** What the signed-in user really has. */
      async balance(symbol = 'ROZIV'): Promise<string | undefined> {
        return (await control<Balances>(`GET balances/${account?.accountId}`))[symbol];
      },
    },
  };
}
