import { FormattedMessage } from 'react-intl';
import { Icon, IconType } from 'src/shared/design';
import { PillButton } from './PillButton';

const messages = {
  buttonTitle: {
    id: 'Dashboard.components.Topic.RecentEstimatesButton.buttonTitle',
    defaultMessage: 'Recent estimates',
  },
};

export const RecentEstimatesButton = ({ onPress }: { onPress: () => void }) => (
  <PillButton icon={<Icon type={IconType.STATS_UP} />} onPress={onPress}>
    <FormattedMessage {...messages.buttonTitle} />
  </PillButton>
);
