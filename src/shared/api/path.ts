declare const checked: unique symbol;

/** A request path whose inserted parts are percent-encoded. Only `path` makes one. */
export type Path = string & { [checked]: true };

type Part = string | number | readonly (string | number)[];

/** Names that climb up the path even when they are percent-encoded. Encoded twice they are like any other. */
const CLIMBING = /^\.{1,2}$/;

function encode(part: Part): string {
  if (typeof part === 'object') return part.map(encode).join(',');
  const text = String(part);
  return CLIMBING.test(text) ? text.replace(/\./g, '%252E') : encodeURIComponent(text);
}

/**
 * Writes a request path: path`accounts/${username}.json`. What is inserted can be anything that a user typed or a
 * link carried, and stays one part of the path. Items of a list are joined by commas.
 */
export const path = (texts: TemplateStringsArray, ...parts: Part[]): Path =>
  texts.reduce((written, text, index) => `${written}${encode(parts[index - 1] ?? '')}${text}`) as Path;
