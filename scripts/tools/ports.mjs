import { once } from 'node:events';
import { createServer } from 'node:net';

/** The first free port of this machine from the wanted one on. */
export async function findPort(wanted) {
  for (let port = wanted; port < wanted + 100; port++) {
    if (await isFree(port)) return port;
  }
  throw new Error(`The ports from ${wanted} on are all busy`);
}

async function isFree(port) {
  const server = createServer().listen(port, 'localhost');
  try {
    await once(server, 'listening');
    return true;
  } catch {
    return false;
  } finally {
    server.close();
  }
}
