import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { transferScreen } from 'src/shared/testIds';
import type { ProviderLink } from '../../store/topUpApi';
import { TopUpButton } from './TopUpButton';

const messages = {
  title: { id: 'TopUp.components.MultipleOnRamp.OtherProviderList.title', defaultMessage: 'Other options' },
  providerDescription: {
    id: 'TopUp.components.MultipleOnRamp.OtherProviderList.providerDescription',
    defaultMessage: 'Provider will open securely in your browser',
  },
};

interface Props {
  providers: ProviderLink[];
  onPress: (provider: ProviderLink) => void;
}

export function OtherProviderList({ providers, onPress }: Props) {
  if (providers.length === 0) return null;
  return (
    <View style={styles.list}>
      <TextStyles.CalloutL role="heading" style={styles.title} testID={transferScreen.otherOptionsTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      {providers.map((provider) => (
        <TopUpButton
          key={provider.provider}
          provider={provider}
          onPress={onPress}
          secondary
          testID={transferScreen.otherProvider}
        />
      ))}
      <TextStyles.Footnote style={styles.description} testID={transferScreen.otherOptionsDecsription}>
        <FormattedMessage {...messages.providerDescription} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    gap: rem(8),
    paddingBottom: rem(24),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.white10,
  },
  title: { marginTop: rem(16), marginBottom: rem(6), textAlign: 'center', color: Colors.white80 },
  description: { marginTop: rem(4), textAlign: 'center', color: Colors.white60 },
});
