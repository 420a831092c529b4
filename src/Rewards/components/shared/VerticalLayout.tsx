import { memo, useCallback, useImperativeHandle, useMemo, useRef, type ReactElement, type Ref } from 'react';
import { FlatList, type ViewToken, type ViewabilityConfig } from 'react-native';
import { rem } from 'src/shared/design';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { EXTERNAL_MARGIN } from './CardFrame';
import { toOffsets, toRows, type LayoutHandle, type Listed, type OfferSection, type Row } from './sections';
import { HEADER_HEIGHT, Title } from './Title';

interface Props<Offer extends Listed> {
  sections: OfferSection<Offer>[];
  renderCard: (offer: Offer, sectionKey: string) => ReactElement;
  cardHeight: number;
  /** When a card counts as seen. It can't change. */
  viewability: ViewabilityConfig;
  /** The pill that a card in view selects, if not that of its section. */
  getTypeOf?: (offer: Offer) => string;
  selectedType?: string;
  setSelectedType: (key: string) => void;
  scrollRef: Ref<LayoutHandle>;
  testID?: string;
}

/** All sections in one list. Its rows have fixed lengths, so that it can go straight to any of them. */
function VerticalList<Offer extends Listed>({
  sections,
  renderCard,
  cardHeight,
  viewability,
  getTypeOf,
  selectedType,
  setSelectedType,
  scrollRef,
  testID,
}: Props<Offer>) {
  const list = useRef<FlatList<Row<Offer>>>(null);
  const paddingBottom = Math.max(rem(100), useTabBarInset());
  const rows = useMemo(() => toRows(sections), [sections]);
  const layouts = useMemo(() => {
    const lengths = rows.map(({ type }) => (type === 'header' ? HEADER_HEIGHT : cardHeight));
    return toOffsets(lengths).map((offset, index) => ({ index, offset, length: lengths[index]! }));
  }, [rows, cardHeight]);

  useImperativeHandle(scrollRef, () => ({
    scrollToSection(key) {
      const index = rows.findIndex(({ offerType }) => offerType === key);
      if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
    },
  }));

  // A list takes this callback only once.
  const latest = useLatest({ getTypeOf, selectedType, setSelectedType });
  const followCards = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Row<Offer>>[] }) => {
      const { getTypeOf, selectedType, setSelectedType } = latest.current;
      for (const { item: row } of viewableItems) {
        if (row.type !== 'card') continue;
        const type = getTypeOf?.(row.data) ?? row.offerType;
        if (type !== selectedType) setSelectedType(type);
      }
    },
    [latest],
  );

  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={(row) => `${row.offerType} ${row.type === 'card' ? row.data.id : ''}`}
      renderItem={({ item: row }) =>
        row.type === 'header' ? <Title text={row.data} /> : renderCard(row.data, row.offerType)
      }
      getItemLayout={(_, index) => layouts[index] ?? { index, offset: 0, length: 0 }}
      viewabilityConfig={viewability}
      onViewableItemsChanged={followCards}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      contentContainerStyle={{ paddingHorizontal: EXTERNAL_MARGIN, paddingBottom }}
      testID={testID}
    />
  );
}

export const VerticalLayout = memo(VerticalList) as typeof VerticalList;
