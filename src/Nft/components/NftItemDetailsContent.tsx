import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type LayoutChangeEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen, nftScreen } from 'src/shared/testIds';
import { getCollectionPage } from '../store/getCollectionPage';
import type { ExternalNftItem } from '../store/records';
import { ExternalNft } from './ExternalNft';

const messages = {
  description: { id: 'Nft.components.NftItemDetailsContent.description', defaultMessage: 'Description' },
  readMore: { id: 'Nft.components.NftItemDetailsContent.readMore', defaultMessage: 'Read More' },
  openBtn: { id: 'Nft.components.NftItemDetailsContent.openBtn', defaultMessage: 'Explore the collection' },
};

const FOLDED_LINES = 4;

interface Props {
  item: ExternalNftItem;
  handleOpenPress: () => void;
}

export const NftItemDetailsContent = ({ item, handleOpenPress }: Props) => (
  <SafeAreaView edges={['bottom', 'left', 'right']}>
    <ExternalNft nftItem={item} style={styles.media} />
    <View style={styles.block} testID={heroScreen.titleLeft}>
      <TextStyles.TitleM role="heading" testID={nftScreen.title}>
        {item.title}
      </TextStyles.TitleM>
      <TextStyles.BodyM style={styles.collection} testID={nftScreen.author}>
        {item.collection_name}
      </TextStyles.BodyM>
    </View>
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
      {!!getCollectionPage(item) && (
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

/** Browsers tell no count of lines: a text is too long if the limit makes it lower than it was without. */
function Description({ text }: { text: string }) {
  const [fullHeight, setFullHeight] = useState<number>();
  const [isCut, setCut] = useState(false);
  const [isUnfolded, setUnfolded] = useState(false);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (fullHeight) setCut(layout.height < fullHeight - 1);
    else setFullHeight(layout.height);
  };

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

const styles = StyleSheet.create({
  media: { aspectRatio: 1, marginHorizontal: rem(32), marginTop: rem(8), borderRadius: rem(16) },
  block: { paddingHorizontal: rem(32), paddingVertical: rem(20) },
  collection: { color: Colors.white60 },
  divider: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.14)' },
  description: { marginTop: rem(6), color: Colors.white80 },
  more: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: rem(44), marginBottom: rem(-10) },
  moreText: { fontSize: rem(14), color: Colors.pink },
  explore: { marginTop: rem(20) },
});
