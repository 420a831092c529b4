import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { World } from '../world/World';
import { Refusal } from './endpoint';
import { travel } from './latency';
import { answerAsPlanned } from './plannedAnswers';
import { logRequest, type LoggedRequest } from './requestLog';
import { ask, type Reply, type Service } from './service';
import type { StaticFile } from './staticFiles';

interface Options {
  /** Asked for each request, since the control address may exchange the world. */
  getWorld: () => World;
  services: Service[];
  /** Steers the world. Its own requests are neither logged nor disturbed. */
  control: Service;
  /** What is to be seen at all other addresses. */
  getFile: (path: string, origin: string, acceptedEncodings?: string) => Promise<StaticFile | undefined>;
}

const CORS_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers':
    'Accept-Language, Application-Agent, Authentication-Token, Content-Type, Device-Id, Timezone',
  'Access-Control-Max-Age': '600',
};

const THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;
const BY_NUMBER = /^https?:\/\/([\d.]+|\[[\da-f:]+\])(:\d+)?$/;

/**
 * Whether a request comes from no page at all, or from one that this machine serves. A name other than "localhost"
 * proves nothing: any website can have its own name lead here.
 */
function isFromThisMachine({
  origin,
  referer,
  host,
  'sec-fetch-site': site,
}: IncomingMessage['headers']): boolean {
  const own = `http://${host}`;
  if (!THIS_MACHINE.test(own) && !BY_NUMBER.test(own)) return false;
  const page = origin ?? (referer && new URL(referer).origin);
  if (!page) return site !== 'cross-site';
  return THIS_MACHINE.test(page) || page === own;
}

async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const text = Buffer.concat(chunks).toString();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

function sendJson(response: ServerResponse, { status, body }: Reply, indent?: number): void {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body, null, indent));
}

function sendFile(response: ServerResponse, file: StaticFile | undefined): void {
  if (file) response.writeHead(200, file.headers).end(file.body);
  else response.writeHead(404).end();
}

export function createHttpServer({ getWorld, services, control, getFile }: Options): Server {
  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET', headers } = request;
    const origin = `http://${headers.host}`;
    const { pathname, searchParams: query } = new URL(request.url ?? '/', origin);
    const service = [control, ...services].find(({ base }) => pathname.startsWith(base));
    if (!service)
      return sendFile(response, await getFile(pathname, origin, headers['accept-encoding']?.toString()));

    // It steers everything, and its request log shows session tokens.
    if (service === control && !isFromThisMachine(headers)) throw new Refusal(403, 'foreign_page');

    const world = getWorld();
    const body = await readBody(request);
    const getReply = () =>
      ask(service, method, pathname.slice(service.base.length), { world, origin, query, headers, body });
    if (service === control) return sendJson(response, await getReply(), 2);

    const line = [method, pathname, service.subject?.(body)].filter(Boolean).join(' ');
    const entry: LoggedRequest = {
      line,
      at: world.clock.now(),
      query: Object.fromEntries(query),
      headers,
      body,
    };
    logRequest(world, entry);
    await travel(world);
    const reply = await answerAsPlanned(world, line, getReply);
    await travel(world);
    if (!reply) return void response.destroy();
    entry.status = reply.status;
    sendJson(response, reply);
  }

  // A test that shares this process may hold it up for seconds, and would then meet a connection that is being closed.
  return createServer({ keepAliveTimeout: 0 }, (request, response) => {
    for (const [name, value] of Object.entries(CORS_HEADERS)) response.setHeader(name, value);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    answer(request, response).catch((error) => {
      if (!(error instanceof Refusal)) console.error(`${request.method} ${request.url}:`, error);
      response.writeHead(error instanceof Refusal ? error.status : 500).end();
    });
  });
}
