/*
 * Shows a set of onboarding slides one at a time and moves between them by buttons and flings.
 * Both ways go through `turn`, which either sets the wanted page or, at an end of the set, hands
 * over to the parent. An effect then records the page in `data` and animates the background's
 * shared position towards it. Picture, overlay and texts are cross-faded separately, while the
 * pager and the buttons stay mounted and just get new values.
 */
import { use, useEffect, useState, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ignoreClickAfterDrag } from 'platform/ignoreClickAfterDrag';
import { analytics } from 'src/shared/analytics/analytics';
import { onboardingEvent, onboardingEventArg } from 'src/shared/analytics/loginEvents';
import { rem } from 'src/shared/design';
import { entrance, exit } from 'src/shared/ui/motion';
import { gestureDirection } from 'src/shared/ui/StepByStepOnboarding/gestureDirection';
import { OnboardingButtons } from 'src/shared/ui/StepByStepOnboarding/OnboardingButtons';
import { useLeaving } from 'src/shared/hooks/useLeaving';
import { useMount } from 'src/shared/hooks/useMount';
import { BackgroundContext } from './OnboardingBackground';
import type { Slide } from './OnboardingSlides/Slide';
import { SlideTexts } from './OnboardingSlides/SlideTexts';
import { Pager } from './Slides/Pager';

const messages = {
  defaultAction: { id: 'Authentication.components.OnboardingLayout.defaultAction', defaultMessage: 'Next' },
};

/** Outlives a layout, so that the next one goes on at the same slide. */
export interface PageRecord {
  page?: number;
}

type Trigger = 'fling' | 'button';

interface Props {
  /**
   * Must hold at least one slide: with none, the page would be -1 and reading its action would
   * throw.
   */
  slides: readonly Slide[];
  /**
   * Written to by the layout, so the parent has to pass the same object to the next layout for the
   * page to carry over.
   */
  data: PageRecord;
  /** The user moves on from the last slide. */
  onNext: (trigger: Trigger) => void;
  /** The user moves back from the first slide. */
  onPrev?: (trigger: Trigger) => void;
}

/**
 * Matched by position, not by what a slide contains. A sixth slide would be reported as unknown.
 */
const SLIDE_NAMES = [
  onboardingEventArg.SLIDE_NAME_WELCOME,
  onboardingEventArg.SLIDE_NAME_BALANCE,
  onboardingEventArg.SLIDE_NAME_REAL_CRYPTO,
  onboardingEventArg.SLIDE_NAME_FUTURE_STEPS,
  onboardingEventArg.SLIDE_NAME_STAKE,
];

const FADING_TIME = 250;

