/*
 * Draws one square of a two-column gallery, either with an item or as an empty gradient while
 * there is none to show. An item is a touchable tile with its picture at the back and a band with
 * title and collection at the bottom. The picture keeps its own loading state, so a finished load
 * renders that part again and not the tile.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useIsLate } from '../hooks/useIsLate';
import type { ExternalNftItem } from '../store/records';

const messages = {
  loading: { id: 'Nft.components.NftItem.loading', defaultMessage: 'Loading...' },
};

interface Props {
  item: ExternalNftItem;
  onPress: () => void;
  testID?: string;
}

/** A tile of a gallery with two columns. @shared */
export const NftItem = ({ item, onPress, testID }: Props) => (
  <View style={styles.cell}>
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      onPress={() => onPress()}
      style={[styles.tile, styles.item]}
      testID={testID}
    >
      {!!item.media_url && <Picture key={item.media_url} uri={item.media_url} />}
      <View style={styles.band}>
        <TextStyles.CalloutL numberOfLines={1} style={styles.title}>
          {item.title}
        </TextStyles.CalloutL>
        <TextStyles.Footnote numberOfLines={1} style={styles.dim}>
          {item.collection_name}
        </TextStyles.Footnote>
      </View>
    </TouchableOpacity>
  </View>
);

/**
 * The tile gives it the address as key, so another address mounts a new picture and the loading
 * state starts again from false.
 */
function Picture({ uri }: { uri: string }) {
  // Set by onLoadEnd and not reset while this picture stays mounted.
  const [hasEnded, setEnded] = useState(false);
  // The hook hears true while the load is pending and false once it has ended, and its answer
  // decides whether the loading text shows.
  const isLate = useIsLate(!hasEnded);

  return (
    <View style={styles.picture}>
      <FastImage source={{ uri }} onLoadEnd={() => setEnded(true)} style={StyleSheet.absoluteFill} />
      {isLate && (
        <TextStyles.BodyS style={styles.dim}>
          <FormattedMessage {...messages.loading} />
        </TextStyles.BodyS>
      )}
    </View>
  );
}

/**
 * Shares the cell and tile styles with the real item, so the grid keeps its measures when items
 * take the place of placeholders.
 */
export const NftItemPlaceholder = () => (
  <View style={styles.cell} testID="nftPlaceholder">
    <LinearGradient
      colors={[Colors.white10, 'rgba(255, 255, 255, 0.01)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.tile, styles.placeholder]}
    />
  </View>
);

/**
 * Padding of 7 around each cell makes a gap of 14 between neighbours. The picture is positioned
 * absolutely and takes no room, which lets flex-end put the band at the bottom, and the hidden
 * overflow clips both at the rounded corners.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', padding: rem(7) },
  tile: { aspectRatio: 1, borderRadius: rem(16), overflow: 'hidden' },
  item: { justifyContent: 'flex-end', backgroundColor: Colors.darkPurple60 },
  placeholder: { borderWidth: 1, borderColor: Colors.white10 },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  band: { paddingHorizontal: rem(12), paddingVertical: rem(6), backgroundColor: Colors.darkPurple60 },
  title: { fontSize: rem(14), lineHeight: rem(19) },
  dim: { color: Colors.white60 },
});
