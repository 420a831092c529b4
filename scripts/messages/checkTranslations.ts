import { TYPE, parse, type MessageFormatElement } from '@formatjs/icu-messageformat-parser';
import { checkSyntax } from './checkSyntax';

export type Catalogue = Record<string, string>;

/** Each language breaks its lines where it needs to. */
const FREE_ARGUMENTS = ['br', 'nbsp'];
const KEPT_NAMES = /\$ROZIV|(?<![A-Za-z])NEAR(?![A-Za-z])/g;

/** What is wrong with the entries of a catalogue, by id. */
export function checkTranslations(english: Catalogue, catalogue: Catalogue): [id: string, problem: string][] {
  return Object.entries(catalogue).flatMap(([id, text]) =>
    (Object.hasOwn(english, id) ? checkTranslation(english[id]!, text) : ['no message has this id']).map(
      (problem): [string, string] => [id, problem],
    ),
  );
}

/** The entries in the order of the English ones. Those of no message stay, at the end: their file may have moved. */
export function inOrder(english: Catalogue, catalogue: Catalogue): Catalogue {
  const known = Object.keys(english).filter((id) => Object.hasOwn(catalogue, id));
  return { ...Object.fromEntries(known.map((id) => [id, ''])), ...catalogue };
}

export const getUntranslated = (english: Catalogue, catalogue: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(english).filter(([id]) => !Object.hasOwn(catalogue, id)));

function checkTranslation(english: string, text: unknown): string[] {
  if (typeof text !== 'string' || text === '') return ['is no text'];
  const problems = checkSyntax(text);
  // A broken English text is named where it stands.
  if (problems.length > 0 || checkSyntax(english).length > 0) return problems;

  const [wanted, given] = [getStructure(english), getStructure(text)];
  return [
    ...[...wanted].filter((piece) => !given.has(piece)).map((piece) => `lacks ${piece}`),
    ...[...given]
      .filter((piece) => !wanted.has(piece) && !piece.match(KEPT_NAMES))
      .map((piece) => `has ${piece}, which the English text lacks`),
  ];
}

/** What a translation must keep: arguments with their styles, tags, plurals and names. */
const getStructure = (text: string) => new Set(parse(text).flatMap(describe));

function describe(element: MessageFormatElement): string[] {
  switch (element.type) {
    case TYPE.literal:
      return element.value.match(KEPT_NAMES) ?? [];
    case TYPE.argument:
      return FREE_ARGUMENTS.includes(element.value) ? [] : [`{${element.value}}`];
    case TYPE.tag:
      return [`<${element.value}>`, ...element.children.flatMap(describe)];
    case TYPE.plural:
      return [
        `{${element.value}, plural}`,
        ...Object.values(element.options).flatMap(({ value }) => value.flatMap(describe)),
      ];
    case TYPE.number:
    case TYPE.date:
    case TYPE.time: {
      const { style } = element;
      const styleText =
        style && typeof style === 'object' && 'tokens' in style
          ? `::${style.tokens.map(({ stem, options }) => [stem, ...options].join('/')).join(' ')}`
          : style;
      return [`{${[element.value, TYPE[element.type], styleText].filter(Boolean).join(', ')}}`];
    }
    default:
      return [];
  }
}
