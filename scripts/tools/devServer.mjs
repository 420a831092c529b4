import { once } from 'node:events';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { root, start } from './run.mjs';

/** Where the bundler has something to say; all other addresses are the sandbox's. */
const bundlerPaths =
  /\.(bundle|map)$|^\/(assets|hot|message|symbolicate|status|logs|_expo|open-stack-frame)\b/;

const pageFolder = 'build/dev';

/** The bundler has the sources and the files of public/; all other addresses are the sandbox's. */
const isBundlers = (path) =>
  bundlerPaths.test(path) || (path !== '/' && existsSync(join(root, 'public', path)));

/** Starts the bundler with live reload, and keeps its page where the sandbox finds it. */
export async function startBundler(port) {
  const env = { CI: undefined, EXPO_PUBLIC_GALLERY: '1' };
  const bundler = start(['expo', 'start', '--port', String(port)], { env, show: true });
  const page = await Promise.race([
    readPage(port),
    once(bundler, 'exit').then(() => Promise.reject(new Error('The bundler ended'))),
  ]);
  mkdirSync(join(root, pageFolder), { recursive: true });
  writeFileSync(join(root, pageFolder, 'index.html'), page);
  return pageFolder;
}

async function readPage(port) {
  for (;;) {
    try {
      const answer = await fetch(`http://localhost:${port}/`, { headers: { Accept: 'text/html' } });
      if (answer.ok) return await answer.text();
    } catch {
      // The server isn't up yet.
    }
    await wait(300);
  }
}

/** One address for both: live reload works only where the app's page comes from. */
export async function joinServers({ port, bundler, getSandboxPort }) {
  const forward = (incoming, onAnswer) => {
    const { url, method, headers } = incoming;
    const outgoing = request({
      host: 'localhost',
      port: headers.upgrade || isBundlers(url.split('?')[0]) ? bundler : getSandboxPort(),
      path: url,
      method,
      headers,
    });
    outgoing.on('response', onAnswer);
    return outgoing;
  };

  const server = createServer((incoming, response) => {
    const outgoing = forward(incoming, (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    });
    outgoing.on('error', () => response.writeHead(502).end());
    incoming.pipe(outgoing);
  });
  server.on('upgrade', (incoming, socket) => {
    const outgoing = forward(incoming, () => socket.destroy());
    outgoing.on('error', () => socket.destroy());
    outgoing.on('upgrade', ({ rawHeaders }, other) => {
      const lines = rawHeaders.map((text, index) => (index % 2 ? `${text}\r\n` : `${text}: `));
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('')}\r\n`);
      other.on('error', () => socket.destroy()).pipe(socket);
      socket.on('error', () => other.destroy()).pipe(other);
    });
    outgoing.end();
  });
  server.listen(port, 'localhost');
  await once(server, 'listening');
  return `http://localhost:${port}`;
}
