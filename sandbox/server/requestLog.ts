import type { IncomingHttpHeaders } from 'node:http';
import { endpoint } from './endpoint';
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
  endpoint('GET requests', ({ world, query }) =>
    log(world).filter(({ line }) => line.includes(query.get('match') ?? '')),
  ),
  endpoint('DELETE requests', ({ world }) => void log(world).splice(0)),
];
