/*
 * Keeps the number of the current step and shows the steps up to it as a growing list, with a
 * pager above and buttons below. Buttons and flings both go through `goOn` and `goBack`, which
 * call the step's own callback first and then move or leave. A step that was moved back from stays
 * in the list until its fade is over.
 */
import { useRef, useState } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import equal from 'assets/images/hero/equal.webp';
import plus from 'assets/images/hero/plus.webp';
import plusBw from 'assets/images/hero/plus_bw.webp';
import { ignoreClickAfterDrag } from 'platform/ignoreClickAfterDrag';
import { rem, TextStyles } from 'src/shared/design';
import { useLeaving } from 'src/shared/hooks/useLeaving';
import { chunk } from 'src/shared/ui/chunk';
import { Pager } from 'src/shared/ui/Pager';
import { gestureDirection } from 'src/shared/ui/StepByStepOnboarding/gestureDirection';
import { OnboardingButtons } from 'src/shared/ui/StepByStepOnboarding/OnboardingButtons';
import { LEAVING_TIME, Step } from './Step';

export interface OnboardingStep {
  heading: MessageDescriptor;
  /** May have parts in <bold>. */
  description: MessageDescriptor;
  /** What leads on from here. */
  button: MessageDescriptor;
  visualSource: ImageSourcePropType;
  /** Called before the user moves on, as `onPrev` is before the user moves back. */
  onNext?: () => void;
  onPrev?: () => void;
}

interface Props {
  heading: MessageDescriptor;
  /**
   * Needs at least one step, since the first is read at once.
   */
  steps: readonly OnboardingStep[];
  /** The user leaves from the first step. */
  onBack: () => void;
  /**
   * Called by the button on the last step, after that step's `onNext`.
   */
  onFinish: () => void;
}

const values = { bold: chunk(TextStyles.CalloutM) };

/** Explains something as a sum: one step plus the next equals the last. */
export function StepByStepOnboarding({ heading, steps, onBack, onFinish }: Props) {
  const insets = useSafeAreaInsets();
  const list = useRef<ScrollView>(null);
  // Counts from 0, while Step shows numbers from 1.
  const [current, setCurrent] = useState(0);
  // The step that is fading out. With none, 0 can't exceed `current` and adds nothing to the list.
  const leaving = useLeaving(current, LEAVING_TIME) ?? 0;
  const last = steps.length - 1;
  const active = steps[current]!;

  // `onNext` runs on the last step too, before `onFinish`. `current` isn't changed there, so the
  // last step stays on view until the parent takes the screen away.
  const goOn = () => {
    active.onNext?.();
    if (current === last) onFinish();
    else setCurrent(current + 1);
  };
  const goBack = () => {
    active.onPrev?.();
    if (current === 0) onBack();
    else setCurrent(current - 1);
  };

  /** A fling turns pages, but neither finishes nor leaves. */
  const fling = (direction: number, end: number, turn: () => void) =>
    Gesture.Fling()
      .direction(direction)
      .runOnJS(true)
      .onEnd((_, isRecognised) => {
        // `end` is the step at which this direction has nowhere to turn: the last for a fling to
        // the left, 0 for one to the right. Without the test, a fling would call `onFinish` or
        // `onBack`.
        if (!isRecognised || current === end) return;
        ignoreClickAfterDrag();
        turn();
      });
  // In a race the first gesture to be recognised cancels the other, so one movement can't turn
  // both ways.
  const flings = Gesture.Race(
    fling(gestureDirection.left, last, goOn),
    fling(gestureDirection.right, 0, goBack),
  );

  // `pan-y` leaves vertical scrolling to the browser and sideways movement to the flings. On a
  // move back from step 2 to 1, while `leaving` is 2, `slice(0, 3)` still holds step 2, and being
  // past `current` it is marked as leaving; then `slice(0, 2)` drops it. Of three steps the second
  // comes in with a plus and the third with an equal sign. Each change of the list's height
  // scrolls to its end, where the active step is.
  return (
    <GestureDetector gesture={flings} touchAction="pan-y">
      <View style={[styles.body, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.header}>
          <TextStyles.TitleM role="heading" style={styles.heading}>
            <FormattedMessage {...heading} />
          </TextStyles.TitleM>
          <Pager total={steps.length} current={current} />
        </View>
        <ScrollView
          ref={list}
          alwaysBounceVertical={false}
          showsVerticalScrollIndicator={false}
          onContentSizeChange={() => list.current?.scrollToEnd()}
          style={styles.list}
          contentContainerStyle={styles.steps}
        >
          {steps.slice(0, Math.max(current, leaving) + 1).map((step, index) => (
            <Step
              key={index}
              index={index + 1}
              isActive={index === current}
              isLeaving={index > current}
              signSource={index === 0 ? undefined : current === last ? equal : plus}
              bwSignSource={index === 0 ? undefined : plusBw}
              heading={<FormattedMessage {...step.heading} />}
              desc={<FormattedMessage {...step.description} values={values} />}
              visualSource={step.visualSource}
            />
          ))}
        </ScrollView>
        <OnboardingButtons
          actionButtonTitle={<FormattedMessage {...active.button} />}
          actionButtonExpanded={current === last}
          onActionPress={goOn}
          backButtonEnabled
          onBackPress={goBack}
        />
      </View>
    </GestureDetector>
  );
}

/**
 * The heading may shrink and wrap, so a long one doesn't push the pager out.
 */
const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: rem(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginVertical: rem(24),
  },
  heading: { flexShrink: 1 },
  list: { flex: 1 },
  steps: { gap: rem(10), paddingBottom: rem(16) },
});
