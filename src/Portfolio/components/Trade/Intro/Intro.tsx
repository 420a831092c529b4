/*
 * Runs a full-screen introduction of vertically changing slides. It starts on an empty opening,
 * moves to the first slide by timer, and then follows flings and the next button until the last
 * slide brings in the call to action. The slide index is held twice: as React state, which picks
 * the slides to render, and as an animated position, which drives the backdrop and the action.
 * Both are set together in moveTo, so a change of slide has to go through it.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import digits from 'assets/images/trade/digits.webp';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { triggerHaptic } from 'platform/haptics';
import { Colors, Icon, IconType, rem } from 'src/shared/design';
import { useLeaving } from 'src/shared/hooks/useLeaving';
import { useMount } from 'src/shared/hooks/useMount';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { entrance, exit } from 'src/shared/ui/motion';

const messages = {
  next: { id: 'Portfolio.components.Trade.Intro.Intro.next', defaultMessage: 'Next' },
};

interface SlideChange {
  source: 'swipe' | 'press';
  /**
   * Set for swipes alone; a press leaves it out.
   */
  direction?: 'up' | 'down';
  /** The slide before the move. */
  current: number;
}

interface Props {
  slidesNumber: number;
  renderSlide: (index: number) => ReactNode;
  /**
   * Rendered from the start, though transparent and untouchable until the last slide is reached.
   */
  renderCtaContent: () => ReactNode;
  onStart: () => void;
  /**
   * Called before the move, and also when the index is already at its end and nothing will change.
   */
  onChangeSlide: (change: SlideChange) => void;
}

/**
 * One step before the first slide. No slide has this index, so none is drawn during the opening,
 * and adding 1 leads to slide 0.
 */
const OPENING = -1;
const OPENING_TIME = 1000;
/**
 * Used for both the fades and useLeaving, so that a slide stays mounted for as long as it takes to
 * fade out. Change them together.
 */
const FADING_TIME = 500;
const MOVE = { duration: 1000, easing: Easing.inOut(Easing.ease) };

/** Slides above one another, which a fling or the button brings in. The last one leads on. */
export function Intro({ slidesNumber, renderSlide, renderCtaContent, onStart, onChangeSlide }: Props) {
  const [current, setCurrent] = useState(OPENING);
  const leaving = useLeaving(current, FADING_TIME);
  // Runs on the same scale as current but passes through the fractions between slides while it
  // animates.
  const position = useSharedValue(OPENING);
  const { top, bottom } = useSafeAreaInsets();
  const last = slidesNumber - 1;

  const moveTo = (index: number) => {
    // Without this a fling past either end would still give a haptic.
    if (index === current) return;
    triggerHaptic(current === OPENING ? 'notificationError' : 'impactMedium');
    setCurrent(index);
    position.set(withTiming(index, MOVE));
  };
  const go = (direction: 'up' | 'down', source: SlideChange['source']) => {
    onChangeSlide(source === 'swipe' ? { source, direction, current } : { source, current });
    // The target is kept between 0 and last. A fling down during the opening gives max(0, -2),
    // which is 0, so it opens the first slide as well.
    moveTo(direction === 'up' ? Math.min(last, current + 1) : Math.max(0, current - 1));
  };
  useMount(onStart);
  // An effect event reads the current slide at the moment the timer fires. If the user has already
  // flung to a slide, the timer must not pull them back to 0.
  const open = useEffectEvent(() => {
    if (current === OPENING) moveTo(0);
  });
  useEffect(() => {
    const timer = setTimeout(open, OPENING_TIME);
    return () => clearTimeout(timer);
  }, []);

  // The handler sets React state and calls the parent, so it has to run on the JS thread and not
  // as a worklet.
  const fling = (direction: 'up' | 'down') =>
    Gesture.Fling()
      .direction(direction === 'up' ? Directions.UP : Directions.DOWN)
      .runOnJS(true)
      .onStart(() => go(direction, 'swipe'));
  const flings = Gesture.Simultaneous(fling('up'), fling('down'));

  // The backdrop comes up from 900 below, goes 40 too far and settles at 0. On the way to the
  // second slide it does the same, passing -440 before it rests at -400.
  const stream = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(position.get(), [-1, -0.2, 0, 0.8, 1], [900, -40, 0, -440, -400]) },
    ],
  }));
  // The action appears in the last fifth of the final move. With two slides, position 0.8 gives
  // opacity 0 and an offset of 120, 0.9 gives 0.5 and 60, and 1 gives 1 and 0. The clamp holds
  // those ends elsewhere.
  const action = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [last - 0.2, last], [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(position.get(), [last - 0.2, last], [120, 0], 'clamp') }],
  }));

  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.stream, stream]}>
        <FastImage source={digits} aria-hidden style={styles.digits} />
      </Animated.View>
      <GestureDetector gesture={flings}>
        <View style={[styles.slides, { paddingTop: top, paddingBottom: bottom }]}>
          <View style={styles.slides}>
            {Array.from({ length: slidesNumber }, (_, index) => {
              const isLeaving = index === leaving;
              // At most two slides are mounted: the one shown and the one fading out, which is
              // hidden from screen readers.
              if (index !== current && !isLeaving) return null;
              return (
                <Animated.View
                  key={index}
                  aria-hidden={isLeaving}
                  style={[StyleSheet.absoluteFill, isLeaving ? fadeOut : fadeIn]}
                >
                  {renderSlide(index)}
                </Animated.View>
              );
            })}
          </View>
        </View>
      </GestureDetector>
      {current !== OPENING && current < last && (
        <View style={[styles.next, { bottom: bottom + rem(60) }]}>
          <NextButton onPress={() => go('up', 'press')} />
        </View>
      )}
      <Animated.View
        style={[styles.action, { bottom: bottom + rem(16) }, action, current !== last && styles.untouchable]}
      >
        {renderCtaContent()}
      </Animated.View>
    </View>
  );
}

/**
 * The button holds just an icon, so the label is what a screen reader has to go by.
 */
function NextButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <TouchableOpacity role="button" aria-label={formatMessage(messages.next)} onPress={onPress}>
      <LinearGradient
        colors={['#A51294', Colors.pink]}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.disc}
      >
        <Icon type={IconType.CHEVERON_DOWN} />
      </LinearGradient>
    </TouchableOpacity>
  );
}

const fadeIn = entrance({ duration: FADING_TIME });
const fadeOut = exit({ duration: FADING_TIME });

/**
 * The digits take their height from the width: 375 across gives 1212 down. That can be taller than
 * the screen, hence the hidden overflow. Transparent views still receive touches, which is why
 * untouchable is needed for the action.
 */
const styles = StyleSheet.create({
  disc: {
    width: rem(48),
    height: rem(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(24),
  },
  screen: { flex: 1, overflow: 'hidden' },
  stream: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
  digits: { width: '100%', aspectRatio: 375 / 1212 },
  slides: { flex: 1 },
  next: { position: 'absolute', alignSelf: 'center' },
  action: { position: 'absolute', start: rem(16), end: rem(16) },
  untouchable: { pointerEvents: 'none' },
});
