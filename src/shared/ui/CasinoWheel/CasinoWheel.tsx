/*
 * Draws a prize wheel and turns it as the state changes. The wheel's picture and its labels lie in
 * one layer and turn together, while the dimming picture and the button above them stay still. A
 * press only calls the parent; the motion follows from the state and section that the parent
 * passes. Sizes on the wheel are worked out from its side, which comes from the width of the
 * frame.
 */
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import wheel from 'assets/images/wheel/wheel.webp';
import dimming from 'assets/images/wheel/wheel_dimm.webp';
import disabledPointer from 'assets/images/wheel/wheel_pointer_disabled.webp';
import idlePointer from 'assets/images/wheel/wheel_pointer_idle.webp';
import pressedPointer from 'assets/images/wheel/wheel_pointer_pressed.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { clipped } from 'platform/clipping';
import { useFrameSize } from 'platform/frame';
import { TextStyles, rem } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import type { Id } from 'src/utils/ids';
import { FastImage } from '../FastImage/FastImage';
import { Prize } from './Prize';
import { SuperPrize } from './SuperPrize';

const messages = {
  spin: { id: 'shared.ui.CasinoWheel.CasinoWheel.spin', defaultMessage: 'SPIN' },
};

/**
 * At idle the wheel stands at 0 degrees, spinning turns it without end, and stopped brings the
 * winning section to the top.
 */
export enum SpinState {
  idle,
  spinning,
  stopped,
}

/** A field of the wheel. */
export interface WheelSection {
  id: Id;
  value: number;
  /** Where it stands: degrees from the top, clockwise. */
  rotation: number;
  isSuperprize: boolean;
  /** "steps", or Roziv. */
  reward_type: string;
}

interface Props {
  sections: readonly WheelSection[];
  /** The one that has won. A stopped wheel rests with it under the pointer. */
  section?: WheelSection;
  state?: SpinState;
  disabled?: boolean;
  onPress: () => void;
}

/** The wheel's width on the phone that the screens are drawn for. */
const DESIGN_SIDE = 280;

/**
 * The keys are also the looks that the pointer can take, so a new look needs its picture here.
 */
const pointers = { idle: idlePointer, pressed: pressedPointer, disabled: disabledPointer };

/** A wheel of prizes around the button that spins it. */
export function CasinoWheel({ sections, section, state = SpinState.idle, disabled, onPress }: Props) {
  // A frame 376 wide gives a side of 280, which is the design width and leaves the labels at full
  // scale.
  const side = useFrameSize().width - 96;
  const { turnStyle, dimmingStyle } = useWheelMotion(state, section);
  const square = { width: side, height: side };
  return (
    <View style={[styles.frame, { height: side }]}>
      <Animated.View style={[styles.centred, square, turnStyle]}>
        <FastImage
          source={wheel}
          resizeMode="contain"
          aria-hidden
          testID={spinScreen.wheelImage}
          style={square}
        />
        {sections.map(({ id, value, rotation, isSuperprize, reward_type }) => {
          const Label = isSuperprize ? SuperPrize : Prize;
          // The order matters: the label is turned first and then moved outwards along its own
          // turned axis. With a side of 280 and a rotation of 90 it moves 105 and lands to the
          // right of the centre. The scale only shrinks: a side of 224 gives 0.8, one of 320 stays
          // at 1.
          const place = [
            { rotate: `${rotation}deg` },
            { translateY: -0.375 * side },
            { scale: Math.min(1, side / DESIGN_SIDE) },
          ];
          return (
            <View key={id} style={[styles.centred, square, { transform: place }]}>
              <Label amount={value} isStepsReward={reward_type === 'steps'} testID={`prize-${id}`} />
            </View>
          );
        })}
      </Animated.View>
      <Animated.View style={[styles.centred, square, styles.untouched, dimmingStyle]}>
        <FastImage source={dimming} resizeMode="contain" aria-hidden style={square} />
      </Animated.View>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={onPress}
        testID={spinScreen.spinButtonContainer}
        style={[styles.centred, styles.button]}
      >
        {({ pressed }) => <Pointer look={pressed ? 'pressed' : disabled ? 'disabled' : 'idle'} side={side} />}
      </Pressable>
    </View>
  );
}

