import type { IncomingHttpHeaders } from 'node:http';
import type { World } from '../world/World';

/** "accounts/:username.json" has the part "username". */
type PartName<Text extends string> = Text extends `${infer Name}/${string}` | `${infer Name}.${string}`
  ? PartName<Name>
  : Text;
type PartNames<Route extends string> = Route extends `${string}:${infer Rest}`
  ? PartName<Rest> | PartNames<Rest>
  : never;

export interface Request<Route extends string = string> {
  world: World;
  /** Scheme and host as the client wrote them, for addresses in answers. */
  origin: string;
  parts: Record<PartNames<Route>, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** Parsed JSON, as it came. `fields` reads it. */
  body: unknown;
}

/** A request that the server does not grant. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly title?: string,
  ) {
    super(title ?? code);
  }
}

/** Reads a percent-encoded part of an address. */
export function decodePart(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new Refusal(400, 'malformed_address');
  }
}

/** An answer that is more than its data. */
export class Answer {
  constructor(
    readonly data: unknown,
    readonly meta: object = {},
  ) {}
}

export interface Endpoint {
  method: string;
  path: RegExp;
  partNames: string[];
  /** Returns the answer's data, or an `Answer`. Throws a `Refusal`. */
  handle: (request: Request<never>) => unknown;
}

const escape = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** "GET accounts/:username.json" with what answers it. The path is relative to the service's. */
export function endpoint<Route extends string>(
  route: Route,
  handle: (request: Request<Route>) => unknown,
): Endpoint {
  const [method = '', path = ''] = route.split(' ');
  const partNames = [...path.matchAll(/:(\w+)/g)].map(([, name]) => name!);
  const pattern = path.split(/:\w+/).map(escape).join('([^/]+)');
  return { method, path: new RegExp(`^${pattern}$`), partNames, handle };
}

/** Reads a request's body or a record in it, and refuses it when one of the named fields is missing. */
export function fields<Fields extends object>(record: unknown, ...needed: (keyof Fields & string)[]): Fields {
  const given = typeof record === 'object' && record !== null ? (record as Record<string, unknown>) : {};
  const missing = needed.filter((name) => given[name] === undefined || given[name] === null);
  if (missing.length > 0) throw new Refusal(422, 'missing_parameter', `Missing: ${missing.join(', ')}`);
  return given as Fields;
}
