import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, ButtonType } from 'src/shared/design';
import { ExpirationBanner } from '../ExpirationBanner';
import { Interruption } from '../Interruption';

const messages = {
  paused: { id: 'Nft.components.Gameplay.Paused.Paused.paused', defaultMessage: 'PAUSED' },
  resume: { id: 'Nft.components.Gameplay.Paused.Paused.resume', defaultMessage: 'Resume' },
  cancel: { id: 'Nft.components.Gameplay.Paused.Paused.cancel', defaultMessage: 'Quit' },
};

interface Props {
  canQuit: boolean;
  /** The battle's deadline, in Unix seconds: it runs on. */
  expiresAt?: number;
  onResume: () => void;
  onCancel: () => void;
}

export const Paused = memo(function Paused({ canQuit, expiresAt, onResume, onCancel }: Props) {
  const buttons = (
    <>
      <Button color={ButtonColor.WHITE} onPress={onResume}>
        <FormattedMessage {...messages.resume} />
      </Button>
      {canQuit && (
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={onCancel}>
          <FormattedMessage {...messages.cancel} />
        </Button>
      )}
    </>
  );
  return (
    <Interruption title={<FormattedMessage {...messages.paused} />} buttons={buttons}>
      {!!expiresAt && <ExpirationBanner expiresAt={expiresAt} />}
    </Interruption>
  );
});
