import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, ButtonSize } from 'src/shared/design';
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
  refresh: {
    id: 'Trivia.components.Trivia.Card.Footer.Pending.messages.refresh',
    defaultMessage: 'Refresh',
  },
};

/** The user's place is not confirmed yet. */
export function Pending() {
  const { refresh } = useTrivia();
  const [isLoading, setLoading] = useState(false);
  const ask = async () => {
    if (isLoading) return;
    setLoading(true);
    await refresh().catch(() => undefined);
    setLoading(false);
  };
  return (
    <StatusPanel
      title={<FormattedMessage {...messages.title} />}
      body={<FormattedMessage {...messages.body} />}
      button={
        <Button size={ButtonSize.SMALL} color={ButtonColor.SEMIWHITE} loading={isLoading} onPress={ask}>
          <FormattedMessage {...messages.refresh} />
        </Button>
      }
    />
  );
}
