import { decodeHTMLStrict } from 'entities';

export interface HtmlElement {
  tag: string;
  /** Where a link leads, or a picture lies. */
  address?: string;
  children: HtmlNode[];
}

/** Text, or an element. */
export type HtmlNode = string | HtmlElement;

const TOKENS = /<!--[\s\S]*?(?:-->|$)|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^"'>])*)>|[^<]+|</gi;
const ADDRESS = /(?:^|\s)(?:href|src)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i;
const EMPTY = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'source']);
const UNSEEN = new Set(['script', 'style', 'title', 'template']);
/** An element that opens ends one of its kind that is open. */
const SINGLE = new Set(['p', 'li']);

/** Reads a text that comes from outside, so that the app can draw it with elements of its own. Nothing in it is run. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', children: [] };
  let open = [root];
  const enclosing = (tag: string) => open.findLastIndex((element) => element.tag === tag);
  const close = (tag: string) => {
    const depth = enclosing(tag);
    if (depth > 0) open = open.slice(0, depth);
  };

  for (const [token, slash, name, attributes = ''] of html.matchAll(TOKENS)) {
    const tag = name?.toLowerCase();
    if (!tag) {
      const text = decodeHTMLStrict(token.replace(/\s+/g, ' '));
      if (!token.startsWith('<!--') && !open.some((element) => UNSEEN.has(element.tag)))
        open.at(-1)!.children.push(text);
    } else if (slash) {
      close(tag);
    } else {
      if (SINGLE.has(tag)) close(tag);
      const [, ...addresses] = ADDRESS.exec(attributes) ?? [];
      const address = addresses.find((found) => found !== undefined);
      const element: HtmlElement = {
        tag,
        children: [],
        ...(address && { address: decodeHTMLStrict(address) }),
      };
      open.at(-1)!.children.push(element);
      if (!EMPTY.has(tag)) open = [...open, element];
    }
  }
  return root.children;
}

/** All text within, in its order. */
export const getTexts = (node: HtmlNode): string[] =>
  typeof node === 'string' ? (node.trim() ? [node] : []) : node.children.flatMap(getTexts);
