import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { openWebPage } from 'src/shared/links/openWebPage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getTexts, parseHtml, type HtmlElement, type HtmlNode } from 'src/utils/html';

/** The elements in which every piece of text is a block of its own. */
const texts = {
  p: { Text: TextStyles.BodyM, gap: 16 },
  h2: { Text: TextStyles.CalloutL, gap: 16 },
  h3: { Text: TextStyles.CalloutL, gap: 8 },
};

const headings: Record<string, typeof TextStyles.BodyM | undefined> = {
  h1: TextStyles.TitleS,
  h4: TextStyles.CalloutL,
  h5: TextStyles.CalloutL,
  h6: TextStyles.CalloutM,
};

const INLINE = new Set([
  'a',
  'b',
  'strong',
  'i',
  'em',
  'u',
  's',
  'span',
  'small',
  'br',
  'code',
  'sub',
  'sup',
]);

const isBold = ({ tag }: HtmlElement) => tag === 'b' || tag === 'strong';

const isInline = (node: HtmlNode) => typeof node === 'string' || INLINE.has(node.tag);

interface Look {
  /** Bold words of a paragraph are drawn as such. */
  hasBoldWords?: boolean;
}

/** Draws a text from outside with the app's own elements. */
export const HtmlText = ({ html, ...look }: Look & { html: string }) => (
  <Blocks nodes={parseHtml(html)} {...look} />
);

/** Neighbours without a block between them share a paragraph. */
function Blocks({ nodes, ...look }: Look & { nodes: HtmlNode[] }) {
  const groups: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = groups.at(-1);
    if (!isInline(node)) groups.push(node as HtmlElement);
    else if (Array.isArray(last)) last.push(node);
    else groups.push([node]);
  }
  return groups.map((group, index) =>
    Array.isArray(group) ? (
      <Line key={index} nodes={group} />
    ) : (
      <Block key={index} element={group} {...look} />
    ),
  );
}

const Line = ({ nodes }: { nodes: HtmlNode[] }) =>
  nodes.some((node) => getTexts(node).length > 0) && (
    <TextStyles.BodyM style={styles.text}>{nodes.map(draw)}</TextStyles.BodyM>
  );

function draw(node: HtmlNode, index: number): ReactNode {
  if (typeof node === 'string') return node;
  const { tag, address, children } = node;
  if (tag === 'br') return '\n';
  if (isBold(node)) {
    return (
      <TextStyles.CalloutL key={index} style={styles.text}>
        {getTexts(node).join('')}
      </TextStyles.CalloutL>
    );
  }
  if (tag === 'a') {
    return (
      <TextStyles.BodyM key={index} role="link" onPress={() => openWebPage(address)} style={styles.link}>
        {getTexts(node).join('')}
      </TextStyles.BodyM>
    );
  }
  return children.map(draw);
}

/** The pieces of text within, and whether they are marked as bold. */
const getPieces = (node: HtmlNode, isMarked = false): { text: string; isMarked: boolean }[] =>
  typeof node === 'string'
    ? getTexts(node).map((text) => ({ text, isMarked }))
    : node.children.flatMap((child) => getPieces(child, isMarked || isBold(node)));

function Block({ element, ...look }: Look & { element: HtmlElement }) {
  const { tag, address, children } = element;
  if (tag === 'p' || tag === 'h2' || tag === 'h3') {
    const { Text, gap } = texts[tag];
    return getPieces(element).map(({ text, isMarked }, index) => {
      const Piece = look.hasBoldWords && isMarked ? TextStyles.CalloutL : Text;
      return (
        <Piece key={index} style={[styles.text, { marginBottom: rem(gap) }]}>
          {text.trim()}
        </Piece>
      );
    });
  }
  const Heading = headings[tag];
  if (Heading) return <Heading style={[styles.text, styles.block]}>{getTexts(element).join('')}</Heading>;
  if (tag === 'img') {
    const isPage = address?.startsWith('https://');
    return isPage && <FastImage source={{ uri: address }} resizeMode="contain" style={styles.picture} />;
  }
  if (tag === 'li') {
    return (
      <View style={styles.item}>
        <TextStyles.BodyM style={styles.text}>•</TextStyles.BodyM>
        <View style={styles.body}>
          <Blocks nodes={children} {...look} />
        </View>
      </View>
    );
  }
  return <Blocks nodes={children} {...look} />;
}

const styles = StyleSheet.create({
  text: { color: Colors.white80 },
  link: { color: Colors.white80, textDecorationLine: 'underline' },
  block: { marginBottom: rem(8) },
  picture: { width: '100%', height: rem(180), marginBottom: rem(16) },
  item: { flexDirection: 'row', gap: rem(8), marginBottom: rem(8) },
  body: { flex: 1 },
});
