/*
 * Draws the labelled button for copying a private key. The copying is left to onPress, so the key
 * itself never passes through this component.
 */
import { FormattedMessage } from 'react-intl';
import { Icon, IconSize, IconType } from 'src/shared/design';
import { FaintButton } from '../FaintButton';

const messages = {
  action: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.CopyPrivateKeyButton.action',
    defaultMessage: 'Copy private key',
  },
};

export const CopyPrivateKeyButton = ({ onPress }: { onPress: () => void }) => (
  <FaintButton activeOpacity={0.8} icon={<Icon type={IconType.COPY} size={IconSize.BIG} />} onPress={onPress}>
    <FormattedMessage {...messages.action} />
  </FaintButton>
);