/** One slide at a time, turned by buttons and flings. */
export function OnboardingLayout({ slides, data, onNext, onPrev }: Props) {
  const insets = useSafeAreaInsets();
  const backgroundPosition = use(BackgroundContext);
  const [wanted, setWanted] = useState(data.page ?? 0);
  // The set may become shorter while it is shown.
  const page = Math.min(wanted, slides.length - 1);
  const leaving = useLeaving(page, FADING_TIME);
  // `back` governs the button alone; a fling doesn't consult it.
  const { action = messages.defaultAction, actionFull, back = true } = slides[page]!;

  // Done for the whole set at mount, so that a picture can be ready before its turn. Images
  // without `loadAhead` are skipped.
  useMount(() => slides.forEach(({ image }) => image.loadAhead?.()));
  useEffect(() => {
    data.page = page;
    // The optional call lets the layout work outside a `Background` too. The band glides for 500
    // ms, longer than the slides fade.
    backgroundPosition?.set(withTiming(page, { duration: 500, easing: Easing.out(Easing.cubic) }));
  }, [backgroundPosition, data, page]);

  const turn = (step: 1 | -1, trigger: Trigger) => {
    // With five slides, a step on from page 4 finds nothing at 5 and calls `onNext`; a step back
    // from 0 finds nothing at -1 and calls `onPrev`, if there is one. Neither is tracked here.
    if (!slides[page + step]) return (step > 0 ? onNext : onPrev)?.(trigger);
    analytics.trackEvent(step > 0 ? onboardingEvent.NEXT_CLICKED : onboardingEvent.BACK_CLICKED, {
      screen_number: page,
      screen_title: SLIDE_NAMES[page] ?? onboardingEventArg.SLIDE_NAME_UNKNOWN,
      navigation_type: trigger === 'fling' ? 'swipe' : 'button',
    });
    // Counts from `page`, not from `wanted`. If the set shrank to three while `wanted` was 4, the
    // user sees page 2, and a step back must give 1; from `wanted` it would give 3 and show page 2
    // again.
    setWanted(page + step);
  };

  // The handler sets React state and sends analytics, so it has to run on the JS thread rather
  // than as a worklet.
  const fling = (direction: number, step: 1 | -1) =>
    Gesture.Fling()
      .direction(direction)
      .runOnJS(true)
      .onStart(() => {
        ignoreClickAfterDrag();
        turn(step, 'fling');
      });
  const flings = Gesture.Simultaneous(fling(gestureDirection.left, 1), fling(gestureDirection.right, -1));

  /** A part of the present slide, over the same part of the one that fades away. */
  const crossFade = (
    style: StyleProp<ViewStyle>,
    draw: (slide: Slide) => ReactNode,
    { fadeIn, fadeOut } = fades,
  ) => (
    <View style={style}>
      {slides.map((slide, index) => {
        // At most two slides are drawn. Keyed by index, the old one stays mounted when the page
        // changes and only swaps its style to the fade-out, while the new one mounts and fades in.
        const isLeaving = index !== page;
        if (isLeaving && index !== leaving) return null;
        return (
          <Animated.View
            key={index}
            aria-hidden={isLeaving}
            // The first slide takes the place of an empty screen at once.
            style={[StyleSheet.absoluteFill, isLeaving ? fadeOut : leaving !== undefined && fadeIn]}
          >
            {draw(slide)}
          </Animated.View>
        );
      })}
    </View>
  );

  return (
    <GestureDetector gesture={flings} touchAction="pan-y">
      <View style={[styles.layout, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        {crossFade(styles.overlay, ({ overlay: Overlay }) => Overlay && <Overlay />)}
        <View style={styles.headroom} />
        {crossFade(styles.picture, ({ image: Picture }) => (
          <Picture />
        ))}
        <View style={styles.lower}>
          <Pager total={slides.length} current={page} />
          {crossFade(
            styles.texts,
            (slide) => (
              <SlideTexts slide={slide} />
            ),
            textFades,
          )}
          <OnboardingButtons
            actionButtonTitle={<FormattedMessage {...action} />}
            actionButtonExpanded={actionFull}
            onActionPress={() => turn(1, 'button')}
            backButtonEnabled={back}
            onBackPress={() => turn(-1, 'button')}
          />
        </View>
      </View>
    </GestureDetector>
  );
}

const fades = { fadeIn: entrance({ duration: FADING_TIME }), fadeOut: exit({ duration: FADING_TIME }) };
// One text after the other: through each other neither could be read.
const half = FADING_TIME / 2;
/**
 * The old text is gone after 125 and the new one takes the next 125, so both together last as long
 * as the picture's fade of 250.
 */
const textFades = { fadeIn: entrance({ duration: half, delay: half }), fadeOut: exit({ duration: half }) };

/**
 * Cross-faded parts are positioned absolutely and give their container no size, so `picture` and
 * `texts` must get theirs here. Shrinking is weighted by size: if rem(46) is missing, the
 * headroom's 72 × 1 against the lower part's 400 × 0.05 makes them give up rem(36) and rem(10).
 */
const styles = StyleSheet.create({
  layout: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // A short screen gives this up first.
  headroom: { height: rem(72), flexShrink: 1 },
  picture: { width: '100%', aspectRatio: 1 / 0.7, pointerEvents: 'none' },
  lower: {
    flexGrow: 1,
    flexBasis: rem(400),
    flexShrink: 0.05,
    minHeight: 0,
    paddingHorizontal: rem(16),
    paddingTop: rem(8),
  },
  texts: { flex: 1, marginVertical: rem(24) },
});
