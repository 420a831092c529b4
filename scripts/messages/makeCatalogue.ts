import { checkSyntax } from './checkSyntax';
import { findMessages, type Message } from './findMessages';

export interface SourceFile {
  /** Begins in the project's folder, as "src/Dashboard/screens/Home.tsx". */
  path: string;
  text: string;
}

/** Gathers the texts of all files, in the order that every language's catalogue has, with all that is wrong. */
export function makeCatalogue(files: SourceFile[]): {
  catalogue: Record<string, string>;
  problems: string[];
} {
  const catalogue = new Map<string, string>();
  const problems: string[] = [];
  const add = (path: string, { id, text }: Message) => {
    problems.push(...checkSyntax(text).map((problem) => `${path}: "${id}": ${problem}`));
    if (catalogue.has(id)) problems.push(`${path}: the id "${id}" is taken`);
    catalogue.set(id, text);
  };

  for (const { path, text } of [...files].sort(compareFiles)) {
    if (!text.includes('defaultMessage')) continue;
    const found = findMessages(path, text);
    problems.push(...found.problems);
    found.messages.forEach((message) => add(path, message));
  }
  // An empty text has nothing to translate.
  const entries = [...catalogue].filter(([, text]) => text !== '');
  return { catalogue: Object.fromEntries(entries), problems };
}

/** Files near the root first, then by code point. */
function compareFiles(a: SourceFile, b: SourceFile): number {
  const depth = (path: string) => path.split('/').length;
  return depth(a.path) - depth(b.path) || (a.path < b.path ? -1 : 1);
}
