import { keyFromPhrase } from '../chain/keyPairs';
import { demoWallet } from '../createWorld';
import { checkNetwork } from '../near/networks';
import { endpoint, fields, Refusal } from '../server/endpoint';
import { steer } from '../server/steer';
import { bare, type Service } from '../server/service';
import { findOwner, isProven } from '../wallet/authentications';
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

    /** It hands its steps to the server by itself, and leaves the way back to the user. */
    endpoint('GET roziv/wake-up-tracker', () => ({})),

    /** Links its user to the wallet whose key has signed its own text. */
    endpoint('GET roziv/connect/:key', ({ world, parts, query }) => {
      checkNetwork(query.get('network') ?? '');
      const proof = { public_key: parts.key, signature: query.get('signature') ?? '' };
      if (!isProven(proof)) throw new Refusal(403, 'invalid_signature');
      const owner = findOwner(world, parts.key);
      const { username = owner.username, vazId = `walker-${username}` } = companion(world).user;
      owner.ravovozod_user = { id: vazId, username, minting_delay_notice: false };
      return { link: 'roziv://ravovozod-connected' };
    }),
  ],
};

export const companionControl = [
  steer(
    'PUT companion',
    'whom the companion app signs in: {phrase?, username?, vazId?, email?}',
    ({ world, body }) => (companion(world).user = fields<CompanionUser>(body)),
  ),
];
