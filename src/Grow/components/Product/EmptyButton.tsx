import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonSize,
  Colors,
} from 'src/shared/design';
import { GrowOutIcon } from '../shared/growIcons';

export const EmptyButton = ({
  label,
  onPress = () => undefined,
}: {
  label: MessageDescriptor;
  onPress?: () => void;
}) => (
  <Button
    size={ButtonSize.SMALL}
    color={ButtonColor.SEMIWHITE}
    borderRadius={ButtonBorderRadius.ROUNDED_12}
    hPaddingSize={ButtonHPaddingSize.MEDIUM}
    icon={<GrowOutIcon color={Colors.white} />}
    onPress={onPress}
  >
    <FormattedMessage {...label} />
  </Button>
);
