import { useRef, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { locales } from 'platform/locales';
import { OS } from 'platform/os';
import { TextStyles, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { EXTERNAL_MARGIN, useCardWidths } from './CardFrame';
import type { Listed } from './sections';

// Android draws a list that runs from right to left wrongly while it grows.
const DRAWS_ALL_AT_ONCE = OS === 'android' && locales.isRTL();

const LOADER_SIZE = 70;

interface Props<Item> {
  /** The section's key, for test ids. */
  name: string;
  title: string;
  data?: Item[];
  renderItem: (item: Item, isAlone: boolean) => ReactElement;
  onSwiped?: () => void;
  onEndReached?: () => void;
  /** More items can be loaded. */
  hasMore?: boolean;
  isLoading?: boolean;
}

/** A title over a carousel of cards; nothing without any. */
export const Section = <Item extends Listed>({ data, ...props }: Props<Item>) =>
  data?.length ? <Carousel data={data} {...props} /> : null;

function Carousel<Item extends Listed>({
  name,
  title,
  data,
  renderItem,
  onSwiped,
  onEndReached,
  hasMore,
  isLoading,
}: Props<Item> & { data: Item[] }) {
  const list = useRef<FlatList<Item>>(null);
  const carousel = useCarousel(list, { interval: useCardWidths().small, onSwiped });
  return (
    <View style={styles.section}>
      <TextStyles.TitleS role="heading" style={styles.title} testID={`section-${name}`}>
        {title}
      </TextStyles.TitleS>
      <FlatList
        ref={list}
        {...carousel}
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderItem(item, data.length === 1)}
        initialNumToRender={DRAWS_ALL_AT_ONCE ? data.length : 3}
        windowSize={7}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.2}
        // The loader's room stays: at a new length the list reports its end again, and a failed load would never stop.
        ListFooterComponent={
          hasMore ? <View style={styles.loader}>{isLoading && <Loading size={LOADER_SIZE} />}</View> : null
        }
        contentContainerStyle={styles.cards}
        testID={`horizontalScrollView-${name}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: rem(16) },
  title: { marginHorizontal: rem(16) },
  cards: { paddingHorizontal: EXTERNAL_MARGIN },
  loader: { flexGrow: 1, justifyContent: 'center', width: rem(LOADER_SIZE) },
});
