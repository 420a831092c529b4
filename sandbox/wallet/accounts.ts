/*
 * Gives users their own record and lets control change the record of any user by account id.
 */
import type { AccountRecord } from '../../src/shared/api/appApi';
import { fields, Refusal } from '../server/endpoint';
import { steer } from '../server/steer';
import { accountRecords } from './accountRecords';
import { forUser } from './endpoints';

export const accounts = [forUser('GET accounts/me.json', ({ user }) => user)];

export const accountsControl = [
  steer(
    'PATCH users/:accountId',
    "members of a user's record: a connected companion app, a minting pause, a failed fraud check",
    ({ world, parts, body }) => {
      const user = accountRecords(world).get(parts.accountId);
      if (!user) throw new Refusal(404, 'account_not_found');
      // Changes the stored record itself, so later lookups find the new values; members that the
      // body leaves out stay.
      return Object.assign(user, fields<Partial<AccountRecord>>(body));
    },
  ),
];
