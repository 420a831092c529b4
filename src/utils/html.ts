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

const CHARACTERS: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bull: '•',
  euro: '€',
};

const decode = (text: string): string =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|([a-z]+));/gi, (all, decimal, hexadecimal, name) => {
    const code = decimal ? Number(decimal) : parseInt(hexadecimal as string, 16);
    if (name) return CHARACTERS[(name as string).toLowerCase()] ?? all;
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });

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
      const text = decode(token.replace(/\s+/g, ' '));
      if (!token.startsWith('<!--') && !open.some((element) => UNSEEN.has(element.tag)))
        open.at(-1)!.children.push(text);
    } else if (slash) {
      close(tag);
    } else {
      if (SINGLE.has(tag)) close(tag);
      const [, ...addresses] = ADDRESS.exec(attributes) ?? [];
      const address = addresses.find((found) => found !== undefined);
      const element: HtmlElement = { tag, children: [], ...(address && { address: decode(address) }) };
      open.at(-1)!.children.push(element);
      if (!EMPTY.has(tag)) open = [...open, element];
    }
  }
  return root.children;
}

/** All text within, in its order. */
export const getTexts = (node: HtmlNode): string[] =>
  typeof node === 'string' ? (node.trim() ? [node] : []) : node.children.flatMap(getTexts);
