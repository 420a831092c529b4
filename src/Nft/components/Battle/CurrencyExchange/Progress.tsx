import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { TextStyles } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { body } from './body';

const messages = {
  label: {
    id: 'Nft.components.Battle.CurrencyExchange.Progress.label',
    defaultMessage: 'Transaction in progress...',
  },
};

export const Progress = () => (
  <View aria-live="polite" style={body.block}>
    <Loading size={203} />
    <TextStyles.TitleS style={body.text}>
      <FormattedMessage {...messages.label} />
    </TextStyles.TitleS>
  </View>
);
