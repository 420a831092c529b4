/*
 * Draws one card of the onboarding in three conditions: active, passed or leaving. An active card
 * has colour, a description and a picture; a passed one turns grey and shrinks to its number and
 * heading. The frame's three pieces lie behind the content and stretch with it, so the text and
 * the picture set the height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import Animated from 'react-native-reanimated';
import { rem, TextStyles } from 'src/shared/design';
import { Digit } from 'src/shared/ui/Digit';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { entrance, exit } from 'src/shared/ui/motion';
import { StepContainerBottom, StepContainerMid, StepContainerTop } from './frame';

/** What a step that is gone from the list takes to fade. */
export const LEAVING_TIME = 250;

interface Props {
  /** The number on the step: the first is 1. */
  index: number;
  isActive?: boolean;
  /**
   * The card is still in the list but fades out, and is hidden from screen readers meanwhile.
   */
  isLeaving?: boolean;
  /** Joins the step to the one before it, while it is active and afterwards. */
  signSource?: ImageSourcePropType;
  /**
   * Shown whenever the card is not active, which includes its leaving. If the source for the
   * current condition is missing, no sign is drawn.
   */
  bwSignSource?: ImageSourcePropType;
  heading: ReactNode;
  desc: ReactNode;
  visualSource: ImageSourcePropType;
}

export function Step({
  index,
  isActive = false,
  isLeaving = false,
  signSource,
  bwSignSource,
  heading,
  desc,
  visualSource,
}: Props) {
  // Both sources go to the same element, so with both given the image stays mounted when the card
  // turns grey.
  const sign = isActive ? signSource : bwSignSource;
  return (
    <Animated.View aria-hidden={isLeaving} style={isLeaving ? motion.leaving : motion.arriving}>
      <View style={styles.frame}>
        <StepContainerTop style={styles.top} />
        <View style={styles.middle}>
          <StepContainerMid height="100%" />
        </View>
        <StepContainerBottom style={styles.bottom} />
      </View>
      {sign && (
        <AnimatedVazImage
          source={sign}
          resizeMode="contain"
          style={[styles.sign, isActive && styles.glowing, motion.sign]}
        />
      )}
      <View style={styles.row}>
        <Digit digit={index} style={[styles.digit, !isActive && styles.grey]} />
        <View style={styles.texts}>
          <TextStyles.BodyL role="heading" style={TextStyles.BoldFont}>
            {heading}
          </TextStyles.BodyL>
          {isActive && <TextStyles.Footnote>{desc}</TextStyles.Footnote>}
        </View>
      </View>
      <AnimatedVazImage
        source={visualSource}
        resizeMode="contain"
        style={[styles.visual, !isActive && styles.hidden, motion.visual]}
      />
    </Animated.View>
  );
}

/**
 * The times interlock: the card moves from 400 to 900, and its picture follows from 800 to 1000.
 * `leaving` shares LEAVING_TIME with the list that keeps the card mounted; a shorter stay there
 * would cut the fade off.
 */
const motion = {
  arriving: entrance({ duration: 500, delay: 400, rise: rem(25) }),
  leaving: exit({ duration: LEAVING_TIME }),
  sign: entrance({ duration: 250 }),
  visual: entrance({ duration: 200, delay: 800, rise: rem(25) }),
};

/**
 * The sign is 30 high and starts 19 above the card, so its middle is 4 above the edge, close to
 * the centre of the 10 wide gap between two cards. `hidden` also takes the picture out of the
 * layout, which lets a passed card shrink.
 */
const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  top: { height: rem(27) },
  middle: { flex: 1 },
  bottom: { height: rem(15) },
  sign: {
    position: 'absolute',
    zIndex: 1,
    top: -rem(19),
    alignSelf: 'center',
    width: rem(34),
    height: rem(30),
    overflow: 'visible',
  },
  glowing: { filter: 'drop-shadow(0 -1px 14px rgba(255, 13, 117, 0.24))' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), padding: rem(16) },
  digit: { width: rem(64), height: rem(64) },
  grey: { filter: 'grayscale(1) brightness(0.9)' },
  texts: { flex: 1, gap: rem(4) },
  visual: { width: '100%', height: rem(156) },
  // Not removed, or it would come in anew.
  hidden: { position: 'absolute', opacity: 0 },
});
