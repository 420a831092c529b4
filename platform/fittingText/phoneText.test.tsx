/*
 * Renders the native side into a test document and reads the inline styles that come out. The root
 * element's font size stands for the user's letter size, with 16px as the normal one, and each
 * test sets it first because the document outlives the test.
 */
import { render, screen } from '@testing-library/react';
import { FittingText } from './index.native';

test('a line that may shrink gives up its line height, with the texts in it, and stays as high', () => {
  document.documentElement.style.fontSize = '16px';
  const style = { fontSize: 20, lineHeight: 28 };
  render(
    <>
      <FittingText numberOfLines={1} style={style} testID="fixed" />
      <FittingText numberOfLines={1} adjustsFontSizeToFit style={style} testID="shrinking">
        <FittingText style={style} testID="nested" />
      </FittingText>
    </>,
  );
  // An empty string means that the element has no such inline style.
  const getLook = (id: string) => {
    const { lineHeight, minHeight } = screen.getByTestId(id).style;
    return { lineHeight, minHeight };
  };
  expect(getLook('fixed')).toEqual({ lineHeight: '28px', minHeight: '' });
  expect(getLook('shrinking')).toEqual({ lineHeight: '', minHeight: '28px' });
  // The nested text loses its line height too, but only the outermost one holds the height.
  expect(getLook('nested')).toEqual({ lineHeight: '', minHeight: '' });
});

test.each([
  { growth: '32px', minHeight: '28px' },
  { growth: '8px', minHeight: '14px' },
])('on Android, nothing but larger letters makes a line higher ($growth)', ({ growth, minHeight }) => {
  // At 8px the letters are half as large, so 28 shrinks to 14; at 32px the minimum stays 28 and
  // isn't doubled.
  document.documentElement.style.fontSize = growth;
  const style = { fontSize: 20, lineHeight: 28 };
  render(<FittingText numberOfLines={1} adjustsFontSizeToFit style={style} testID="line" />);
  expect(screen.getByTestId('line').style.minHeight).toBe(minHeight);
});

test('on Android, lines grow no further than their letters may', () => {
  document.documentElement.style.fontSize = '32px';
  const style = { fontSize: 16, lineHeight: 28 };
  render(<FittingText maxFontSizeMultiplier={1.5} style={style} testID="limited" />);
  // The letters may grow by 1.5 where the setting asks for 2: 28 × 1.5 / 2 = 21, which doubled
  // gives 42, or 1.5 times 28.
  expect(screen.getByTestId('limited').style.lineHeight).toBe('21px');
});
