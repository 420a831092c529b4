/*
 * Runs a real HTTP server on the loopback address, so that a test exercises the client's own
 * network code. Each request other than a preflight is read whole, recorded, and handed to
 * `respond`, whose answer goes out as JSON after its delay.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface ReceivedRequest {
  method: string;
  url: string;
  headers: IncomingHttpHeaders;
  body: unknown;
}

export interface Answer {
  status?: number;
  body?: unknown;
  delay?: number;
}

/** A server of the maker for a unit test. It answers with `respond` and keeps what it was asked. */
export async function startServer(respond: (request: ReceivedRequest) => Answer) {
  // The caller gets this very array, so it goes on filling after the start.
  const requests: ReceivedRequest[] = [];
  const server = createServer(async (message, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader(
      'Access-Control-Allow-Headers',
      message.headers['access-control-request-headers'] ?? '*',
    );
    response.setHeader('Access-Control-Allow-Methods', '*');
    // Preflights end here, so they are neither recorded nor shown to `respond`.
    if (message.method === 'OPTIONS') return void response.end();

    let text = '';
    for await (const chunk of message) text += chunk;
    const { method = '', url = '', headers } = message;
    const request = { method, url, headers, body: text ? JSON.parse(text) : undefined };
    requests.push(request);
    const { status = 200, body, delay = 0 } = respond(request);
    setTimeout(() => {
      response.statusCode = status;
      response.setHeader('Content-Type', 'application/json');
      response.end(body === undefined ? '' : JSON.stringify(body));
    }, delay);
  });
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}`, requests, close: () => server.close() };
}
