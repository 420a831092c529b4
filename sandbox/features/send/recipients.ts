import type { Recipient } from '../../../src/shared/api/appApi';
import { Refusal } from '../../server/endpoint';
import { accountRecords, findUser } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';

/** Places to send to that are nobody's wallet. */
export const addresses = {
  /** An exchange's deposit address, registered with Roziv. */
  exchange: '7e3a9c41d05b86f2a1c4e97d3b58f06a2d9e14c7b3f85a60e1d72c94b6a3f058',
  /** A named account that has never held a token. */
  named: 'harbour.near',
  /** The server has a record of it, the chain has no such account. */
  missing: 'd4b1f08e6c27a9350f8d1b7e42c96a03e5f7d28b19c4a6e0b3d5f71c8a2e9046',
};

const PICTURED = ['maya', 'noah'];

export const recipients = [
  /** Finds users by name or account, and any other account of the chain by its id. */
  forUser('GET accounts/by_username.json', ({ world, query, origin }): Recipient => {
    const text = query.get('username') ?? '';
    const user = findUser(world, text) ?? accountRecords(world).get(text);
    if (user) {
      // What concerns only its owner stays out.
      const { account_id, username } = user;
      const avatar = PICTURED.includes(username)
        ? { preview: `${origin}/files/people/${username}.webp` }
        : undefined;
      return { id: account_id, account_id, username, avatar };
    }
    if (world.chain.head.state.get(text) || text === addresses.missing) return { account_id: text };
    throw new Refusal(404, 'account_not_found', 'Account not found');
  }),
];
