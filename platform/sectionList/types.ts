import type { ReactElement, ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface Section<Item> {
  data: readonly Item[];
}

export interface SectionListProps<Item, Part extends Section<Item>> extends Omit<
  ScrollViewProps,
  'onScroll'
> {
  sections: readonly Part[];
  /** These three keep their identity, or every row is drawn again with the list. */
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (info: { item: Item }) => ReactElement | null;
  renderSectionHeader: (info: { section: Part }) => ReactElement | null;
  /** Rows that are there at once. On a phone headers count too. */
  initialNumToRender: number;
  ListEmptyComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** In heights of the list. */
  onEndReachedThreshold?: number;
}

/** A long list under headings that scroll with it. It fills its parent. What is far below is drawn later. */
export type SectionList = <Item, Part extends Section<Item>>(
  props: SectionListProps<Item, Part>,
) => ReactNode;
