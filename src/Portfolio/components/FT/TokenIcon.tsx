import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import nearLogo from 'assets/images/portfolio/near_logo.webp';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

export enum ChainSymbol {
  NEAR = 'NEAR',
}

interface Props {
  iconUrl?: string;
  /** In design units. */
  size: number;
  testID?: string;
}

/** A token's picture on a white disc, which is dim until the picture is there. @shared */
export function TokenIcon({ iconUrl, size, testID }: Props) {
  const [drawnUrl, setDrawnUrl] = useState<string>();
  const isDrawn = drawnUrl === iconUrl;
  return (
    <View
      style={[styles.disc, !isDrawn && styles.waiting, { width: rem(size), height: rem(size) }]}
      testID={testID}
    >
      {!!iconUrl && (
        <FastImage
          source={{ uri: iconUrl }}
          aria-hidden
          onLoad={() => setDrawnUrl(iconUrl)}
          style={styles.picture}
        />
      )}
    </View>
  );
}

/** Covers the lower right quarter of an icon of 40 units. */
export const NearChainIcon = () => (
  <FastImage source={nearLogo} aria-hidden style={[styles.disc, styles.chain]} />
);

const styles = StyleSheet.create({
  disc: { borderRadius: rem(100), overflow: 'hidden', backgroundColor: Colors.white },
  waiting: { backgroundColor: Colors.white10 },
  picture: { width: '100%', height: '100%' },
  chain: { position: 'absolute', top: rem(24), start: rem(24), width: rem(16), height: rem(16) },
});
