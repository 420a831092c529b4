import { Answer, decodePart, Refusal, type Endpoint, type Request } from './endpoint';

/** The JSON that a service's clients expect. */
interface Format {
  answer(answer: Answer): unknown;
  refusal(refusal: Refusal): unknown;
}

/** Endpoints below one address. */
export interface Service {
  /** Begins and ends with a slash. */
  base: string;
  format: Format;
  endpoints: Endpoint[];
  /** Names what a request is about where its address doesn't tell. */
  subject?: (body: unknown) => string;
}

export interface Reply {
  status: number;
  body: unknown;
}

export const envelope: Format = {
  answer: ({ data, meta }) => ({ data: data ?? null, meta }),
  refusal: ({ code, status, title }) => ({ errors: [{ code, status, title }] }),
};

export const bare: Format = {
  answer: ({ data }) => data ?? null,
  refusal: ({ code, message }) => ({ code, message }),
};

async function handle(endpoints: Endpoint[], method: string, path: string, request: Omit<Request, 'parts'>) {
  const matches = endpoints
    .filter((endpoint) => endpoint.method === method && endpoint.path.test(path))
    // "sequences/accepted.json" goes before "sequences/:id.json".
    .sort((one, other) => one.partNames.length - other.partNames.length);
  const [endpoint] = matches;
  if (!endpoint) throw new Refusal(404, 'not_found', `There is no ${method} ${path}`);

  const [, ...values] = endpoint.path.exec(path) ?? [];
  const parts = Object.fromEntries(
    endpoint.partNames.map((name, index) => [name, decodePart(values[index]!)]),
  );
  const result = await endpoint.handle({ ...request, parts });
  return result instanceof Answer ? result : new Answer(result);
}

/** Never fails: a fault of the sandbox itself is answered with status 500 and shown where it runs. */
export async function ask(
  { endpoints, format }: Service,
  method: string,
  path: string,
  request: Omit<Request, 'parts'>,
): Promise<Reply> {
  try {
    return { status: 200, body: format.answer(await handle(endpoints, method, path, request)) };
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(`${method} ${path}:`, error);
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'sandbox_fault', String(error));
    return { status: refusal.status, body: format.refusal(refusal) };
  }
}
