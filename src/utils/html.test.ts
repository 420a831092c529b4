/*
 * Feeds markup, some of it broken, through the parser and checks the texts, tags and addresses of
 * the resulting tree.
 */
import { getTexts, parseHtml } from './html';

const texts = (html: string) => parseHtml(html).flatMap(getTexts);

it.each([
  ['<p>One <b>bold</b> word</p>', ['One ', 'bold', ' word']],
  ['<p>first<p>second', ['first', 'second']],
  ['<P CLASS="a > b">5 &lt; 7 &amp;&nbsp;&#8364;&#x41; Caf&eacute;</P>', ['5 < 7 &\u00A0€A Café']],
  ['a </i>b <script>alert("<p>no</p>")</script><!-- <p>hidden</p> -->c', ['a ', 'b ', 'c']],
  ['a < b', ['a ', '<', ' b']],
])('reads %s', (html, expected) => {
  expect(texts(html)).toEqual(expected);
});

it('keeps lists apart, and the addresses of links and pictures', () => {
  // The second `<li>` ends the first, which has no closing tag, so the list gets two children
  // rather than one nested in the other.
  const [list, picture] = parseHtml(
    `<ul><li>One<li><a target=x href='https://a.example/?b=1&amp;c=2'>Two</a></ul><img src=cat.png>`,
  );
  expect(list).toMatchObject({
    children: [{ tag: 'li' }, { tag: 'li', children: [{ address: 'https://a.example/?b=1&c=2' }] }],
  });
  expect(picture).toEqual({ tag: 'img', address: 'cat.png', children: [] });
});
