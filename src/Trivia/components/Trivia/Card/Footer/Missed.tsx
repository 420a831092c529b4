/*
 * Tells the user that this pool can't be entered any more, in one of two wordings.
 */
import { FormattedMessage } from 'react-intl';
import { TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { useTrivia } from '../../../../hooks/useTrivia';
import { CyanPanel } from './panels';

const messages = {
  triviaHasStarted: {
    id: 'Trivia.components.Trivia.Card.Footer.Missed.messages.triviaHasStarted',
    defaultMessage: '<Bold>You missed it!</Bold> No problem though, we’ll have a new one in a few days',
  },
  roundIsFull: {
    id: 'Trivia.components.Trivia.Card.Footer.Missed.messages.roundIsFull',
    defaultMessage: '<Bold>Round is full!</Bold> No problem though, we’ll have a new one in a few days.',
  },
};

/**
 * Footer shows this for a missed chance or a full round. If both hold, the missed chance wins. The
 * full round is simply the other case and isn't checked, so in any further state the text would be
 * wrong.
 */
export const Missed = () => (
  <CyanPanel>
    <TextStyles.Footnote style={{ textAlign: 'center' }}>
      <FormattedMessage
        {...(useTrivia().isChanceMissed ? messages.triviaHasStarted : messages.roundIsFull)}
        values={{ Bold: chunk(TextStyles.CalloutM) }}
      />
    </TextStyles.Footnote>
  </CyanPanel>
);
