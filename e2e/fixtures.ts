import { expect, test as base, type Locator, type Page } from '@playwright/test';
import type { World } from '../platform/control/types';
import type { JournalEntry } from '../platform/journal/types';
import type { Balances } from '../sandbox/chain/balances';
import type { LoggedRequest } from '../sandbox/server/requestLog';
import { startSandbox } from '../sandbox/startSandbox';
import type { Wallet as Account } from '../sandbox/wallet/wallets';
import type { FeatureMap } from '../src/shared/api/appApi';
import { sendSummary } from '../src/shared/testIds/sendSummary';
import { signIn } from './signIn';

export { expect };

/** What a user has before the sign-in. */
interface Scene {
  balances?: Balances;
  flags?: FeatureMap;
}

/** The app in a phone-sized browser, in a world of its own. */
export type Wallet = ReturnType<typeof createWallet>;

function createWallet(page: Page, url: string) {
  let account: Account | undefined;

  /** Steers or reads the world: `control('PATCH flags', { feature_x: true })`. sandbox/README.md lists the requests. */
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

  return {
    page,
    getByLabel: page.getByLabel.bind(page),
    getByRole: page.getByRole.bind(page),
    getByTestId: page.getByTestId.bind(page),
    getByText: page.getByText.bind(page),

    /** Opens the app, or with "?gallery=Buttons" a page of the gallery. */
    open: (query = '') => page.goto(`${url}/${query}`),

    /** Opens the app and signs in as a new user. */
    async signIn({ balances = { ROZIV: '12.4', NEAR: '1' }, flags = {} }: Scene = {}): Promise<Account> {
      account = await control<Account>('POST wallets', { balances });
      await control('PATCH flags', flags);
      await page.goto(url);
      await signIn(page, account.phrase);
      return account;
    },

    /** Drags the knob of the screen's swipe control, or of the one in the given part, as far as it goes. */
    async swipeToConfirm(part: Locator | Page = page): Promise<void> {
      const knob = part.getByTestId(sendSummary.animatedView);
      await knob.scrollIntoViewIfNeeded();
      const { x, y, width, height } = (await knob.boundingBox())!;
      const middle = y + height / 2;
      await page.mouse.move(x + width / 2, middle);
      await page.mouse.down();
      await page.mouse.move(page.viewportSize()!.width - 1, middle, { steps: 10 });
      await page.mouse.up();
    },

    /** Uses a switch around the app, such as `around('openLink', 'roziv://send')`. */
    around: <Name extends keyof World>(name: Name, ...values: unknown[]) =>
      page.evaluate(
        ([key, given]) => (window.rozivWorld?.[key] as (...all: unknown[]) => unknown)(...given),
        [name, values] as const,
      ),

    /** The user leaves the app for a moment, and it refreshes what it shows. */
    async leaveAndReturn(): Promise<void> {
      await this.around('setAppState', 'background');
      await this.around('setAppState', 'active');
    },

    control,
    /** What the app asked its servers for, oldest first. */
    requests: (match = '') => control<LoggedRequest[]>(`GET requests?match=${encodeURIComponent(match)}`),
    /** What the app told the services of vendors. */
    journal: (service = '') => control<JournalEntry[]>(`GET journal?service=${encodeURIComponent(service)}`),

    chain: {
      /** What the signed-in user really has. */
      async balance(symbol = 'ROZIV'): Promise<string | undefined> {
        return (await control<Balances>(`GET balances/${account?.accountId}`))[symbol];
      },
    },
  };
}

export const test = base.extend<{ wallet: Wallet }>({
  wallet: async ({ page }, provide) => {
    const sandbox = await startSandbox({
      appDirectory: 'dist/web',
      settings: { isE2E: true, isInternal: true },
    });
    await provide(createWallet(page, sandbox.url));
    sandbox.close();
  },
});
