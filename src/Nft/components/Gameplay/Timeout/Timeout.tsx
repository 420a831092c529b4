import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor } from 'src/shared/design';
import { ExpirationBanner } from '../ExpirationBanner';
import { Interruption } from '../Interruption';

const messages = {
  timeout: { id: 'Nft.components.Gameplay.Timeout.Timeout.timeout', defaultMessage: 'TIMEOUT' },
  continue: { id: 'Nft.components.Gameplay.Timeout.Timeout.continue', defaultMessage: 'See Results' },
};

/** The battle's deadline has ended the run. */
export const Timeout = memo(function Timeout({ onContinuePress }: { onContinuePress: () => void }) {
  const button = (
    <Button color={ButtonColor.COLOURED} onPress={onContinuePress}>
      <FormattedMessage {...messages.continue} />
    </Button>
  );
  return (
    <Interruption title={<FormattedMessage {...messages.timeout} />} buttons={button}>
      <ExpirationBanner expiresAt={0} />
    </Interruption>
  );
});
