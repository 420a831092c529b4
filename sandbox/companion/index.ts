import { keyFromPhrase } from '../chain/keyPairs';
import { demoWallet } from '../createWorld';
import { endpoint, fields } from '../server/endpoint';
import { bare, type Service } from '../server/service';
import { worldState } from '../world/World';

/** What the companion app knows of its user, and hands to the wallet. */
interface CompanionUser {
  /** Travels as its key. */
  phrase?: string;
  username?: string;
  vazId?: string;
  email?: string;
}

const companion = worldState<{ user: CompanionUser }>(() => ({
  user: { phrase: demoWallet.phrase, username: demoWallet.username },
}));

/** The step-counting app on the same phone. A browser brings its links here, and opens the `link` of the answer. */
export const companionApp: Service = {
  base: '/companion/',
  format: bare,
  endpoints: [
    endpoint('GET roziv/login', ({ world }) => {
      const { phrase, ...details } = companion(world).user;
      const key = phrase ? `/${keyFromPhrase(phrase).toString()}` : '';
      return { link: `roziv://login${key}?${new URLSearchParams(details)}` };
    }),
  ],
};

export const companionControl = [
  endpoint('PUT companion', ({ world, body }) => (companion(world).user = fields<CompanionUser>(body))),
];
