import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { makeCatalogue } from './makeCatalogue';

const root = join(__dirname, '../..');

// The gallery is for developers, and tests make up texts of their own.
const NOT_FOR_USERS = /\.test\.tsx?$|^src\/Gallery\//;

/** The English texts of the app by id, with all that is wrong with them. */
export const readEnglish = () =>
  makeCatalogue(
    readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
      .map((path) => `src/${path.replaceAll('\\', '/')}`)
      .filter((path) => /\.tsx?$/.test(path) && !NOT_FOR_USERS.test(path))
      .map((path) => ({ path, text: readFileSync(join(root, path), 'utf8') })),
  );
