/*
 * Replaces three locator methods of a page, so that a search for an English text also matches its
 * translations. The catalogues are parsed into pairs of plain English and translated text, which
 * are kept per language for later pages. A search then becomes one regular expression of the text
 * itself and the translations of the messages that hold it. Locators made before the replacement
 * keep searching for English alone.
 */
import { existsSync } from 'node:fs';
import { loadTypeScript } from '../tools/sandbox.mjs';

/** Stands for an argument while a message is plain text. */
const BLANK = '\0';
const DIRECTION_MARKS = /[\u200e\u200f\u2066-\u2069]/g;
const GAP = '[\\s\\u200e\\u200f\\u2066-\\u2069]*';
const wordings = new Map();

/** Scenes name English texts. With this, the page finds what the app says in their place in its language. */
export async function translateLocators(page, language) {
  // Holds the promise, not its result, so pages that open at the same time share one reading.
  if (!wordings.has(language)) wordings.set(language, readWordings(language));
  const pairs = await wordings.get(language);
  if (pairs.length === 0) return;

  const translate = (text, { exact } = {}) => {
    if (typeof text !== 'string') return text;
    // Without exact, a part is enough: "claim" picks "Claim all" too, and then the whole
    // translation is searched for, as nothing tells which part of it matches.
    const holdsText = ({ english }) =>
      exact ? english === text : english.toLowerCase().includes(text.toLowerCase());
    // Texts of the server stay as they are.
    const patterns = [text, ...pairs.filter(holdsText).map((pair) => pair.translated)].map(toPattern);
    const any = [...new Set(patterns)].join('|');
    return exact ? new RegExp(`^${GAP}(?:${any})${GAP}$`) : new RegExp(any, 'i');
  };
  for (const name of ['getByText', 'getByLabel']) {
    const find = page[name].bind(page);
    page[name] = (text, options) => find(translate(text, options), options);
  }
  // Here the text sits in the options as the name. A role without a name passes through, since
  // translate returns what is not a string.
  const getByRole = page.getByRole.bind(page);
  page.getByRole = (role, options) =>
    getByRole(role, { ...options, name: translate(options?.name, options) });
}

async function readWordings(language) {
  // Imported here: measure.mjs loads this file before the packages are installed.
  const { TYPE, parse } = await import('@formatjs/icu-messageformat-parser');
  const { getCataloguePath, readCatalogue } = await loadTypeScript('scripts/messages/catalogueFiles.ts');
  // The full name goes before the bare language: pt-BR finds pt_BR, while de-DE finds no de_DE and
  // falls back to de.
  const path = [language.replace('-', '_'), language.slice(0, 2)].map(getCataloguePath).find(existsSync);
  if (!path || language.startsWith('en')) return [];
  const { readEnglish } = await loadTypeScript('scripts/messages/readEnglish.ts');
  const english = readEnglish().catalogue;

  // Tags dissolve into their content, and arguments, numbers and plurals become a blank that later
  // matches anything.
  const toText = ({ type, value, children }) => {
    if (type === TYPE.tag) return flatten(children);
    return type === TYPE.literal ? value : BLANK;
  };
  const flatten = (elements) => elements.map(toText).join('');
  const toPlain = (message) => flatten(parse(message));

  return Object.entries(readCatalogue(path)).flatMap(([id, text]) => {
    const translated = toPlain(text).replace(DIRECTION_MARKS, '');
    // A translation of blanks and signs alone would turn into a pattern that fits nearly every
    // text.
    return /\p{L}/u.test(translated) ? [{ english: toPlain(english[id] ?? ''), translated }] : [];
  });
}

/**
 * Escaping comes first, or it would disable the wildcards that the later steps put in. "Hi {name}"
 * arrives with a blank for the name and ends as "Hi", optional space, then anything.
 */
const toPattern = (text) =>
  text
    .replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&')
    .replace(/['"`>]/g, '.')
    .replace(/\s+/g, GAP)
    .replaceAll(BLANK, '.*');
