/*
 * Fills the shared result card for a player whose round ended early. The membership gives the
 * count of right answers and the pool the number of questions; either one falls back to 0 while it
 * is absent.
 */
import { useTrivia } from '../../../hooks/useTrivia';
import { Result } from '../Result';

/**
 * There is no heading among these, so Result leaves that line out.
 */
const messages = {
  title: {
    id: 'Trivia.components.Summary.Loser.index.title',
    defaultMessage: 'Thank you for{br}participating!',
  },
  questions: { id: 'Trivia.components.Summary.Loser.index.questions', defaultMessage: 'Correct questions' },
  statistics: {
    id: 'Trivia.components.Summary.Loser.index.statistics',
    defaultMessage: '<Bold>{correct}</Bold>/{total}',
  },
  footnote: {
    id: 'Trivia.components.Summary.Loser.index.footnote',
    defaultMessage: 'You can try again in the next trivia',
  },
};

export function Loser() {
  const { pool, membership } = useTrivia();
  return (
    <Result
      messages={messages}
      // The round ended at this question, counted from 0: so many before it were right.
      correct={membership?.quiz_progress?.question_index ?? 0}
      total={pool?.quiz.questions_size ?? 0}
    />
  );
}
