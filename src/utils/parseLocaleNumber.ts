interface Notation {
  digits: string[];
  group: string;
  decimal: string;
}

const notations = new Map<string, Notation>();

/** Read off a formatted number, because not every phone can name the parts of one. */
function getNotation(locale: string): Notation {
  const known = notations.get(locale);
  if (known) return known;
  const format = new Intl.NumberFormat(locale);
  const digits = Array.from({ length: 10 }, (_, digit) => format.format(digit));
  const marks = [...format.format(1234567.5)].filter((character) => !digits.includes(character));
  const notation = { digits, group: marks[0] ?? '', decimal: marks[marks.length - 1] ?? '.' };
  notations.set(locale, notation);
  return notation;
}

/**
 * The number that a text means in the locale, or NaN. Reads back what the locale's number format writes.
 * A group separator counts only where a group of three follows, or of two further to the left, as in India:
 * "1,5" in English is a slip, not fifteen, and so is "0,125": no thousands begin with 0.
 */
export function parseLocaleNumber(text: string, locale: string): number {
  const { digits, group, decimal } = getNotation(locale);
  const isBlank = (character: string) => /\s/.test(character);
  const plain = [...text.trim()]
    .map((character) => {
      const digit = digits.indexOf(character);
      if (digit >= 0) return String(digit);
      if (character === decimal) return '.';
      // Keyboards have no narrow no-break space.
      if (character === group || (isBlank(group) && isBlank(character))) return ',';
      return /[\d-]/.test(character) ? character : '?';
    })
    .join('');
  return /^-?(\d+|[1-9]\d{0,2}(,\d{2,3})*,\d{3})?(\.\d*)?$/.test(plain) && /\d/.test(plain)
    ? Number(plain.replace(/,/g, ''))
    : NaN;
}
