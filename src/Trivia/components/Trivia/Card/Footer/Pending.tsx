/*
 * Tells the user how far the confirmation of the place has come, and asks for news of it. Two ways
 * lead to the same `refresh`: the button, and a repeated request once the game has started. The
 * text depends on the state in the trivia hook, which a refresh may change.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, ButtonSize } from 'src/shared/design';
import { useAskAgain } from 'src/shared/hooks/useAskAgain';
import { useTrivia } from '../../../../hooks/useTrivia';
import { StatusPanel } from './panels';

const messages = {
  title: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.title',
    defaultMessage: 'You’re in the queue!',
  },
  body: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.body',
    defaultMessage:
      'It may take a few minutes to confirm your participation. Please come back to check on your status.',
  },
  confirmingTitle: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.confirmingTitle',
    defaultMessage: 'Your place is being confirmed',
  },
  confirmingBody: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.confirmingBody',
    defaultMessage: 'You can start your round as soon as it is.',
  },
  unknownTitle: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.unknownTitle',
    defaultMessage: 'Your fee isn’t confirmed yet',
  },
  unknownBody: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.unknownBody',
    defaultMessage: 'We can’t tell yet whether it went through. Refresh to ask again.',
  },
  refresh: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.refresh',
    defaultMessage: 'Refresh',
  },
};

/** How often the place is asked about once the pool is open: each second of the round counts. */
const PAUSE = 3000;

/** The user's place is not confirmed yet. */
export function Pending() {
  const { refresh, isFeeUnknown, isGameStarted } = useTrivia();
  useAskAgain(isGameStarted, refresh, PAUSE);
  // Covers tapped refreshes alone; the repeated ones don't make the button look busy.
  const [isLoading, setLoading] = useState(false);
  const ask = async () => {
    // Drops a tap that comes while an earlier one is still being answered.
    if (isLoading) return;
    setLoading(true);
    // The failure is swallowed so that the next line still runs. Otherwise a rejected refresh
    // would leave the button loading for good.
    await refresh({ isTapped: true }).catch(() => undefined);
    setLoading(false);
  };
  // The order matters. With an unknown fee in a started game the user reads that the fee isn't
  // confirmed, since a promise to start soon might not hold.
  const [title, body] = isFeeUnknown
    ? [messages.unknownTitle, messages.unknownBody]
    : isGameStarted
      ? [messages.confirmingTitle, messages.confirmingBody]
      : [messages.title, messages.body];
  return (
    <StatusPanel
      title={<FormattedMessage {...title} />}
      body={<FormattedMessage {...body} />}
      button={
        <Button size={ButtonSize.SMALL} color={ButtonColor.SEMIWHITE} loading={isLoading} onPress={ask}>
          <FormattedMessage {...messages.refresh} />
        </Button>
      }
    />
  );
}
