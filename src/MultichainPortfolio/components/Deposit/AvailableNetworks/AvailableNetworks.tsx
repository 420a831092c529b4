/*
 * Puts a heading, the networks and the button to activate them into one card. It keeps no state:
 * the list reads the store itself, and a press goes up through `onActivate`.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ActivateNetworks } from './ActivateNetworks';
import { AvailableNetworkList } from './AvailableNetworkList';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.Deposit.AvailableNetworks.AvailableNetworks.title',
    defaultMessage: 'Available networks',
  },
};

/** Offers the user an address on the networks beside NEAR. */
export const AvailableNetworks = ({ onActivate }: { onActivate: () => void }) => (
  <View style={styles.card}>
    <TextStyles.CalloutL role="heading">
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutL>
    <AvailableNetworkList />
    <ActivateNetworks onPress={onActivate} />
  </View>
);

/**
 * This `gap` also separates the single networks, the text and the button, since the components
 * between bring no view of their own.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
});
