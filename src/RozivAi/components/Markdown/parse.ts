import MarkdownIt, { type Token } from 'markdown-it';
import { getForeignPage } from 'src/shared/links/getForeignPage';

/** A piece of text with all that it holds. */
export interface Node {
  type: string;
  token: Token;
  children: Node[];
}

// What looks like HTML stays the text that it is.
const parser = new MarkdownIt({ html: false, linkify: true });

/** "strong_open" and "strong_close" stand around what is strong. */
function nest(tokens: readonly Token[]): Node[] {
  const root: Node[] = [];
  const open = [root];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const node = {
      type: token.type.replace(/_open$/, ''),
      token,
      children: nest(token.children ?? []),
    };
    open.at(-1)!.push(node);
    if (token.nesting > 0) open.push(node.children);
  }
  return root;
}

export const parse = (text: string): Node[] => nest(parser.parse(text, {}));

/** Where a tap may lead. The text comes from outside, and must not open anything in the app or on the phone. */
export const getWebAddress = ({ token }: Node): string | undefined => getForeignPage(token.attrGet('href'));

/** All letters below a node. */
export const getText = ({ token, children }: Node): string =>
  token.type === 'inline' || children.length > 0 ? children.map(getText).join('') : token.content;
