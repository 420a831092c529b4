import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './run.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Node 20.19 or newer is needed; this is ${process.versions.node}.`);
  process.exit(1);
}

/** Installs the packages of the lock file when some are missing or of another version. */
export async function installPackages() {
  if (packagesAreComplete()) return;
  console.log('Installing packages ...');
  // Some packages ask for a newer Node than they need here; npm's warnings of that look like errors.
  await run(['npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    show: true,
    env: { NODE_ENV: 'development' },
  });
}

function packagesAreComplete() {
  // npm notes here what it really installed.
  const installedList = join(root, 'node_modules/.package-lock.json');
  if (!existsSync(installedList)) return false;
  const installed = readPackages(installedList);
  return Object.entries(readPackages(join(root, 'package-lock.json'))).every(
    ([path, wanted]) => path === '' || wanted.optional || installed[path]?.version === wanted.version,
  );
}

/** @returns {Record<string, { version: string, optional?: boolean }>} */
const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
