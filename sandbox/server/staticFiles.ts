import { readFile, stat } from 'node:fs/promises';
import { extname, join, posix } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { decodePart } from './endpoint';

export interface StaticFile {
  body: Buffer;
  headers: Record<string, string>;
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const PACKABLE = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf']);
/** The builder writes a hash of the contents into such names. */
const HASHED_NAME = /[.-][0-9a-f]{16,}\./;

const packers = {
  br: {
    extension: '.br',
    pack: (body: Buffer) =>
      promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  },
  gzip: { extension: '.gz', pack: (body: Buffer) => promisify(gzip)(body) },
};

const packed = new Map<string, Promise<Buffer>>();

const exists = (path: string) =>
  stat(path).then(
    (found) => found.isFile(),
    () => false,
  );

/** Packs a file once for each state that it is seen in, unless the build has packed it already. */
async function packedFile(path: string, encoding: keyof typeof packers): Promise<Buffer> {
  const { extension, pack } = packers[encoding];
  if (await exists(path + extension)) return readFile(path + extension);
  const key = `${encoding} ${(await stat(path)).mtimeMs} ${path}`;
  const body = packed.get(key) ?? readFile(path).then(pack);
  packed.set(key, body);
  return body;
}

/** Reads a file below a directory by the path of a request; nothing when there is none. */
export async function staticFile(
  directory: string,
  requested: string,
  accepted = '',
): Promise<StaticFile | undefined> {
  // Normalised from the root, so that no ".." leads out of the directory.
  const path = join(directory, posix.normalize(`/${decodePart(requested)}`));
  if (!(await exists(path))) return undefined;

  const extension = extname(path);
  const headers: Record<string, string> = {
    'Content-Type': TYPES[extension] ?? 'application/octet-stream',
    'Cache-Control': HASHED_NAME.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  };
  if (!PACKABLE.has(extension)) return { body: await readFile(path), headers };

  const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : undefined;
  headers.Vary = 'Accept-Encoding';
  if (!encoding) return { body: await readFile(path), headers };
  return { body: await packedFile(path, encoding), headers: { ...headers, 'Content-Encoding': encoding } };
}
