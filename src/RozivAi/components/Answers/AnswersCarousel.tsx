/*
 * Lays the answers out as pages in one row, of which a window shows one at a time, with tabs above
 * if there are several. The paging position is the one source of truth: it moves the row, and its
 * rounded value is copied into React state for the tabs and for hiding the other pages from screen
 * readers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clipped } from 'platform/clipping';
import { useFrameSize } from 'platform/frame';
import { usePagedRow, usePaging } from 'platform/paging/usePaging';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { Pagination } from 'src/shared/ui/Pagination';
import type { Id } from 'src/utils/ids';
import { getEngineName } from '../../engines';
import { RozivAiEvent } from '../../events';
import type { AiAnswer } from '../../store/rozivAiApi';
import { AnswerPreviewCard } from './AnswerPreviewCard';

const SIDE = rem(16);
const GAP = rem(12);

interface Props {
  answers: readonly AiAnswer[];
  onAnswerPress: (answerId: Id) => void;
}

/** An answer of each engine, side by side. */
export function AnswersCarousel({ answers, onAnswerPress }: Props) {
  // The frame less a margin on both sides. If `rem` left numbers as they are, a frame of 390 would
  // give pages 358 wide that start 370 apart.
  const width = useFrameSize().width - 2 * SIDE;
  const count = answers.length;
  // The interval has to count the gap as well as the page, here and in the row's style; otherwise
  // each further page would stand off by one more gap.
  const { position, gesture, showPage } = usePaging({ count, interval: width + GAP });
  const moved = usePagedRow(position, width + GAP);
  // Follows the position and is not set by a tab press, so swipes and presses update it by the
  // same path.
  const [page, setPage] = useState(0);
  useAnimatedReaction(
    () => Math.round(position.get()),
    (now, before) => {
      // Rounding turns the page at the halfway point: 0.4 is still page 0, 0.6 is page 1. The
      // comparison keeps each frame of a swipe from crossing to the React thread.
      if (now !== before) scheduleOnRN(setPage, now);
    },
  );

  // Runs for tab presses only, so a swipe sends no event from here.
  const choose = (index: number) => {
    analytics.trackEvent(RozivAiEvent.ANSWERS_TAB_CLICKED, { engine: answers[index]?.engine.name ?? '' });
    showPage(index);
  };

  return (
    <View style={styles.column}>
      {count > 1 && (
        <Pagination
          data={answers}
          currentIndex={page}
          titles={answers.map(({ engine }) => getEngineName(engine.name))}
          onPress={choose}
        />
      )}
      <GestureDetector gesture={gesture.enabled(count > 1)} touchAction="pan-y">
        <View style={styles.window}>
          <Animated.View style={[styles.row, moved]}>
            {answers.map(({ id, response }, index) => (
              <View key={id} aria-hidden={index !== page} style={{ width }}>
                <AnswerPreviewCard answer={response.trim()} onAnswerPress={() => onAnswerPress(id)} />
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(4) },
  window: { flex: 1, userSelect: 'none', ...clipped },
  row: { flex: 1, flexDirection: 'row', gap: GAP, marginHorizontal: SIDE },
});
