/*
 * Shows the number of the coming round, then moves on by itself to the question with the same
 * index. Back navigation is off meanwhile, so the timer is the way on.
 */
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { Background } from '../components/Backdrop/Background';
import { StaticPattern } from '../components/Backdrop/StaticPattern';
import { Round } from '../components/Round';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import type { TriviaParams } from '../Navigator';

const SHOWN_FOR = 2000;

/** Stands for a moment before each question. */
export function Loading({ route }: { route: { params: TriviaParams['Loading'] } }) {
  // Without params the round starts at the first question.
  const index = route.params?.index ?? 0;
  const { replace } = useTriviaNavigation();
  useTriviaOpen();
  useDisableBackNavigation();
  // Replaces this screen rather than adding one, so leaving the question doesn't lead back here.
  useTimeout(() => replace('Quiz', { index }), SHOWN_FOR);
  return (
    <>
      <Background />
      <StaticPattern />
      <Round index={index} />
    </>
  );
}
