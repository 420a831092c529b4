import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { BuildSettings } from '../../platform/buildSettings/types';
import { staticFile, type StaticFile } from './staticFiles';

/** Text that stays inside its script element, whatever it holds. */
const scriptText = (value: unknown): string => JSON.stringify(value).replace(/</g, '\\u003c');

/** The app's page, told which servers to use. */
async function page(directory: string, settings: Partial<BuildSettings>): Promise<StaticFile> {
  const html = await readFile(join(directory, 'index.html'), 'utf8');
  const script = `<script>window.rozivSettings = ${scriptText(settings)}</script>`;
  return {
    body: Buffer.from(html.replace(/<head[^>]*>/, (head) => head + script)),
    headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-cache' },
  };
}

/** A file of the built app. Addresses that look like no file are the app's own, and show its page. */
export async function appFile(
  directory: string,
  path: string,
  settings: Partial<BuildSettings>,
  acceptedEncodings?: string,
): Promise<StaticFile | undefined> {
  if (extname(path) === '' || path === '/index.html') return page(directory, settings);
  return staticFile(directory, path, acceptedEncodings);
}
