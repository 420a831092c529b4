/*
 * Renders cards to the DOM and checks what each size shows, how tags are aligned and stripped of
 * their styles, when the picture is drawn again, and that presses arrive. Apart from the redraw
 * case, the tests share one set of texts and three tags, and override single props where a case
 * needs it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { Tag, TagColor } from '../Tag';
import { Card } from './Card';
import { CardSize } from './types';

const tags = ['One', 'Two', 'Three'].map((name) => (
  <Tag key={name} color={TagColor.WHITE}>
    {name}
  </Tag>
));
const line = (text: string) => ({ text });
const texts = {
  title: line('Title'),
  subtitle: line('Subtitle'),
  footnote: line('Footnote'),
  renderFooter: () => <Text>Footer</Text>,
  tags,
  renderImage: () => null,
};

// XS shares the layout of S, which cuts three tags to one and drops subtitle and footnote. A size
// outside the type renders nothing, hence the empty list.
it.each([
  [CardSize.L, ['One', 'Two', 'Three', 'Title', 'Subtitle', 'Footer']],
  [CardSize.M, ['One', 'Two', 'Three', 'Footnote', 'Title', 'Subtitle', 'Footer']],
  [CardSize.S, ['One', 'Title', 'Footer']],
  [CardSize.XS, ['One', 'Title', 'Footer']],
  ['xl' as CardSize, []],
])('shows what a card of size %s has room for', (size, expected) => {
  const { container } = render(<Card size={size} {...texts} />);
  expect(Array.from(container.querySelectorAll('[dir]'), (text) => text.textContent)).toEqual(expected);
});

it.each([
  [1, undefined, 'flex-start'],
  [1, 'end' as const, 'flex-end'],
  [2, 'end' as const, 'space-between'],
])('places %d tags, aligned to %s, by %s', (count, tagAlign, expected) => {
  render(<Card size={CardSize.L} {...texts} tags={tags.slice(0, count)} tagAlign={tagAlign} />);
  // From the text, the first step up is the tag and the second is the row that carries
  // `justifyContent`.
  const row = screen.getByText('One').parentElement!.parentElement!;
  expect(getComputedStyle(row).justifyContent).toBe(expected);
});

it('drops the styles that tags bring along', () => {
  render(
    <Card size={CardSize.L} {...texts} tags={[<View key="tag" testID="tag" style={{ margin: 99 }} />]} />,
  );
  expect(screen.getByTestId('tag').style.margin).toBe('');
});

it('draws its picture again for a new picture, not for new texts', () => {
  const renderImage = jest.fn(() => null);
  const card = (title: string, image: string) => (
    <Card
      size={CardSize.S}
      image={image}
      renderImage={renderImage}
      subtitle={line(title)}
      title={line(title)}
    />
  );
  const { rerender } = render(card('a', 'sky'));
  rerender(card('b', 'sky'));
  // Two renders, one call: the second changes just the texts, which `CardS` keeps away from the
  // memoized picture.
  expect(renderImage.mock.calls).toEqual([['sky']]);
  rerender(card('b', 'sea'));
  expect(renderImage).toHaveBeenLastCalledWith('sea');
});

it('reports presses', () => {
  const onPress = jest.fn();
  render(<Card size={CardSize.M} {...texts} onPress={onPress} testID="card" />);
  fireEvent.click(screen.getByTestId('card'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
