declare const checked: unique symbol;

/** A request path whose inserted parts are percent-encoded. Only `path` makes one. */
export type Path = string & { [checked]: true };

type Part = string | number | readonly (string | number)[];

const encode = (part: Part): string =>
  typeof part === 'object' ? part.map(encode).join(',') : encodeURIComponent(part);

/**
 * Writes a request path: path`accounts/${username}.json`. What is inserted can be anything that a user typed or a
 * link carried, and stays one part of the path. Items of a list are joined by commas.
 */
export const path = (texts: TemplateStringsArray, ...parts: Part[]): Path =>
  texts.reduce((written, text, index) => `${written}${encode(parts[index - 1] ?? '')}${text}`) as Path;
