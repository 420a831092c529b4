/** @jest-environment node */
import { makeCatalogue } from './makeCatalogue';

/**
 * The path fixes the ids: findMessages() drops "src/" and ".tsx" and turns slashes into dots, so a
 * valid id here begins with "Dashboard.screens.Home".
 */
const home = (text: string) => makeCatalogue([{ path: 'src/Dashboard/screens/Home.tsx', text }]);
/**
 * JSON.stringify() escapes quotes and line breaks, and the TypeScript parser undoes this, so
 * checkSyntax() gets the exact text. Id and place are right, which leaves the text as the one
 * source of problems.
 */
const withText = (text: string) =>
  home(
    `const messages = { a: { id: 'Dashboard.screens.Home.a', defaultMessage: ${JSON.stringify(text)} } };`,
  );

// The first path has five segments and the second three, so the second file leads the catalogue
// though it is given last. The empty text raises no problem but gets no entry.
it('gathers named and unnamed groups, files near the root first', () => {
  const { catalogue, problems } = makeCatalogue([
    {
      path: 'src/Nft/screens/Quiz/index.tsx',
      text: `
        const messages = defineMessages({
          title: { id: 'Nft.screens.Quiz.index.title', defaultMessage: 'Let’s go' },
          none: { id: 'Nft.screens.Quiz.index.none', defaultMessage: '' },
        });
        export const playMessages = {
          title: { id: 'Nft.screens.Quiz.index.playMessages.title', defaultMessage: "Let's play" },
        } as const;
        const Title = () => <FormattedMessage {...messages.title} />;`,
    },
    {
      path: 'src/utils/errorHelpers.ts',
      text: `const same = <Value>(value: Value) => value;
        const messages = { error: { id: 'utils.errorHelpers.error', defaultMessage: 'An error' } };`,
    },
  ]);
  expect(problems).toEqual([]);
  // Compared as entries, because equality of objects would pass with the keys in any order.
  expect(Object.entries(catalogue)).toEqual([
    ['utils.errorHelpers.error', 'An error'],
    ['Nft.screens.Quiz.index.title', 'Let’s go'],
    ['Nft.screens.Quiz.index.playMessages.title', "Let's play"],
  ]);
});

// In the case of the id used twice, the quoted key 'a' counts as a, so both ids fit their places
// and the catalogue itself has to notice the repetition. Of two groups without a name, the first
// is accepted and the second reported.
it.each([
  [
    'an id of another file',
    `const messages = { a: { id: 'Dashboard.Home.a', defaultMessage: 'A' } };`,
    'should be "Dashboard.screens.Home.a"',
  ],
  [
    'an id that ends unlike its key',
    `const messages = { a: { id: 'Dashboard.screens.Home.b', defaultMessage: 'A' } };`,
    'should be "Dashboard.screens.Home.a"',
  ],
  [
    'an id used twice',
    `const messages = {
       a: { id: 'Dashboard.screens.Home.a', defaultMessage: 'A' },
       'a': { id: 'Dashboard.screens.Home.a', defaultMessage: 'B' },
     };`,
    'is taken',
  ],
  [
    'two groups without a name',
    `const one = { a: { id: 'Dashboard.screens.Home.a', defaultMessage: 'A' } };
     const two = { b: { id: 'Dashboard.screens.Home.b', defaultMessage: 'B' } };`,
    'needs the name of its group',
  ],
  [
    'a computed text',
    `const messages = { a: { id: 'Dashboard.screens.Home.a', defaultMessage: price + ' USD' } };`,
    'both written out',
  ],
  [
    'a note to translators',
    `const messages = { a: { id: 'Dashboard.screens.Home.a', defaultMessage: 'A', description: 'b' } };`,
    'nothing else',
  ],
  [
    'a text made while a screen renders',
    `function Home() { const messages = { a: { id: 'Dashboard.screens.Home.a', defaultMessage: 'A' } }; }`,
    'at the top of the file',
  ],
  [
    'a text in the tree',
    `const Home = () => <FormattedMessage id="Dashboard.screens.Home.a" defaultMessage="A" />;`,
    'at the top of the file',
  ],
])('refuses %s', (_, text, problem) => {
  expect(home(text).problems.join('\n')).toContain(problem);
});

// The lone "<" is followed by a space and stays plain text, as a tag needs a letter right after
// it. Spaces inside an argument's braces do no harm.
it.each([
  '{amount, number, ::.##} {roziv} of {total, number, ::compact-short}',
  '{price, number, ::currency/USD} < {max, number}{br}',
  '<Bold>{days, number, ::.}</Bold> {days, plural, one {day} other {days}}',
  'Until { value, date, medium }, {value, time, short}',
])('accepts "%s"', (text) => {
  expect(withText(text).problems).toEqual([]);
});

it.each([
  ['{amount', 'does not parse'],
  ['{amount, number, ::percent}', 'unknown style'],
  ['{days, plural, =0 {none} one {day} other {days}}', 'exactly the branches'],
  ['{days, plural, one {day} other {# days}}', '# is not used'],
  ['{side, select, buy {Buy} other {Sell}}', 'is a select'],
  ['{value, date, ::yMMM}', 'needs the style medium'],
  ['<Bold>Earn <Red>more</Red></Bold>', 'stands inside a tag'],
  ["Use '{braces}'", 'only between letters'],
  ['One{br}two\nthree', 'exclude each other'],
])('refuses "%s"', (text, problem) => {
  // The last text holds a real line break when it is checked: it is escaped into the source and
  // read back from there.
  expect(withText(text).problems.join('\n')).toContain(problem);
});
