/*
 * Shows a picture in a rounded frame that can be pressed, and follows its loading. The picture's
 * own load events set `isLoading`, `useIsLate` turns that into `isLate`, and `isLate` swaps the
 * badges for a loading text, so the two never show together.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useIsLate } from '../hooks/useIsLate';
import type { Legs } from '../store/records';
import { NftLevelBadge } from './NftLevelBadge';
import { NftRarityBadge } from './NftRarityBadge';

const messages = {
  loading: { id: 'Nft.components.RozivNft.loading', defaultMessage: 'Loading...' },
};

interface Props {
  /**
   * Without a `level` its badge is left out, even when enabled. The rarity badge is drawn all the
   * same and gets undefined.
   */
  nft?: Pick<Legs, 'url'> & Partial<Pick<Legs, 'level' | 'rarity'>>;
  levelEnabled?: boolean;
  rarityEnabled?: boolean;
  /**
   * Without it the frame is disabled and has no button role.
   */
  onNftTap?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A longer press is no tap. */
const TAP_TIME = 250;

/** The picture of a pair of legs, with badges on request. */
export function RozivNft({ nft, levelEnabled = false, rarityEnabled = false, onNftTap, style }: Props) {
  // Starts as false: loading counts from the picture's `onLoadStart`, so with no `nft` there is
  // nothing to wait for.
  const [isLoading, setLoading] = useState(false);
  const isLate = useIsLate(isLoading);
  // The empty `onLongPress` has a purpose: Pressable drops `onPress` after a long hold only if a
  // long press handler is set.
  return (
    <View style={style}>
      <Pressable
        role={onNftTap && 'button'}
        disabled={!onNftTap}
        delayLongPress={TAP_TIME}
        onLongPress={() => undefined}
        onPress={onNftTap}
        style={styles.frame}
      >
        {nft && (
          <FastImage
            source={{ uri: nft.url }}
            resizeMode="contain"
            onLoadStart={() => setLoading(true)}
            onLoadEnd={() => setLoading(false)}
            style={StyleSheet.absoluteFill}
            testID={heroScreen.rozivNft}
          />
        )}
        {isLate && (
          <TextStyles.BodyM>
            <FormattedMessage {...messages.loading} />
          </TextStyles.BodyM>
        )}
        {!isLate && levelEnabled && nft?.level !== undefined && (
          <NftLevelBadge level={nft.level} style={[styles.badge, styles.atStart]} />
        )}
        {!isLate && rarityEnabled && (
          <View style={[styles.badge, styles.atEnd]}>
            <NftRarityBadge rarity={nft?.rarity} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * `start` and `end` change sides in right-to-left languages. `overflow` clips the picture to the
 * round corners.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
  },
  badge: { position: 'absolute', top: rem(12) },
  atStart: { start: rem(12) },
  atEnd: { end: rem(12) },
});
