/*
 * Lays out the details of an item under two different heads: the game's legs with number, power
 * and energy, or an external NFT with its names. Both then share a divider and an optional
 * description. Legs end with the disclaimer, external items with a button if their collection has
 * a page. Presses go up through the two handlers, and the one state kept here is the folding of
 * the description.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type LayoutChangeEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen, nftScreen } from 'src/shared/testIds';
import { getCollectionPage } from '../store/getCollectionPage';
import { isLegs, type LegsItem } from '../store/nftsSlice';
import type { ExternalNftItem, Legs } from '../store/records';
import { Energy, Power } from './Battle/RozivNftBattleList/V2/NftMetaItem';
import { ExternalNft } from './ExternalNft';
import { NftDisclaimer } from './NftDisclaimer';
import { RozivNft } from './RozivNft';

const messages = {
  nftNumber: { id: 'Nft.components.NftItemDetailsContent.nftNumber', defaultMessage: '#{value}' },
  description: { id: 'Nft.components.NftItemDetailsContent.description', defaultMessage: 'Description' },
  readMore: { id: 'Nft.components.NftItemDetailsContent.readMore', defaultMessage: 'Read More' },
  openBtn: { id: 'Nft.components.NftItemDetailsContent.openBtn', defaultMessage: 'Explore the collection' },
};

/**
 * Also decides when Read More appears, since a text is measured against this limit.
 */
const FOLDED_LINES = 4;

interface Props {
  item: ExternalNftItem | LegsItem;
  handleOpenPress: () => void;
  /** Only the game's own pictures open. */
  onNftTap: (legs: Legs) => void;
}

/**
 * isLegs is asked again in each part because it also narrows the type: meta exists on legs,
 * collection_name on external items. An empty description drops its heading too.
 */
export const NftItemDetailsContent = ({ item, handleOpenPress, onNftTap }: Props) => (
  <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
    {isLegs(item) ? (
      <OwnLegs legs={item.meta} onNftTap={onNftTap} />
    ) : (
      <>
        <ExternalNft nftItem={item} style={styles.media} />
        <View style={styles.block}>
          <Names title={item.title} collection={item.collection_name} />
        </View>
      </>
    )}
    <View style={styles.divider} />
    <View style={styles.block}>
      {!!item.description && (
        <>
          <TextStyles.CalloutL role="heading" testID={heroScreen.descriptionHeader}>
            <FormattedMessage {...messages.description} />
          </TextStyles.CalloutL>
          <Description text={item.description} />
        </>
      )}
      {isLegs(item) && <NftDisclaimer />}
      {!isLegs(item) && !!getCollectionPage(item) && (
        <Button
          type={ButtonType.SECONDARY}
          size={ButtonSize.SMALL}
          color={ButtonColor.WHITE}
          onPress={handleOpenPress}
          style={styles.explore}
        >
          <FormattedMessage {...messages.openBtn} />
        </Button>
      )}
    </View>
  </SafeAreaView>
);

/**
 * Takes flex 1, so beside the number of the legs a long title wraps in the width that is left.
 * Without a collection its line stays empty.
 */
const Names = ({ title, collection }: { title: string; collection?: string }) => (
  <View style={styles.names} testID={heroScreen.titleLeft}>
    <TextStyles.TitleM role="heading" testID={nftScreen.title}>
      {title}
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.collection} testID={nftScreen.author}>
      {collection}
    </TextStyles.BodyM>
  </View>
);

/**
 * Everything here is read from the legs record itself. The tap handler closes over that record, so
 * the caller gets the whole of it and needn't look it up.
 */
const OwnLegs = ({ legs, onNftTap }: { legs: Legs; onNftTap: (legs: Legs) => void }) => (
  <>
    <RozivNft nft={legs} levelEnabled rarityEnabled onNftTap={() => onNftTap(legs)} style={styles.media} />
    <View style={[styles.block, styles.row]}>
      <Names title={legs.title} collection={legs.collection?.name} />
      <TextStyles.TitleS testID={heroScreen.number}>
        <FormattedMessage {...messages.nftNumber} values={{ value: String(legs.number) }} />
      </TextStyles.TitleS>
    </View>
    <View style={[styles.row, styles.figures]}>
      <Power legs={legs} />
      <Energy legs={legs} />
    </View>
  </>
);

/** Browsers tell no count of lines: a text is too long if the limit makes it lower than it was without. */
function Description({ text }: { text: string }) {
  // Height of the text without a limit. It is undefined until the first layout, and that also
  // keeps the limit off for the first render.
  const [fullHeight, setFullHeight] = useState<number>();
  // True once the limited text has turned out lower than the full one.
  const [isCut, setCut] = useState(false);
  // Goes from false to true and not back: there is no control to fold the text again.
  const [isUnfolded, setUnfolded] = useState(false);
  // Runs at least twice for a long text. With lines of 20, ten lines first give 200 as the full
  // height; the limit of four then gives 80, and 80 < 199 sets isCut. Three lines measure 60 both
  // times, and 60 < 59 is false, so no button appears.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // The 1 is tolerance, so that heights differing by a fraction through rounding don't count as
    // a cut.
    if (fullHeight) setCut(layout.height < fullHeight - 1);
    else setFullHeight(layout.height);
  };

  // Unfolding takes the limit off again, and the new layout sets isCut back to false. The button
  // is gone by then anyway, as it also asks for isUnfolded.
  return (
    <>
      <TextStyles.BodyS
        numberOfLines={fullHeight && !isUnfolded ? FOLDED_LINES : undefined}
        onLayout={measure}
        style={styles.description}
        testID={heroScreen.description}
      >
        {text}
      </TextStyles.BodyS>
      {isCut && !isUnfolded && (
        <TouchableOpacity role="button" onPress={() => setUnfolded(true)} style={styles.more}>
          <TextStyles.CalloutL style={styles.moreText}>
            <FormattedMessage {...messages.readMore} />
          </TextStyles.CalloutL>
        </TouchableOpacity>
      )}
    </>
  );
}

/**
 * Read More is as wide as its label but at least 44 high, to be easy to hit; the negative margin
 * gives 10 of that height back to what follows.
 */
const styles = StyleSheet.create({
  page: { paddingTop: rem(8) },
  // Phones take margins above and below off a height that comes from the width.
  media: { aspectRatio: 1, marginHorizontal: rem(32), borderRadius: rem(16) },
  block: { paddingHorizontal: rem(32), paddingVertical: rem(20) },
  row: { flexDirection: 'row', gap: rem(8) },
  names: { flex: 1 },
  figures: { paddingHorizontal: rem(32), paddingBottom: rem(20) },
  collection: { color: Colors.white60 },
  divider: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.14)' },
  description: { marginTop: rem(6), color: Colors.white80 },
  more: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: rem(44), marginBottom: rem(-10) },
  moreText: { fontSize: rem(14), color: Colors.pink },
  explore: { marginTop: rem(20) },
});
