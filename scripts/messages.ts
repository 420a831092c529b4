// Checks the app's texts and their translations, and puts the catalogues in order; "--check" changes no file.
//   npm run messages de          also writes what lacks a German text, in English, to build/translations/de.json
//   npm run messages de <file>   first takes the sound entries of such a file, translated, into the catalogue
import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { TRANSLATED, getCataloguePath, readCatalogue, writeCatalogue } from './messages/catalogueFiles';
import { checkTranslations, getUntranslated, inOrder, type Catalogue } from './messages/checkTranslations';
import { readEnglish } from './messages/readEnglish';

const { values, positionals } = parseArgs({
  options: { check: { type: 'boolean' } },
  allowPositionals: true,
});
const [language, ...deliveries] = positionals;
if (language && !TRANSLATED.includes(language)) {
  console.error(`No such catalogue: ${language}. Catalogues: ${TRANSLATED.join(', ')}`);
  process.exit(1);
}

const { catalogue: english, problems } = readEnglish();
const counts = (language ? [language] : TRANSLATED).map((name) => {
  const path = getCataloguePath(name);
  const found = Object.assign(readCatalogue(path), ...deliveries.map(takeDelivery)) as Catalogue;
  const catalogue = inOrder(english, found);
  check(`translations/${name}.json`, catalogue);

  if (!values.check) writeCatalogue(path, catalogue);
  else if (Object.keys(found).join() !== Object.keys(catalogue).join()) {
    problems.push(`translations/${name}.json is out of order: run "npm run messages"`);
  }

  const untranslated = getUntranslated(english, catalogue);
  const list = `build/translations/${name}.json`;
  // A translator's own file keeps the entries that were refused.
  const isListed = language && deliveries.length === 0;
  if (isListed) {
    // What a translator has written there and not yet handed in stays.
    const begun = existsSync(list) ? readCatalogue(list) : {};
    const entries = Object.entries(untranslated).map(([id, text]) => [id, begun[id] ?? text]);
    writeCatalogue(list, Object.fromEntries(entries));
  }
  return `${name} ${Object.keys(untranslated).length}${isListed ? ` (listed in ${list})` : ''}`;
});

console.log(
  [...problems, `${Object.keys(english).length} texts. Not translated: ${counts.join(', ')}`].join('\n'),
);
if (problems.length > 0) process.exitCode = 1;

/** Notes what is wrong with the entries, and returns the ids of those. */
function check(file: string, catalogue: Catalogue): Set<string> {
  const found = checkTranslations(english, catalogue);
  problems.push(...found.map(([id, problem]) => `${file}: "${id}": ${problem}`));
  return new Set(found.map(([id]) => id));
}

function takeDelivery(file: string): Catalogue {
  const delivered = readCatalogue(file);
  const refused = check(file, delivered);
  const taken = Object.entries(delivered).filter(([id]) => !refused.has(id));
  const unchanged = taken.filter(([id, text]) => text === english[id]);
  console.log(
    `${file}: ${taken.length} taken (${unchanged.length} read as in English), ${refused.size} refused`,
  );
  return Object.fromEntries(taken);
}
