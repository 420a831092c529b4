import type { IncomingHttpHeaders } from 'node:http';
import { steer } from './steer';
import { worldState, type World } from '../world/World';

export interface LoggedRequest {
  /** "POST /wallet/api/v1/config.json"; for the chain followed by its subject, "query call_function ft_balance_of". */
  line: string;
  /** Milliseconds since the epoch, by the world's clock. */
  at: number;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** Absent as long as there is no answer. */
  status?: number;
}

const KEPT = 5000;

const log = worldState<LoggedRequest[]>(() => []);

export function logRequest(world: World, request: LoggedRequest): void {
  const requests = log(world);
  requests.push(request);
  if (requests.length > KEPT) requests.shift();
}

export const requestLogControl = [
  steer(
    'GET requests',
    'what the app asked for, each with its line; ?match= picks by it',
    ({ world, query }) => log(world).filter(({ line }) => line.includes(query.get('match') ?? '')),
  ),
  steer('DELETE requests', 'forgets what the app asked for', ({ world }) => void log(world).splice(0)),
];
