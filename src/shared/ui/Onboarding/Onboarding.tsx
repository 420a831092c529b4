import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState, type ReactNode, type RefObject } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { isEqual } from 'src/utils/isEqual';
import { getOnboardingFrameWith, Highlighter, useHighlighter, type Highlight } from '../Highlighter';
import { measureInPage } from '../measure';
import { OnboardingCard } from './OnboardingCard';

export interface OnboardingStep {
  /** The name by which the highlighter knows its view. */
  key: string;
  title: ReactNode;
  heading: string;
  body: string;
}

interface Props {
  /** The page that is toured, which begins at the top of the screen. */
  scrollRef: RefObject<ScrollView | null>;
  steps: readonly OnboardingStep[];
  /** The button of the last step. */
  cta: string;
  onSkip: () => void;
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
}

const CLOSED = -1;
/** Nothing tells that a view was moved by what has appeared above it, so it is looked for again and again. */
const LOOKING_PERIOD = 500;

/** Leads through a page: a spotlight on one view after the other, and a card that explains each. */
export function Onboarding({ scrollRef, steps, cta, onSkip, onEnd, style }: Props) {
  const [reached, setReached] = useState(0);
  // What fades out stays for a moment, and would take a touch that is meant for the page. So it lets touches through
  // first, and leaves then.
  const [leaving, setLeaving] = useState<{ tell: () => void }>();
  const index = Math.min(reached, steps.length - 1);
  const step = steps[index];
  const highlight = useSpotlight(scrollRef, step?.key);
  const bottom = useTabBarInset() + rem(24);

  useEffect(() => {
    if (!leaving) return;
    leaving.tell();
    setReached(CLOSED);
  }, [leaving]);
  if (!step) return null;

  const next = () => {
    if (index < steps.length - 1) return setReached(index + 1);
    scrollRef.current?.scrollTo({ y: 0 });
    setLeaving({ tell: onEnd });
  };

  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      role="dialog"
      style={[styles.overlay, { paddingBottom: bottom }, style, leaving && styles.leaving]}
    >
      <Highlighter highlight={highlight} style={StyleSheet.absoluteFill} />
      <OnboardingCard
        index={index}
        total={steps.length}
        title={step.title}
        heading={step.heading}
        body={step.body}
        cta={cta}
        onSkip={() => setLeaving({ tell: onSkip })}
        onNext={next}
      />
    </Animated.View>
  );
}

/** Scrolls the view into reach and tells where it will stand. For a view that isn't drawn, all stays as it is. */
function useSpotlight(scrollRef: Props['scrollRef'], key: string | undefined): Highlight {
  const { width } = useFrameSize();
  const [highlight, setHighlight] = useState({ x: width / 2, y: 0, width: 0, height: 0 });
  const frame = useHighlighter().frames.get(key ?? '');

  useFocusEffect(
    useCallback(() => {
      if (!frame) return;
      let isWanted = true;
      let scrolledTo: number | undefined;
      const place = () =>
        measureInPage(scrollRef.current, frame.ref, (measurement) => {
          if (!isWanted) return;
          const { offset, rect } = getOnboardingFrameWith(measurement, frame.vMargin, frame.hMargin);
          setHighlight((before) => (isEqual(before, rect) ? before : rect));
          if (offset !== scrolledTo) scrollRef.current?.scrollTo({ y: (scrolledTo = offset) });
        });
      place();
      const timer = setInterval(place, LOOKING_PERIOD);
      return () => {
        isWanted = false;
        clearInterval(timer);
      };
    }, [frame, scrollRef]),
  );
  return highlight;
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end', paddingHorizontal: rem(16) },
  leaving: { pointerEvents: 'none' },
});
