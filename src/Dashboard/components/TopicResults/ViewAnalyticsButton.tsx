import { FormattedMessage } from 'react-intl';
import { Path } from 'react-native-svg';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { PillButton } from '../Topic/PillButton';

const messages = {
  buttonTitle: {
    id: 'Dashboard.components.TopicResults.ViewAnalyticsButton.buttonTitle',
    defaultMessage: 'View graph',
  },
};

/** Three bars on one baseline. */
const bars =
  'M1.200 14.300V4.600H4.200V14.300ZM6.500 14.300V7.300H9.500V14.300ZM11.800 14.300V1.600H14.800V14.300Z';

const GraphIcon = () => (
  <ScalableSvg size={[16, 16]}>
    <Path d={bars} fill="white" stroke="white" strokeWidth={1.1527} strokeLinejoin="round" />
  </ScalableSvg>
);

export const ViewAnalyticsButton = ({ onPress }: { onPress: () => void }) => (
  <PillButton icon={<GraphIcon />} onPress={onPress}>
    <FormattedMessage {...messages.buttonTitle} />
  </PillButton>
);
