/*
 * Slides a notice down from above the screen, lets the user drag it upwards, and hides it for good
 * after a press or a fling. The shared value `offset` holds its vertical place and is written by
 * the entrance, the drag and the glide back. The state `isVisible` only ever goes from true to
 * false, so a further notice needs a newly mounted component.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import ground from 'assets/images/notification_box_bg.webp';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from './FastImage/FastImage';

const ABOVE_THE_SCREEN = -200;
const DISMISSING_DISTANCE = 20;

interface Props {
  icon: ReactNode;
  heading: ReactNode;
  caption: ReactNode;
  /** The label of its button. */
  button?: ReactNode;
  onButtonPress?: () => void;
  /** The user has flung it away. */
  onDismiss?: () => void;
  /**
   * Replaces the default picture; null or undefined keeps that picture.
   */
  background?: ReactNode;
}

/** A notice at the top of the app. Once its button is pressed or it is flung away, it stays hidden. */
export function Notification({
  icon,
  heading,
  caption,
  button,
  onButtonPress,
  onDismiss,
  background,
}: Props) {
  const { top } = useSafeAreaInsets();
  const [isVisible, setVisible] = useState(true);
  const offset = useSharedValue(ABOVE_THE_SCREEN);
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // The shared value stays the same between renders, so the entrance runs on mount and a later
  // render doesn't start it again.
  useEffect(() => offset.set(withTiming(0, { duration: 400, easing: Easing.out(Easing.cubic) })), [offset]);

  // A press counts as an answer, so `onDismiss` isn't called here.
  const press = () => {
    onButtonPress?.();
    setVisible(false);
  };
  // Reached by a fling and by the screen reader's escape gesture, which gives those who can't
  // fling a way out.
  const dismiss = () => {
    onDismiss?.();
    setVisible(false);
  };
  // The pan starts only after 4 points of upward movement, which leaves taps to the button. The
  // offset is capped at 0: a drag to -12 moves the box up by 12, one to 15 leaves it at its
  // resting place.
  const fling = Gesture.Pan()
    .activeOffsetY(-4)
    .onUpdate(({ translationY }) => offset.set(Math.min(0, translationY)))
    .onEnd(({ translationY }) => {
      // Gesture callbacks run on the UI thread, while `dismiss` sets React state and has to run on
      // the JavaScript thread. The limit itself doesn't dismiss: -20 glides back, -21 flings away.
      if (translationY < -DISMISSING_DISTANCE) scheduleOnRN(dismiss);
      else offset.set(withTiming(0));
    });

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!isVisible) return null;
  return (
    <GestureDetector gesture={fling}>
      <Animated.View
        role="status"
        onAccessibilityEscape={dismiss}
        style={[styles.box, { top: top + rem(16) }, motion]}
      >
        <View style={styles.background}>
          {background ?? <FastImage source={ground} resizeMode="stretch" style={styles.picture} />}
        </View>
        {icon}
        <View style={styles.texts}>
          <TextStyles.CalloutL>{heading}</TextStyles.CalloutL>
          <TextStyles.Footnote>{caption}</TextStyles.Footnote>
        </View>
        {button && (
          <Button
            type={ButtonType.SECONDARY}
            color={ButtonColor.WHITE}
            size={ButtonSize.SMALL}
            onPress={press}
          >
            {button}
          </Button>
        )}
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The background's negative `zIndex` keeps it behind the icon and texts, and the clipped overflow
 * cuts it to the box's round corners.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    start: rem(16),
    end: rem(16),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: rem(12),
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.4)',
  },
  background: { position: 'absolute', inset: 0, zIndex: -1 },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1, marginStart: rem(16), marginEnd: rem(8) },
});
