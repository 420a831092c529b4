/*
 * Shows grey placeholders in the outline of the widget until its content may appear, then gives
 * way to the children. One band of light seems to cross all the placeholders, though each draws
 * its own copy. Every copy is as wide as the widget and shifted left by the placeholder's distance
 * from the widget's left edge, and all run the same animation. The shifts therefore rest on the
 * width and padding constants below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { Colors, rem } from 'src/shared/design';

interface Props {
  /**
   * May be true although a quote exists: the parent also waits for the gift pop-up. The children
   * aren't mounted during that time.
   */
  isLoading: boolean;
  children: ReactNode;
}

/** Stands in the widget's place as long as there is no quote. */
export const FeeableActionSkeleton = ({ isLoading, children }: Props) => (isLoading ? <Bones /> : children);

const Bones = () => (
  <Animated.View style={[styles.bones, motion.appearing]} role="progressbar" aria-busy>
    <View style={styles.card}>
      <View style={styles.lines}>
        <Bone width={50} height={16} />
        <Bone width={110} height={20} />
      </View>
      <Bone width={110} height={40} isAtEnd />
    </View>
    <View style={styles.row}>
      <Bone width={50} height={22} />
      <Bone width={110} height={22} isAtEnd />
    </View>
    <View style={styles.swipe}>
      <Highlight before={0} />
    </View>
  </Animated.View>
);

interface BoneProps {
  width: number;
  height: number;
  isAtEnd?: boolean;
}

function Bone({ width, height, isAtEnd = false }: BoneProps) {
  // In right-to-left layouts the end of a row is on the left, so the sides swap: a bone at the end
  // is at the right only when the layout runs left to right.
  const isAtRight = isAtEnd !== locales.isRTL();
  // The distance from the widget's left edge to a bone at the right. If rem changes nothing and
  // the frame is 390 wide, the widget counts as 358, and a bone of 110 starts at 358 - 110 - 16 =
  // 232.
  const room = useWidgetWidth() - rem(width) - PADDING;
  return (
    <View style={[styles.bone, { width: rem(width), height: rem(height) }]}>
      <Highlight before={isAtRight ? room : PADDING} />
    </View>
  );
}

/** The part of one light, as wide as the widget, that a bone shows: it passes all of them in one sweep. */
function Highlight({ before }: { before: number }) {
  // The negative offset puts the light's resting place at the widget's left edge, whatever the
  // bone's own position.
  return (
    <Animated.View style={[styles.highlight, { left: -before, width: useWidgetWidth() }, motion.sweeping]}>
      <LinearGradient
        colors={['transparent', Colors.white5, 'transparent']}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.light}
      />
    </Animated.View>
  );
}

/**
 * The card and the row use this same padding in their styles. With different values the light
 * would jump from bone to bone.
 */
const PADDING = rem(16);
const useWidgetWidth = () => useFrameSize().width - 2 * rem(16);

/**
 * Percentages refer to the light's own width, which is the same for every copy, so all move
 * equally fast. At both ends of the sweep the light lies wholly outside the widget, which hides
 * the jump back to the start.
 */
const motion = css.create({
  appearing: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: '300ms' },
  sweeping: {
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationDuration: '1500ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});

/**
 * The bones and the swipe block need their hidden overflow: without it each would show the whole
 * light and not just its own part.
 */
const styles = StyleSheet.create({
  bones: { gap: rem(12) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rem(148),
    paddingHorizontal: PADDING,
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  lines: { gap: rem(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rem(40),
    paddingHorizontal: PADDING,
  },
  bone: { borderRadius: rem(6), backgroundColor: Colors.white10, overflow: 'hidden' },
  swipe: { height: rem(60), borderRadius: rem(12), backgroundColor: Colors.white10, overflow: 'hidden' },
  highlight: { position: 'absolute', top: 0, bottom: 0 },
  light: { flex: 1 },
});
