// Expo's own splitting loads at the start every module that two lazy ones share, which is most of the app. So the
// browser's script is bundled whole and cut here: each import() downloads what it needs and nobody has fetched yet.
import { createHash } from 'node:crypto';
import { readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '_expo/static/js/web';
/** Bytes that imports may download in vain, all together, to save one file. */
const TOLERATED_WASTE = 40_000;

/**
 * What Metro makes of import(): it names the module by its place in the list that ends the importing one, and by its
 * path too where a failure is caught.
 */
const LAZY_IMPORT = /[\w$]+\(([\w$]+)\[\d+\]\)\(\1\[(\d+)\],\1\.paths(?:,"[^"]*")?\)/g;
const OTHER_LAZY_IMPORT = /\(([\w$]+)\[\d+\],\1\.paths\b.{0,80}/;
/** Has the browser compile a script beside the page's work while it arrives, not each function when it is first called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';
/** The start is cut into so many files: each is compiled on a core of its own. */
const PARALLEL_FILES = 4;
const SCRIPT_TAG = /<script src="[^"]*" defer><\/script>/;
const MODULE_END = /,(\d+),\[([\d,nul]*)\]\);\s*$/;

/**
 * Cuts the one script of an exported app into the start and the pieces that are loaded later.
 *
 * @param {string} folder
 * @param {string[]} [firstScreens] The screens that a start ends on, by the names of their exports: each comes in one
 *   file, but for what it shares with those before it.
 */
export function splitScript(folder, firstScreens = []) {
  const [wholeName] = readdirSync(join(folder, SCRIPTS));
  const whole = join(folder, SCRIPTS, wholeName);
  const { prelude, modules, starts } = parse(readFileSync(whole, 'utf8'));
  const write = (name, content) => {
    const code = COMPILE_AHEAD + content;
    const file = `${name}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, SCRIPTS, file), code);
    return file;
  };
  const getCode = (ids) => [...ids].map((id) => `${modules.get(id).code}\n`).join('');

  const first = withDependencies(starts, modules);
  const groups = groupByImports(modules, first);
  const screens = firstScreens.map((name) => takeTogether(groups, findImported(name, modules)));
  const pieces = [...screens, ...mergeSmall([...groups])];
  const files = pieces.map(({ ids }) => write('piece', getCode(ids)));
  const needs = {};
  pieces.forEach(({ imports }, index) => imports.forEach((id) => (needs[id] ??= []).push(index)));

  const loader = `(${installLoader})(${JSON.stringify({ folder: `/${SCRIPTS}/`, files, needs })});\n`;
  const parts = divide(first, modules, PARALLEL_FILES).map(getCode);
  parts[0] = prelude + loader + parts[0];
  parts[parts.length - 1] += starts.map((id) => `__r(${id});`).join('');
  const page = join(folder, 'index.html');
  const tags = (tag) => parts.map((part) => tag.replace(wholeName, write('index', part))).join('');
  writeFileSync(page, readFileSync(page, 'utf8').replace(SCRIPT_TAG, tags));
  rmSync(whole);
}

function parse(script) {
  const end = script.search(/(\n__r\(\d+\);)+\s*$/);
  const starts = script.slice(end).match(/\d+/g).map(Number);
  const [prelude, ...sources] = script.slice(0, end).split(/\n(?=__d\(function)/);
  const modules = sources.map((source) => {
    const [, id, list] = MODULE_END.exec(source) ?? [];
    if (!id) throw new Error(`Metro wrote a module in a form that is not known: ${source.slice(-200)}`);
    const named = JSON.parse(`[${list}]`);
    const lazyPlaces = new Set();
    const code = source.replace(LAZY_IMPORT, (_, names, place) => {
      lazyPlaces.add(Number(place));
      return `__import(${names}[${place}])`;
    });
    const [missed] = OTHER_LAZY_IMPORT.exec(code) ?? [];
    if (missed) throw new Error(`Metro wrote an import() in a form that is not known: ${missed}`);
    const lazy = [...lazyPlaces].map((place) => named[place]);
    const dependencies = named.filter((other, place) => other !== null && !lazyPlaces.has(place));
    return [Number(id), { code, dependencies, lazy }];
  });
  return { prelude: `${prelude}\n`, modules: new Map(modules), starts };
}

/** Into runs of about one size. */
function divide(ids, modules, count) {
  const getSize = (id) => modules.get(id).code.length;
  const total = [...ids].reduce((sum, id) => sum + getSize(id), 0);
  const runs = Array.from({ length: count }, () => []);
  let before = 0;
  for (const id of ids) {
    runs[Math.floor((before / total) * count)].push(id);
    before += getSize(id);
  }
  return runs;
}

function withDependencies(ids, modules) {
  const found = new Set(ids);
  for (const id of found) modules.get(id).dependencies.forEach((other) => found.add(other));
  return found;
}

/** Modules that exactly the same imports need make a piece. */
function groupByImports(modules, first) {
  const importsOf = new Map();
  for (const imported of new Set([...modules.values()].flatMap(({ lazy }) => lazy))) {
    for (const id of withDependencies([imported], modules)) {
      if (!first.has(id)) importsOf.set(id, [...(importsOf.get(id) ?? []), imported]);
    }
  }
  const pieces = new Map();
  for (const [id, imports] of importsOf) {
    const piece = pieces.get(imports.join()) ?? { imports: new Set(imports), ids: [], size: 0 };
    piece.ids.push(id);
    piece.size += modules.get(id).code.length;
    pieces.set(imports.join(), piece);
  }
  return new Set(pieces.values());
}

function findImported(name, modules) {
  const exporting = new RegExp(`\\.${name}=|defineProperty\\([\\w$]+,"${name}"`);
  const imported = new Set([...modules.values()].flatMap(({ lazy }) => lazy));
  const found = [...imported].filter((id) => exporting.test(modules.get(id).code));
  if (found.length !== 1) throw new Error(`${found.length} imported modules export ${name}`);
  return found[0];
}

/** Takes out the pieces that an import needs, and makes one of them. */
function takeTogether(pieces, imported) {
  const taken = [...pieces].filter(({ imports }) => imports.has(imported));
  taken.forEach((piece) => pieces.delete(piece));
  return {
    imports: new Set(taken.flatMap(({ imports }) => [...imports])),
    ids: taken.flatMap(({ ids }) => ids),
  };
}

/** A file costs a request: small pieces join the one with which the least is downloaded in vain. */
function mergeSmall(pieces) {
  const wasteOf = (piece, other) =>
    piece.size * [...other.imports].filter((id) => !piece.imports.has(id)).length;
  const kept = new Set(pieces.sort((one, other) => one.size - other.size));
  for (const piece of pieces) {
    kept.delete(piece);
    let host;
    let least = TOLERATED_WASTE;
    for (const other of kept) {
      if (![...piece.imports].some((id) => other.imports.has(id))) continue;
      const waste = wasteOf(piece, other) + wasteOf(other, piece);
      if (waste < least) [host, least] = [other, waste];
    }
    if (host) {
      host.ids.push(...piece.ids);
      host.size += piece.size;
      piece.imports.forEach((id) => host.imports.add(id));
    } else {
      kept.add(piece);
    }
  }
  return [...kept];
}

/** Runs in the page. A piece that fails to arrive is asked for again by the next import that needs it. */
function installLoader({ folder, files, needs }) {
  const downloads = [];
  const download = (index) =>
    (downloads[index] ??= new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = folder + files[index];
      script.onload = resolve;
      script.onerror = () => {
        delete downloads[index];
        // Named as the development server's loader names it: the app knows a failed download by that.
        reject(
          Object.assign(new Error(`Loading module ${script.src} failed.`), { name: 'AsyncRequireError' }),
        );
      };
      document.head.append(script);
    }));
  globalThis.__import = (id) =>
    Promise.all((needs[id] ?? []).map(download)).then(() => globalThis.__r.importAll(id));
}
