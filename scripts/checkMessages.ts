// Checks the app's texts and their English catalogue; with "--write", writes the catalogue.
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { makeCatalogue } from './messages/makeCatalogue';

const cataloguePath = 'translations/en.json';

// The gallery is for developers, and tests make up texts of their own.
const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path.replaceAll('\\', '/')}`)
  .filter((path) => /\.tsx?$/.test(path) && !/\.test\.tsx?$|^src\/Gallery\//.test(path))
  .map((path) => ({ path, text: readFileSync(path, 'utf8') }));

const { catalogue, problems } = makeCatalogue(files);
const fresh = `${JSON.stringify(catalogue, null, 2)}\n`;

if (process.argv.includes('--write')) {
  writeFileSync(cataloguePath, fresh);
} else if (!existsSync(cataloguePath) || readFileSync(cataloguePath, 'utf8') !== fresh) {
  problems.push(`${cataloguePath} is out of date: run "npm run messages"`);
}

console.log([...problems, `${Object.keys(catalogue).length} texts`].join('\n'));
if (problems.length > 0) process.exitCode = 1;
