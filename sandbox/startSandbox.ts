import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { BuildSettings } from '../platform/buildSettings/types';
import { serviceAccounts } from './chain/serviceAccounts';
import { companionApp } from './companion';
import { createControl, type Stage } from './control';
import { createWorld } from './createWorld';
import { features } from './features';
import { identityProvider } from './identity';
import { signingService } from './mpc';
import { mpcSettings } from './mpc/settings';
import { nearNode } from './near';
import { appFile } from './server/appFiles';
import { createHttpServer } from './server/httpServer';
import { staticFile } from './server/staticFiles';
import { walletApi } from './wallet';
import { Clock } from './world/Clock';
import type { World } from './world/World';

interface Options {
  /** Any free one when absent. */
  port?: number;
  /** Where the built app lies, to serve it from the same address. */
  appDirectory?: string;
  /** Build settings for the app's page, such as `isE2E`. */
  settings?: Partial<BuildSettings>;
  createClock?: () => Clock;
}

export interface Sandbox {
  /** "http://localhost:4000" */
  url: string;
  /** The present one: a reset exchanges it. */
  readonly world: World;
  close(): void;
}

/** Every server that the app talks to. */
const services = [
  nearNode,
  walletApi,
  identityProvider,
  signingService,
  ...features.flatMap(({ services = [] }) => services),
  // Last: features answer links of their own below its address.
  companionApp,
];

/** Pictures that answers of the services point to. */
const PICTURES = '/files/';
/** The app's own, for pages that it opens. */
const FONTS = '/files/fonts/';

const FILES = join(__dirname, 'files');
const WEB_PAGE = /^pages\/.+\.html$/;

/** One plain page stands for all those of the web that the sandbox lacks. */
const answerFile = async (path: string) =>
  (await staticFile(FILES, path)) ?? (WEB_PAGE.test(path) ? staticFile(FILES, 'pages/any.html') : undefined);

/** Its page lies in files/pages. */
const CARD_WIDGET = 'https://widget.cards.example';

/** Leads a build of the app to this server, whatever address it was opened at. */
export const settingsFor = (origin: string): Partial<BuildSettings> => ({
  apiHost: origin,
  stagingApiHost: origin,
  nearNodes: { mainnet: `${origin}/near/mainnet`, testnet: `${origin}/near/testnet` },
  mpc: { mainnet: mpcSettings(origin), testnet: mpcSettings(origin) },
  websiteUrl: `${origin}${PICTURES}website`,
  wertOrigins: { mainnet: CARD_WIDGET, testnet: CARD_WIDGET },
  chainKeyReturnAccounts: { mainnet: serviceAccounts.chainKeys, testnet: serviceAccounts.chainKeys },
  identityUrl: `${origin}/identity`,
  journalUrl: `${origin}/control/journal`,
  otaHost: new URL(origin).host,
});

export async function startSandbox({
  port = 0,
  appDirectory,
  settings = {},
  createClock = () => new Clock(),
}: Options = {}): Promise<Sandbox> {
  const stage: Stage = {
    world: createWorld(createClock()),
    settings: { ...settings },
    reset() {
      stage.world = createWorld(createClock());
      stage.settings = { ...settings };
    },
  };
  const server = createHttpServer({
    getWorld: () => stage.world,
    services,
    control: createControl(stage),
    async getFile(path, origin, acceptedEncodings) {
      if (path.startsWith(FONTS))
        return staticFile(join(__dirname, '../assets/fonts'), path.slice(FONTS.length));
      if (path.startsWith(PICTURES)) return answerFile(path.slice(PICTURES.length));
      if (!appDirectory) return undefined;
      return appFile(appDirectory, path, { ...settingsFor(origin), ...stage.settings }, acceptedEncodings);
    },
  });
  // Only this machine: whoever reaches the control address can do everything.
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    get world() {
      return stage.world;
    },
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
