/*
 * Runs sample texts through `parse` and checks the shape of the tree, the letters `getText`
 * collects from it and the addresses `getWebAddress` lets through.
 */
import { buildSettings } from 'platform/buildSettings';
import { getText, getWebAddress, parse, type Node } from './parse';

/**
 * Flattens a tree, parents first: a link sits below a paragraph and its inline node, so a filter
 * on the roots would miss it.
 */
const all = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...all(node.children)]);

it('nests lists, and leaves HTML as text', () => {
  const [list] = parse('1. One\n   - **Two** <b>x</b>\n2. Three');
  expect(list?.type).toBe('ordered_list');
  expect(list?.children.map(({ type }) => type)).toEqual(['list_item', 'list_item']);
  expect(getText(list!)).toBe('OneTwo <b>x</b>Three');
});

// `[undefined]` still demands exactly one link node: a refused address leaves the link in the
// tree, without a target.
it.each([
  ['[a](https://a.example/b)', 'https://a.example/b'],
  ['https://a.example', 'https://a.example'],
  ['[a](roziv://send)', undefined],
  ['[a](/grow/home)', undefined],
  ['[a](tel:123)', undefined],
  [`[a](https://${buildSettings.linkHosts.wallet}/send)`, undefined],
])('%s leads to %s', (text, address) => {
  expect(
    all(parse(text))
      .filter(({ type }) => type === 'link')
      .map(getWebAddress),
  ).toEqual([address]);
});
