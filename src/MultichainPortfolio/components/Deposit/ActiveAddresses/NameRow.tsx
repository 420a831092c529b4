/*
 * Shows a network's icon and name beside a button that copies the address. The address itself is
 * not displayed here, only handed on to that button.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { AddressProps } from './ActiveAddress';
import { CopyButton } from './CopyButton';

const messages = {
  mainAddress: {
    id: 'MultichainPortfolio.components.Deposit.ActiveAddresses.NameRow.mainAddress',
    defaultMessage: 'Main address',
  },
};

/**
 * `isMainAddress` is required here, while the card around it takes it as optional and fills in
 * false.
 */
export const NameRow = ({ network, address, isMainAddress }: AddressProps & { isMainAddress: boolean }) => (
  <View style={styles.panel}>
    <FastImage source={{ uri: network.icon_thumb_url }} style={styles.icon} />
    <View style={styles.texts}>
      <TextStyles.CalloutL numberOfLines={1}>{network.name}</TextStyles.CalloutL>
      {isMainAddress && (
        <TextStyles.Footnote numberOfLines={1} style={styles.dim}>
          <FormattedMessage {...messages.mainAddress} />
        </TextStyles.Footnote>
      )}
    </View>
    <CopyButton address={address} />
  </View>
);

/**
 * `texts` takes all the free width, which keeps the button at the end. With `minWidth: 0` it can
 * also shrink, so a long name is cut off instead of pushing the button out.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(56),
    padding: rem(10),
    borderRadius: rem(12),
    backgroundColor: Colors.darkPurple,
  },
  icon: { width: rem(32), height: rem(32), borderRadius: rem(16) },
  texts: { flex: 1, minWidth: 0 },
  dim: { color: Colors.white60 },
});
