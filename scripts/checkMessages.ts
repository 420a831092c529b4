// Checks the app's texts.
import { readFileSync, readdirSync } from 'node:fs';
import { makeCatalogue } from './messages/makeCatalogue';

// The gallery is for developers, and tests make up texts of their own.
const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path.replaceAll('\\', '/')}`)
  .filter((path) => /\.tsx?$/.test(path) && !/\.test\.tsx?$|^src\/Gallery\//.test(path))
  .map((path) => ({ path, text: readFileSync(path, 'utf8') }));

const { catalogue, problems } = makeCatalogue(files);

console.log([...problems, `${Object.keys(catalogue).length} texts`].join('\n'));
if (problems.length > 0) process.exitCode = 1;
