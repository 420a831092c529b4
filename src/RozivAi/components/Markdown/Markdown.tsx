/*
 * Turns Markdown text into native views. The text is parsed into a tree of nodes, which two sets
 * of functions walk: `blocks` and `Block` draw what stands on its own as views, `spans` and `Span`
 * draw what runs within a line as nested text. Headings and paragraphs pass from the first to the
 * second, while quotes and list items go back to `blocks`, so they can nest. Tables are measured
 * from their cells' text before they are drawn.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { markdownStyle } from './markdownStyle';
import { getText, getWebAddress, parse, type Node } from './parse';

/**
 * In order of level, from the first. Deeper levels fall back to the last style.
 */
const headings = [TextStyles.TitleM, TextStyles.TitleS, TextStyles.CalloutL];

/** Shows an engine's answer. */
export const Markdown = memo(function Markdown({ text }: { text: string }) {
  // Parses again only when the text changes, not on each render.
  const nodes = useMemo(() => parse(text), [text]);
  return <View style={styles.blocks}>{blocks(nodes)}</View>;
});

/**
 * The position can serve as key, since the nodes are rebuilt together from the text and keep no
 * state here.
 */
const blocks = (nodes: Node[]): ReactNode => nodes.map((node, index) => <Block key={index} node={node} />);

function Block({ node }: { node: Node }) {
  const { type, token, children } = node;
  switch (type) {
    case 'heading': {
      // The tag `h2` gives 2, then index 1, which is `TitleS`. An `h5` finds nothing at index 4
      // and takes the fallback.
      const Heading = headings[Number(token.tag.slice(1)) - 1] ?? TextStyles.CalloutL;
      return (
        <Heading role="heading" style={markdownStyle.heading}>
          {spans(children)}
        </Heading>
      );
    }
    case 'bullet_list':
    case 'ordered_list':
      return <List node={node} />;
    case 'blockquote':
      return <View style={markdownStyle.blockquote}>{blocks(children)}</View>;
    case 'fence':
    case 'code_block':
      // Long lines of code scroll sideways and do not wrap. Trimming the end drops the closing
      // line break, which would show as an empty line.
      return (
        <ScrollView horizontal style={[markdownStyle.fence, leftToRight]} contentContainerStyle={styles.code}>
          <Text style={[TextStyles.MonoRegularFont, markdownStyle.code]}>{token.content.trimEnd()}</Text>
        </ScrollView>
      );
    case 'table':
      return <Table node={node} />;
    case 'hr':
      return <View style={markdownStyle.hr} />;
    // Paragraphs end up here, and so does any block type without a case of its own.
    default:
      return <TextStyles.BodyM>{spans(children)}</TextStyles.BodyM>;
  }
}

function List({ node: { type, token, children } }: { node: Node }) {
  // A numbered list may begin elsewhere than at 1: with a start of 3 its items read 3., 4. and so
  // on. Without the attribute it counts from 1.
  const first = Number(token.attrGet('start') ?? 1);
  return (
    <View role="list" style={styles.list}>
      {children.map((item, index) => (
        <View key={index} role="listitem" style={styles.item}>
          <TextStyles.BodyM style={styles.marker}>
            {type === 'ordered_list' ? `${first + index}.` : '•'}
          </TextStyles.BodyM>
          <View style={styles.itemBody}>{blocks(item.children)}</View>
        </View>
      ))}
    </View>
  );
}

/** From a short word to some lines of text. */
const getWidth = (letters: number) => Math.min(200, Math.max(72, letters * 9 + 24));

/** How wide a column with these texts likes to be, and how narrow it can get: to half of that, without breaking a word. */
function measureColumn(texts: string[]) {
  // The leading 0 covers an empty list, for which `Math.max` would otherwise return minus
  // infinity.
  const getLongest = (parts: string[]) => Math.max(0, ...parts.map(({ length }) => length));
  // For the texts "Name" and "Battery life" the longest has 12 letters, so the width is 12 * 9 +
  // 24 = 132. The longest word, "Battery", gives 87, which is more than half of 132, so the column
  // can shrink to 87. As no word is longer than its text, `narrowest` never exceeds `width`.
  const width = getWidth(getLongest(texts));
  const word = getWidth(getLongest(texts.flatMap((text) => text.split(/\s/))));
  return { width, narrowest: Math.max(word, width / 2) };
}