/**
 * Lays the pictures over each other and shows one by its opacity. They are shifted up by 30 at the
 * design width and in proportion at others. A press fades the whole button, word included, to 0.6.
 */
function Pointer({ look, side }: { look: keyof typeof pointers; side: number }) {
  return (
    <View style={[styles.centred, styles.whole, { opacity: look === 'pressed' ? 0.6 : 1 }]}>
      {/* All are there from the start: a picture that loads at the press would come too late. */}
      {Object.entries(pointers).map(([name, picture]) => (
        <FastImage
          key={name}
          source={picture}
          resizeMode="contain"
          aria-hidden
          testID={name === 'idle' && look === 'idle' ? spinScreen.buttonImageIdle : undefined}
          style={[styles.pointer, { top: (-30 / DESIGN_SIDE) * side, opacity: name === look ? 1 : 0 }]}
        />
      ))}
      <FittedLine
        as={TextStyles.CalloutL}
        allowFontScaling={false}
        style={[styles.word, { width: side / 4 }, look === 'disabled' && styles.faint]}
      >
        <FormattedMessage {...messages.spin} />
      </FittedLine>
    </View>
  );
}

/**
 * Keeps three values from 0 to 1: the share of the current turn, how far the wheel has settled,
 * and how dim it is. The effects animate them, and the styles turn them into an angle and an
 * opacity.
 */
function useWheelMotion(state: SpinState, section: WheelSection | undefined) {
  const spin = useSharedValue(0);
  const settle = useSharedValue(0);
  const dim = useSharedValue(0);
  // The turn that brings the section to the top: one at 90 degrees needs 270, as 90 + 270 is a
  // full circle. With no section it is 360, which looks the same as 0.
  const rest = 360 - (section?.rotation ?? 0);
  // Without a section there is nothing to point at, so a stopped wheel stays bright.
  const hasResult = state === SpinState.stopped && section !== undefined;

  useEffect(() => {
    if (state === SpinState.spinning) {
      // Runs from 0 to 1 once a second, and -1 repeats it without end. The jump back to 0 can't be
      // seen, since 0 and 360 degrees look alike; the even pace keeps the seam smooth.
      spin.set(withRepeat(withTiming(1, { duration: 1000, easing: Easing.linear }), -1));
    } else {
      // An endless repeat has to be ended here, and the share goes back to 0 so that the next spin
      // begins with a whole turn.
      cancelAnimation(spin);
      spin.set(0);
    }
    // Only a wheel that has just appeared swings to its place.
    if (state === SpinState.stopped) settle.set(withSpring(1));
  }, [state, spin, settle]);

  useEffect(() => {
    // Dims slowly when a result comes, and clears quickly when it goes.
    dim.set(withTiming(hasResult ? 1 : 0, { duration: hasResult ? 250 : 50 }));
  }, [hasResult, section, dim]);

  const turnStyle = useAnimatedStyle(() => {
    // With `rest` at 270, a wheel halfway through a turn stands at 270 + 180 = 450 degrees, which
    // looks like 90. Once stopped and settled it stands at 270.
    const resting = state === SpinState.stopped ? rest * settle.get() : 0;
    const angle = state === SpinState.spinning ? rest + 360 * spin.get() : resting;
    return { transform: [{ rotate: `${angle}deg` }] };
  });
  const dimmingStyle = useAnimatedStyle(() => ({ opacity: dim.get() }));
  return { turnStyle, dimmingStyle };
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    marginTop: rem(24),
    alignItems: 'center',
    justifyContent: 'center',
    ...clipped,
  },
  centred: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  button: { width: '61%', height: '61%', zIndex: 1 },
  whole: { width: '100%', height: '100%' },
  pointer: { position: 'absolute', width: '100%', height: '100%' },
  word: { textAlign: 'center' },
  faint: { opacity: 0.5 },
});
