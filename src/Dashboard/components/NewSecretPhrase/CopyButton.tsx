/*
 * Draws a faint button with a copy icon and a label; it touches no clipboard itself and leaves the
 * copying to the caller's `onPress`.
 */
import { FormattedMessage } from 'react-intl';
import { Icon, IconSize, IconType } from 'src/shared/design';
import { FaintButton } from '../Security/FaintButton';

const messages = {
  copyAction: {
    id: 'Dashboard.components.NewSecretPhrase.CopyButton.copyAction',
    defaultMessage: 'Copy secret phrase',
  },
};

export const CopyButton = ({ onPress }: { onPress: () => void }) => (
  <FaintButton icon={<Icon type={IconType.COPY} size={IconSize.BIG} />} onPress={onPress}>
    <FormattedMessage {...messages.copyAction} />
  </FaintButton>
);
