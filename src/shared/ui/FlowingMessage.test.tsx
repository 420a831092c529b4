/*
 * Checks that a message keeps its line breaks at the usual width, and flows without them on a
 * narrow phone or in large letters.
 */
import { render, screen } from '@testing-library/react';
import { IntlProvider } from 'react-intl';
import { getTextGrowth } from 'platform/textGrowth';
import { FlowingMessage } from './FlowingMessage';

/**
 * The mocked hook returns this very object, so a width that `show` writes into it holds for the
 * next render.
 */
const frame = { width: 375, height: 812 };
jest.mock('platform/frame', () => ({ useFrameSize: () => frame }));
jest.mock('platform/textGrowth', () => ({ getTextGrowth: jest.fn() }));

/**
 * Width and growth are set before the render, because the component reads them while it draws.
 * `textContent` leaves line breaks and no-break spaces as they are, and the cases differ in just
 * these.
 */
const show = (text: string, { width = 375, growth = 1 }) => {
  frame.width = width;
  jest.mocked(getTextGrowth).mockReturnValue(growth);
  render(
    <IntlProvider locale="en">
      <p>
        <FlowingMessage id="text" defaultMessage={text} />
      </p>
    </IntlProvider>,
  );
  return screen.getByRole('paragraph').textContent;
};

it.each([
  ['at the usual width', {}, 'Win extra{br}coins or other rewards', 'Win extra\ncoins or other rewards'],
  ['on a narrow phone', { width: 320 }, 'Win extra{br}coins, or rewards', 'Win extra coins, or\u00a0rewards'],
  ['in large letters', { growth: 1.3 }, 'Any question?{br}Now you can!', 'Any question? Now you\u00a0can!'],
  // Such a pair might be wider than the line, and be broken within a word.
  [
    'with a long word at the end',
    { width: 320 },
    'Schau auf die{br}Sehenswürdigkeiten',
    'Schau auf die Sehenswürdigkeiten',
  ],
])('breaks lines where no word is left alone: %s', (_, place, text, shown) => {
  expect(show(text, place)).toBe(shown);
});
