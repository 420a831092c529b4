// Finds files, exports and packages that nothing uses. Those in knip.awaited.txt wait for a feature still to come.
//   npm run unused          takes out of that list what is in use by now, and never adds to it
//   npm run unused check    changes nothing
//   npm run unused accept   writes the list anew, with all that is unused today
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './tools/run.mjs';

const LIST = 'knip.awaited.txt';
/** Findings of other kinds, such as an import that leads nowhere, are faults whatever comes later. */
const MAY_WAIT = /^\S+ (files|exports|types|enumMembers|namespaceMembers|nsExports|nsTypes|dependencies)\b/;

const mode = process.argv[2];
const output = await run(['knip', '--no-progress', '--no-exit-code', '--reporter=json']);
const { issues } = JSON.parse(output.split('\n').find((line) => line.startsWith('{')));
const findings = issues.flatMap(({ file, owners: _, ...kinds }) =>
  Object.entries(kinds).flatMap(([kind, items]) =>
    items.map(({ name, namespace }) =>
      kind === 'files' ? `${file} files` : `${file} ${kind} ${namespace ? `${namespace}.` : ''}${name}`,
    ),
  ),
);

const path = join(root, LIST);
const listed = new Set(existsSync(path) ? readFileSync(path, 'utf8').split('\n').filter(Boolean) : []);
const isAwaited = (finding) =>
  MAY_WAIT.test(finding) &&
  // A file that comes into use seldom does so with all its exports at once.
  (mode === 'accept' || listed.has(finding) || listed.has(`${finding.split(' ')[0]} files`));

const awaited = [...new Set(findings.filter(isAwaited))].sort();
if (mode !== 'check') writeFileSync(path, awaited.map((line) => `${line}\n`).join(''));

const unused = findings.filter((finding) => !isAwaited(finding)).sort();
console.log([...unused, `${unused.length} unused, ${awaited.length} awaited in ${LIST}`].join('\n'));
if (unused.length > 0) process.exitCode = 1;
