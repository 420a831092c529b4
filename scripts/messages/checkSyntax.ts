/*
 * Parses a message and walks its tree, collecting a sentence for each construct outside the
 * allowed subset; an empty list means that the text passes. Elements are judged by type, and tags
 * and plurals pass their children on with a note of what encloses them. Rules about apostrophes
 * and line breaks look at the raw text instead, because parsing consumes quoting apostrophes.
 */
import {
  TYPE,
  parse,
  type MessageFormatElement,
  type NumberElement,
} from '@formatjs/icu-messageformat-parser';

// What our number formatter knows: digits after the point, grouping, short forms and dollars.
const numberStyles = /^(\.0*#*|group-min2|group-off|compact-short|currency\/USD)$/;

/** Names what a text uses beyond the part of ICU message syntax that all languages of the app keep to. */
export function checkSyntax(text: string): string[] {
  let elements: MessageFormatElement[];
  try {
    elements = parse(text);
  } catch (error) {
    // Without a tree there is nothing more to check, so this problem stands alone.
    return [`does not parse: ${(error as Error).message}`];
  }
  const problems = elements.flatMap((element) => checkElement(element));
  // In ICU syntax an apostrophe can quote braces and tags. "don't" passes, but "users' jars" is
  // refused, since a space follows.
  if (/(?<!\p{L})'|'(?!\p{L})/u.test(text)) problems.push("' may stand only between letters: write ’");
  if (text.includes('{br}') && text.includes('\n')) problems.push('{br} and a line break exclude each other');
  return problems;
}

/**
 * The outer kind is that of the nearest enclosing element. A plural within a tag is therefore
 * fine, while a tag within a plural or another tag is not.
 */
function checkElement(element: MessageFormatElement, outer?: 'tag' | 'plural'): string[] {
  switch (element.type) {
    case TYPE.literal:
    case TYPE.argument:
      return [];
    case TYPE.number:
      return checkNumber(element);
    case TYPE.date:
      return element.style === 'medium' ? [] : [`the date {${element.value}} needs the style medium`];
    case TYPE.time:
      return element.style === 'short' ? [] : [`the time {${element.value}} needs the style short`];
    case TYPE.tag:
      if (outer) return [`<${element.value}> stands inside a ${outer}`];
      return element.children.flatMap((child) => checkElement(child, 'tag'));
    case TYPE.plural: {
      // Sorting makes the order of the branches irrelevant. An extra "=0" gives "=0,one,other" and
      // is refused.
      const branches = Object.keys(element.options).sort().join();
      const isPlain = element.pluralType === 'cardinal' && !element.offset && branches === 'one,other';
      if (!isPlain) return [`the plural {${element.value}} has exactly the branches one and other`];
      if (outer === 'plural') return [`the plural {${element.value}} stands inside a plural`];
      return Object.values(element.options).flatMap(({ value }) =>
        value.flatMap((child) => checkElement(child, 'plural')),
      );
    }
    case TYPE.pound:
      return ['# is not used: print the number with an argument of its own'];
    case TYPE.select:
      return [`{${element.value}} is a select: choose between messages in the code`];
  }
}

function checkNumber({ value, style }: NumberElement): string[] {
  if (!style || style === 'ravovozod_no_digits') return [];
  // A skeleton's options rejoin their stem, so currency with the option USD is tested as
  // "currency/USD". Any other named style yields no stems and fails below.
  const stems =
    typeof style === 'string' ? [] : style.tokens.map(({ stem, options }) => [stem, ...options].join('/'));
  // Exactly one token may stand: ".00" passes, but ".00 group-off" has two and is refused, though
  // each is known.
  return stems.length === 1 && numberStyles.test(stems[0]!)
    ? []
    : [`the number {${value}} has an unknown style`];
}
