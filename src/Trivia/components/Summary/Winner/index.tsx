/*
 * Fills the shared result card for a winner. The pool's number of questions serves as both the
 * score and the total, so the membership's progress isn't read.
 */
import { FormattedMessage } from 'react-intl';
import { useTrivia } from '../../../hooks/useTrivia';
import { Result } from '../Result';

/**
 * Result reads four of these keys; `heading` is rendered here and passed on its own.
 */
const messages = {
  title: { id: 'Trivia.components.Summary.Winner.index.title', defaultMessage: 'Congratulations!' },
  heading: {
    id: 'Trivia.components.Summary.Winner.index.heading',
    defaultMessage: 'You are one of the winners',
  },
  questions: { id: 'Trivia.components.Summary.Winner.index.questions', defaultMessage: 'Correct questions' },
  statistics: {
    id: 'Trivia.components.Summary.Winner.index.statistics',
    defaultMessage: '<Bold>{correct}</Bold>/{total}',
  },
  footnote: {
    id: 'Trivia.components.Summary.Winner.index.footnote',
    defaultMessage:
      'Your prize will be calculated shortly after the trivia game ends. Make sure to check the trivia card to collect it.',
  },
};

export function Winner() {
  // With 10 questions the card reads 10/10, and without a pool 0/0.
  const total = useTrivia().pool?.quiz.questions_size ?? 0;
  const heading = <FormattedMessage {...messages.heading} />;
  return <Result messages={messages} heading={heading} correct={total} total={total} />;
}
