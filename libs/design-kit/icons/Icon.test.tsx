import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { glyphs } from './glyphs';
import { Icon } from './Icon';
import { IconType } from './iconEnums';
import { icons } from './icons';

type Props = ComponentProps<typeof Icon>;

function draw(props: object) {
  const { container } = render(<Icon {...(props as Props)} testID="glyph" />);
  const outline = container.querySelector('path');
  if (!outline) return null;
  const width = screen.getByTestId('glyph').getAttribute('width');
  return { width, path: outline.getAttribute('d'), color: outline.getAttribute('fill') };
}

it.each<[string, object, string, string]>([
  ['small and outlined by itself', { type: 'cross' }, '16', glyphs.cross[0]!],
  ['as asked', { type: 'cross', size: '24', filling: 'filled' }, '24', glyphs.cross[2]!],
  ['whatever the filling', { type: 'arrowDown', size: '24', filling: 'filled' }, '24', glyphs.arrowDown[1]!],
  ['whatever is asked', { type: 'loading', size: '20', filling: 'none' }, '24', glyphs.loading[0]!],
])('draws a glyph %s', (_, props, width, path) => {
  expect(draw(props)).toEqual({ width, path, color: 'rgb(255, 255, 255)' });
});

it.each<object>([
  {},
  { type: 'chevronDown' },
  { type: 'constructor' },
  { type: 'cross', size: '20' },
  { type: 'arrowDown', size: 'toString' },
  { type: 'cross', filling: 'half' },
])('draws nothing for %j', (props) => {
  expect(draw(props)).toBeNull();
});

it('has a drawing of its own name for every form of every type', () => {
  const names = (entry: unknown): string[] =>
    typeof entry === 'function'
      ? [(entry as unknown as { displayName: string }).displayName]
      : Object.values(entry as object).flatMap(names);
  expect(Object.keys(icons).sort()).toEqual(Object.values(IconType).sort());
  const all = new Set(names(icons));
  expect(all.size).toBe(235);
  expect([...all]).toEqual(
    expect.arrayContaining(['AlarmChecked', 'AlarmCheckedBigFilled', 'CrossFilled', 'RozivBig', 'TickBoxed']),
  );
});
