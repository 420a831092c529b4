import { randomBytes } from 'node:crypto';
import { Refusal, type Request } from '../server/endpoint';
import { steer } from '../server/steer';
import { worldState, type World } from '../world/World';

/** Account ids by the tokens that are alive. */
const sessions = worldState(() => new Map<string, string>());

/** Whether the server has stopped serving this version of the app. */
const version = worldState(() => ({ isOutdated: false }));

const TOKEN_MARK = 'sandbox-';

/** Answered to a session that has ended: the app signs out. */
const SESSION_ENDED = 452;
/** Answered to an outdated app: it asks for an update and nothing else works. */
const UPDATE_REQUIRED = 450;

export function openSession(world: World, accountId: string): string {
  const token = TOKEN_MARK + randomBytes(24).toString('base64url');
  sessions(world).set(token, accountId);
  return token;
}

/** Tells who is asking; nothing when the request carries no token. */
export function identify({ world, headers }: Request): string | undefined {
  if (version(world).isOutdated) throw new Refusal(UPDATE_REQUIRED, 'update_required');
  const token = headers['authentication-token'];
  if (token === undefined) return undefined;
  const accountId = sessions(world).get(String(token));
  if (accountId !== undefined) return accountId;
  // A token from before the sandbox was restarted or reset has ended, too: the app would stay signed in to nothing.
  throw String(token).startsWith(TOKEN_MARK)
    ? new Refusal(SESSION_ENDED, 'session_ended')
    : new Refusal(401, 'unauthorized');
}

export const sessionsControl = [
  steer('DELETE sessions', 'ends all sessions: the app gets 452', ({ world }) => sessions(world).clear()),
  steer('DELETE sessions/:accountId', "ends a user's sessions", ({ world, parts }) => {
    for (const [token, accountId] of sessions(world)) {
      if (accountId === parts.accountId) sessions(world).delete(token);
    }
  }),
  steer(
    'PUT update_required',
    'true lets the wallet server answer 450, until told false',
    ({ world, body }) => {
      version(world).isOutdated = body === true;
    },
  ),
];
