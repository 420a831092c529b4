/*
 * Draws a pink dot with a translated label, as a dot has no text that a screen reader could read;
 * it needs an IntlProvider above it.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';

const messages = {
  new: { id: 'App.components.TabBar.TabBarBadge.new', defaultMessage: 'New' },
};

/** Says that something new waits in a tab. */
export const TabBarBadge = () => (
  <View
    role="img"
    aria-label={useIntl().formatMessage(messages.new)}
    style={styles.dot}
    testID="tabBarBadge"
  />
);

const styles = StyleSheet.create({
  dot: { width: rem(8), height: rem(8), borderRadius: rem(4), backgroundColor: Colors.pink },
});
