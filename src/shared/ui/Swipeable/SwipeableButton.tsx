import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { rem } from 'libs/design-kit/units';
import { assistivePress } from 'platform/assistivePress';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { Colors } from 'src/shared/design/Colors';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { sendSummary } from 'src/shared/testIds/sendSummary';
import { ArrowsIcon } from './ArrowsIcon';
import { NudgingArrows } from './NudgingArrows';
import { SQUARE_SIZE, types, type SwipeableType } from './types';
import { useSwipe, type SwipeHandle } from './useSwipe';

export interface SwipeableProps {
  /** A swipe has been completed. The control then stays at its end until its owner resets or removes it. */
  onSwipe?: () => void;
  /** A drag has ended on a disabled or completed control. */
  onTouchDisabled?: () => void;
  disabled?: boolean;
  type?: SwipeableType;
  /** Its distance from each side of the screen, in points. */
  inset?: number;
  /** The label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface Props extends SwipeableProps {
  ref?: Ref<SwipeHandle>;
}

/** Confirms an action by dragging a knob to the far end of its track. Takes the screen's width less `inset`. */
export function SwipeableButton({
  type = 'pink',
  disabled = false,
  inset = rem(16),
  children,
  style,
  testID,
  ...swiping
}: Props) {
  const trackLength = useFrameSize().width - 2 * inset;
  const isRTL = locales.isRTL();
  const { offset, drag, press } = useSwipe({
    ...swiping,
    disabled,
    isRTL,
    travel: trackLength - SQUARE_SIZE,
    enough: trackLength - 2 * SQUARE_SIZE,
  });
  const follow = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const look = types[type];
  const label = assistivePress(press);

  return (
    <View style={[styles.track, style]} testID={testID}>
      {!disabled && (
        <View style={[styles.fillArea, { margin: (SQUARE_SIZE - look.knobSize) / 2 }]}>
          <Animated.View style={[styles.fill, fillPlace(trackLength), follow]}>
            <LinearGradient
              colors={look.fill}
              start={isRTL ? rightMiddle : leftMiddle}
              end={isRTL ? leftMiddle : rightMiddle}
              style={styles.fillColor}
            />
          </Animated.View>
        </View>
      )}
      <View {...label} aria-disabled={disabled} style={[styles.label, label.style]}>
        {children}
      </View>
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.knobPlace, follow]} testID={sendSummary.animatedView}>
          <Knob type={type} disabled={disabled} isRTL={isRTL} />
        </Animated.View>
      </GestureDetector>
      {look.hasEndSlot && <View style={[styles.square, styles.endSlot]} />}
    </View>
  );
}

function Knob({ type, disabled, isRTL }: { type: SwipeableType; disabled: boolean; isRTL: boolean }) {
  const { knobSize, knobColor } = types[type];
  const size = { width: knobSize, height: knobSize, backgroundColor: disabled ? 'transparent' : knobColor };
  // The arrows are drawn pointing down.
  const along = { transform: [{ rotate: isRTL ? '90deg' : '-90deg' }] };
  return (
    <View style={[styles.square, styles.knob, size]}>
      {disabled ? (
        <ArrowsIcon style={along} testID={jarCreation.arrowsStatic} />
      ) : (
        <NudgingArrows style={along} testID={jarCreation.arrowsAnimation} />
      )}
    </View>
  );
}

// The fill reaches under the knob's rounded corners.
const UNDER_KNOB = 16;

/** Ends under the knob at rest and lies, for the rest, before the track's start, where the track cuts it off. */
const fillPlace = (trackLength: number) => ({ start: -trackLength, width: trackLength + UNDER_KNOB });

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: SQUARE_SIZE,
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
    overflow: 'hidden',
  },
  // The fill lies as far from the track's edges as the knob, and is as round: nothing of it shows at rest.
  fillArea: { ...StyleSheet.absoluteFill, borderRadius: rem(12), overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, bottom: 0 },
  fillColor: { flex: 1 },
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: SQUARE_SIZE,
    end: SQUARE_SIZE,
    paddingHorizontal: rem(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  knobPlace: { width: SQUARE_SIZE, height: SQUARE_SIZE, alignItems: 'center', justifyContent: 'center' },
  square: { borderWidth: rem(2), borderColor: Colors.white10, borderRadius: rem(12) },
  knob: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  endSlot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: SQUARE_SIZE,
    height: SQUARE_SIZE,
    pointerEvents: 'none',
  },
});
