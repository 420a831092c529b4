import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { transferScreen } from 'src/shared/testIds';
import { Recommended } from 'src/shared/ui/Recommended/Recommended';
import type { ProviderLink } from '../../store/topUpApi';
import { TopUpButton } from './TopUpButton';

const messages = {
  actionDescription: {
    id: 'TopUp.components.MultipleOnRamp.RecommendedProvider.actionDescription',
    defaultMessage: '{ provider } will open securely in your browser',
  },
};

interface Props {
  provider: ProviderLink;
  onPress: (provider: ProviderLink) => void;
}

export const RecommendedProvider = ({ provider, onPress }: Props) => (
  <View style={styles.block}>
    <Recommended />
    <TopUpButton provider={provider} onPress={onPress} testID={transferScreen.recommendedTopUpButton} />
    <TextStyles.Footnote style={styles.description} testID={transferScreen.recomendedProviderDescription}>
      <FormattedMessage {...messages.actionDescription} values={{ provider: provider.provider }} />
    </TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: rem(12), marginBottom: rem(40) },
  description: { marginTop: rem(12), textAlign: 'center', color: Colors.white60 },
});
