import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Catalogue } from './checkTranslations';
import { readEnglish } from './readEnglish';

export const TRANSLATED = ['ar', 'de', 'es', 'fr', 'ja', 'pt_BR'];

export const getCataloguePath = (name: string) => join(__dirname, `../../translations/${name}.json`);

export function readCatalogue(path: string): Catalogue {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch (error) {
    throw new Error(`${path}: ${(error as Error).message}`);
  }
}

/** Writes in one step, and only what differs: a bundler may be reading it. */
export function writeCatalogue(path: string, catalogue: Catalogue): void {
  const text = `${JSON.stringify(catalogue, null, 2)}\n`;
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return;
  const draft = join(dirname(path), `.${process.pid}.tmp`);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(draft, text);
  renameSync(draft, path);
}

/** Every British text is the English one. Committed, the file would change with every feature. */
export const writeBritishCatalogue = () => writeCatalogue(getCataloguePath('en_GB'), readEnglish().catalogue);