function Table({ node }: { node: Node }) {
  // Joins head and body into one list of rows, since a column has to be measured over both, and
  // marks the head rows for their bolder style.
  const rows = node.children.flatMap((part) =>
    part.children.map(({ children: cells }) => ({ isHead: part.type === 'thead', cells })),
  );
  // The first row sets the number of columns. A later row that lacks a cell counts as empty text
  // there.
  const columns = (rows[0]?.cells ?? []).map((_, column) =>
    measureColumn(rows.map(({ cells }) => (cells[column] ? getText(cells[column]) : ''))),
  );
  // The table fills the room it has, but grows no wider than its columns like to be. If even their
  // narrowest widths do not fit, it scrolls sideways.
  const maxWidth = columns.reduce((sum, { width }) => sum + width, 0);
  return (
    <ScrollView horizontal style={styles.scroll} contentContainerStyle={styles.scrolled}>
      <View role="table" style={[markdownStyle.table, styles.table, { maxWidth }]}>
        {rows.map(({ isHead, cells }, row) => (
          <View key={row} role="row" style={[styles.row, row > 0 && markdownStyle.tr]}>
            {cells.map((cell, column) => {
              const Cell = isHead ? TextStyles.CalloutM : TextStyles.BodyS;
              // Cells start at their narrowest and share the spare room by how much each still
              // wants. Columns of 87 to 132 and 100 to 200 in a table 260 wide have 73 to share,
              // at 45 to 100, and become about 110 and 150. Each row does this sum alone, so the
              // columns line up only because the rows use the same numbers.
              const { width = 0, narrowest = 0 } = columns[column] ?? {};
              return (
                <View key={column} style={[styles.cell, { width: narrowest, flexGrow: width - narrowest }]}>
                  <Cell>{spans(cell.children)}</Cell>
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const spans = (nodes: Node[]): ReactNode => nodes.map((node, index) => <Span key={index} node={node} />);

function Span({ node }: { node: Node }) {
  const { type, token, children } = node;
  switch (type) {
    case 'inline':
      return spans(children);
    case 'strong':
      return <Text style={TextStyles.BoldFont}>{spans(children)}</Text>;
    case 'em':
      return <Text style={markdownStyle.em}>{spans(children)}</Text>;
    case 's':
      return <Text style={markdownStyle.s}>{spans(children)}</Text>;
    case 'code_inline':
      // The spaces belong to the styled text and set the code off from the words beside it.
      return (
        <Text style={[TextStyles.MonoRegularFont, markdownStyle.codeInline]}>{` ${token.content} `}</Text>
      );
    case 'link': {
      // A link for which no address comes back keeps its words but cannot be pressed.
      const address = getWebAddress(node);
      if (!address) return spans(children);
      return (
        <Text role="link" style={markdownStyle.link} onPress={() => void openUrlInApp(address)}>
          {spans(children)}
        </Text>
      );
    }
    case 'softbreak':
      // A single line break in the source does not end the line on screen; only a hard break does.
      return ' ';
    case 'hardbreak':
      return '\n';
    // A node without children, such as plain text, gives its token's content.
    default:
      // A picture shows as its description.
      return children.length > 0 ? spans(children) : token.content;
  }
}

/**
 * `scroll` keeps a table's scroll view from taking spare height, and `scrolled` makes its content
 * at least as wide as the view, which gives the table room to grow.
 */
const styles = StyleSheet.create({
  blocks: { gap: rem(12) },
  list: { gap: rem(6) },
  item: { flexDirection: 'row', gap: rem(8) },
  marker: { minWidth: rem(14) },
  itemBody: { flex: 1, gap: rem(6) },
  code: { padding: rem(12) },
  scroll: { flexGrow: 0 },
  scrolled: { minWidth: '100%' },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  cell: { paddingHorizontal: rem(10), paddingVertical: rem(8) },
});
