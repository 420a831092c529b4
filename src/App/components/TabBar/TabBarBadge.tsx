import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** Says that something new waits in a tab. */
export const TabBarBadge = () => <View style={styles.dot} testID="tabBarBadge" />;

const styles = StyleSheet.create({
  dot: { width: rem(8), height: rem(8), borderRadius: rem(4), backgroundColor: Colors.pink },
});
