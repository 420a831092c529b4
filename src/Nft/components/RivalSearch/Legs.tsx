/*
 * Draws one rival's column before a battle: player bubble, legs, then badges for level and power.
 * Without a profile it shows a loading picture and leaves the badges out, and the search animation
 * can run over either state. Sizes depend on the frame, and room for legs and badges is reserved
 * in advance, so a profile that arrives doesn't shift the column.
 */
import { StyleSheet, View } from 'react-native';
import loadingLegs from 'assets/images/hero/rival_loading_legs.webp';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { FadingEdges } from 'platform/fadingEdges';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { RacerProfile } from '../../store/records';
import { NftLevelBadge } from '../NftLevelBadge';
import { NftPowerBadge } from '../NftPowerBadge';
import { RivalsStatsBubble } from './RivalsStatsBubble';

/** Below this height of the screen, smaller legs leave room for the prize. */
const LOW = 700;
/**
 * Height of the legs' box, with or without a profile.
 */
const HEIGHT = { low: rem(120), high: rem(227) };
/**
 * A minimum, kept while the row is still empty.
 */
const BADGES_HEIGHT = { low: rem(44), high: rem(60) };

interface Props {
  /**
   * Left undefined as long as the rival isn't known.
   */
  racerProfile?: RacerProfile;
  isOpponent?: boolean;
  /**
   * Independent of the profile: the animation shows whenever this is true.
   */
  isSearching?: boolean;
  /** They have no energy left. */
  isDisabled?: boolean;
  /**
   * Reports the legs of a profile; the loading picture doesn't call it.
   */
  onImageLoadEnd?: () => void;
}

/** One side of a battle to come: the player, the legs, and what these can do. */
export function Legs({
  racerProfile,
  isOpponent,
  isSearching = false,
  isDisabled = false,
  onImageLoadEnd,
}: Props) {
  const frame = useFrameSize();
  // A frame of exactly 700 counts as high.
  const room = frame.height < LOW ? 'low' : 'high';
  const height = HEIGHT[room];
  // Side of the square that fits both half the frame and the box. With rem at 1 to 1, a frame of
  // 390 by 844 gives min(195, 227) = 195, and one of 375 by 667 gives min(187.5, 120) = 120.
  const size = Math.min(frame.width / 2, height);
  return (
    <View style={styles.column}>
      <RivalsStatsBubble
        isOpponent={isOpponent}
        player={
          racerProfile && {
            username: racerProfile.player_username,
            first_name: racerProfile.player_first_name,
            avatar_url: racerProfile.player_avatar_url,
          }
        }
      />
      <View style={[styles.legs, { height }]}>
        {racerProfile ? (
          <FadingEdges style={[{ width: size, height: size }, styles.known]}>
            <FastImage
              key={racerProfile.legs_media_url}
              source={{ uri: racerProfile.legs_media_url }}
              resizeMode="contain"
              onLoadEnd={onImageLoadEnd}
              style={[StyleSheet.absoluteFill, isDisabled && styles.disabled]}
            />
          </FadingEdges>
        ) : (
          <FastImage
            source={loadingLegs}
            resizeMode="contain"
            style={[StyleSheet.absoluteFill, styles.unknown]}
          />
        )}
        {isSearching && (
          <Animation source={lazyAnimations.rivalSearch} autoPlay loop style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={[styles.badges, { minHeight: BADGES_HEIGHT[room] }]}>
        {racerProfile && (
          <>
            <NftLevelBadge level={racerProfile.legs_level} style={styles.badge} />
            <NftPowerBadge power={racerProfile.legs_step_boost} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Scaling doesn't change the layout, so known legs of 195 are drawn 234 wide and the column clips
 * what sticks out. The negative margin slides the legs up under the bubble, and zIndex keeps them
 * behind it.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  legs: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: rem(-16),
    zIndex: -1,
  },
  known: { transform: [{ scale: 1.2 }] },
  unknown: { transform: [{ scale: 1.1 }] },
  disabled: { filter: 'saturate(0.1)', opacity: 0.4 },
  badges: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
  },
  badge: { height: rem(35) },
});
