/*
 * Shows a collection as a grid of two columns, or a picture with a text when there is nothing in
 * it. The grid first measures its own area, works out how many rows fit, and then fills the rest
 * of those rows with empty tiles. Until that measurement arrives it has no cells, so tiles don't
 * appear and then change in number. The same count of empty tiles decides whether the grid
 * scrolls.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { FlatList, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import emptyGallery from 'assets/images/nft/empty_gallery.webp';
import { LinearGradient } from 'platform/gradient';
import { NftItem, NftItemPlaceholder } from 'src/Nft/components/NftItem';
import type { ExternalNftItem } from 'src/Nft/store/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { nftScreen, portfolioScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  emptyTitle: {
    id: 'Portfolio.components.NFT.NftList.emptyTitle',
    defaultMessage: 'Your NFT gallery is empty',
  },
  emptySubtitle: {
    id: 'Portfolio.components.NFT.NftList.emptySubtitle',
    defaultMessage: 'Any purchased NFTs on your NEAR Wallet, will also be visible here.',
  },
};

const COLUMNS = 2;
/**
 * Used both as the padding under the grid and as the height of the fade over it, so the last row
 * can be scrolled out from under the fade. The two have to change together.
 */
const BOTTOM_SPACE = rem(176);

type Cell = ExternalNftItem | 'placeholder';

interface Props {
  nfts: readonly ExternalNftItem[];
  onNftItemTap: (item: ExternalNftItem) => void;
}

/**
 * Measuring belongs to the grid alone. When the collection becomes empty, the grid unmounts and
 * its row count goes too.
 */
export const NftList = (props: Props) => (props.nfts.length > 0 ? <Grid {...props} /> : <Empty />);

/** Empty tiles fill the screen, so that a short collection still looks like a gallery. */
function Grid({ nfts, onNftItemTap }: Props) {
  const list = useRef<FlatList<Cell>>(null);
  // Tapping the tab that is already open scrolls the grid back to its top.
  useScrollToTop(list);

  // Zero means not measured yet. A measurement sets at least 1.
  const [visibleRows, setVisibleRows] = useState(0);
  const countRows = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A browser measures a covered screen as nothing.
    if (layout.width === 0) return;
    // Takes a tile to be as tall as it is wide: the width less both side margins and the gap,
    // halved, plus the gap to the next row. Were `rem` to change nothing, a width of 390 would
    // give (390 - 32 - 14) / 2 + 14 = 186, and a height of 700 would need 4 rows, the last one cut
    // off.
    const rowHeight = (layout.width - 2 * rem(16) - rem(14)) / COLUMNS + rem(14);
    setVisibleRows(Math.max(Math.ceil(layout.height / rowHeight), 1));
  };
  // The larger count wins. With 4 visible rows, 3 items still get 4 rows, while 9 items get 5.
  const rows = Math.max(Math.ceil(nfts.length / COLUMNS), visibleRows);
  // In those cases 8 - 3 = 5 tiles stay empty, or 10 - 9 = 1. Fewer than 2 means that no row is
  // wholly empty, and only then may the grid scroll: otherwise the user could scroll through
  // nothing but empty tiles.
  const placeholders = COLUMNS * rows - nfts.length;
  const cells = visibleRows > 0 ? [...nfts, ...Array<Cell>(placeholders).fill('placeholder')] : [];

  return (
    <View style={styles.area} onLayout={countRows}>
      <FlatList
        ref={list}
        data={cells}
        numColumns={COLUMNS}
        renderItem={({ item }) =>
          item === 'placeholder' ? (
            <NftItemPlaceholder />
          ) : (
            <NftItem
              item={item}
              onPress={() => onNftItemTap(item)}
              testID={`nft-${item.token?.token_id ?? ''}`}
            />
          )
        }
        // Token ids repeat from one collection to the next.
        keyExtractor={(_, index) => String(index)}
        scrollEnabled={placeholders < COLUMNS}
        showsVerticalScrollIndicator={false}
        windowSize={5}
        contentContainerStyle={styles.grid}
        testID={nftScreen.flatList}
      />
      <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={styles.fade} />
    </View>
  );
}

const Empty = () => (
  <View style={[styles.empty, { paddingBottom: useTabBarInset() }]}>
    <FastImage source={emptyGallery} style={styles.picture} testID={portfolioScreen.noNftImage} />
    <TextStyles.TitleS role="heading" style={styles.title} testID={portfolioScreen.noNftTitle}>
      <FormattedMessage {...messages.emptyTitle} />
    </TextStyles.TitleS>
    <TextStyles.BodyS style={styles.subtitle} testID={portfolioScreen.noNftSubTitle}>
      <FormattedMessage {...messages.emptySubtitle} />
    </TextStyles.BodyS>
  </View>
);

/**
 * The fade lies over the tiles, and its `pointerEvents` of none lets taps and drags reach them.
 */
const styles = StyleSheet.create({
  area: { flex: 1, marginTop: rem(17) },
  grid: { paddingHorizontal: rem(9), paddingBottom: BOTTOM_SPACE },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: BOTTOM_SPACE, pointerEvents: 'none' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(8) },
  picture: { width: rem(320), height: rem(200) },
  title: { marginHorizontal: rem(32), textAlign: 'center' },
  subtitle: { marginHorizontal: rem(48), textAlign: 'center', color: Colors.white60 },
});
