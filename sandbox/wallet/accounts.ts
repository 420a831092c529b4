import type { AccountRecord } from '../../src/shared/api/appApi';
import { endpoint, fields, Refusal } from '../server/endpoint';
import { accountRecords, findUser } from './accountRecords';
import { forUser } from './endpoints';

export const accounts = [
  forUser('GET accounts/me.json', ({ user }) => user),

  forUser('GET accounts/by_username.json', ({ world, query }) => {
    const found = findUser(world, query.get('username') ?? '');
    if (!found) throw new Refusal(404, 'account_not_found', 'Account not found');
    // What concerns only its owner stays out.
    const { account_id, username, first_name } = found;
    return { id: account_id, account_id, username, first_name };
  }),
];

export const accountsControl = [
  /** Changes members of a user's record: a connected companion app, a minting pause, a failed fraud check. */
  endpoint('PATCH users/:accountId', ({ world, parts, body }) => {
    const user = accountRecords(world).get(parts.accountId);
    if (!user) throw new Refusal(404, 'account_not_found');
    return Object.assign(user, fields<Partial<AccountRecord>>(body));
  }),
];
