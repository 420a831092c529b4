/*
 * Shows the picture of an outside NFT by its URL, with a loading label until the picture reports
 * that loading has ended.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { nftScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { ExternalNftItem } from '../store/records';

const messages = {
  loading: { id: 'Nft.components.ExternalNft.loading', defaultMessage: 'Loading...' },
};

/** The picture of an NFT from outside the game. */
export function ExternalNft({ nftItem, style }: { nftItem: ExternalNftItem; style?: StyleProp<ViewStyle> }) {
  // Without a URL there is nothing to wait for, so the label is left out from the start. The
  // initial value is read on the first render alone.
  const [isLoading, setLoading] = useState(Boolean(nftItem.media_url));
  return (
    <View style={[styles.box, style]}>
      {isLoading && (
        <TextStyles.BodyM>
          <FormattedMessage {...messages.loading} />
        </TextStyles.BodyM>
      )}
      <FastImage
        source={{ uri: nftItem.media_url }}
        onLoadEnd={() => setLoading(false)}
        style={StyleSheet.absoluteFill}
        testID={nftScreen.nftImage}
      />
    </View>
  );
}

/**
 * The picture is positioned absolutely and adds no size, so the box needs its dimensions from the
 * style passed in.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
});
