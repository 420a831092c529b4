/*
 * Lists the EVM networks from the store by icon and name, as plain rows that can't be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getEvmNetworks } from '../../../store/multichainSelectors';

export function AvailableNetworkList() {
  const networks = useAppSelector(getEvmNetworks);
  // Returns the bare array without a view around it. The rows thus become direct children of the
  // parent's card, whose gap spaces them; an empty list adds nothing.
  return networks.map(({ id, name, icon_thumb_url }) => (
    <View key={id} style={styles.row}>
      <FastImage source={{ uri: icon_thumb_url }} style={styles.icon} />
      <TextStyles.CalloutL numberOfLines={1} style={styles.name}>
        {name}
      </TextStyles.CalloutL>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(10) },
  icon: { width: rem(32), height: rem(32), borderRadius: rem(16) },
  name: { flexShrink: 1 },
});
