import { actions } from 'near-api-js';
import type { QuoteTransaction } from '../../../src/shared/relayer/metaApi';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { ftTransfer, transaction, type Operations } from '../../relayer/operations';
import { Refusal } from '../../server/endpoint';
import { steer, type Switch } from '../../server/steer';
import { worldState } from '../../world/World';

const sticker = ftTransfer({ receiver_id: 'maya.roziv.near', amount: `5${'0'.repeat(18)}`, memo: 'Sticker' });

/** What web apps have left at the wallet server, by the id that their links carry. */
const requestsOf = worldState(
  () =>
    new Map<string, QuoteTransaction[]>([
      ['sticker', [transaction(rozivToken.accountId, sticker)]],
      ['tip', [transaction('maya.roziv.near', actions.transfer(10n ** 23n))]],
    ]),
);

export const linkingOperations: Operations = {
  roziv_wallet_selector_linking_request({ world, entity: { id = '' } }) {
    const found = requestsOf(world).get(id);
    if (!found) throw new Refusal(404, 'unknown_request', 'This request is not known');
    return found;
  },
};

export const linkingControl: Switch[] = [
  steer(
    'PUT linking_requests/:id',
    "a web app's request that links name by its id",
    ({ world, parts, body }) => {
      requestsOf(world).set(parts.id!, body as QuoteTransaction[]);
      return body;
    },
  ),
];
