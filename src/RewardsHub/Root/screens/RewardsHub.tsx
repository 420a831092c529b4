/*
 * Shows the hub screen: a heading, and below it two top tabs, Grow and Rewards, drawn by the app's
 * own tab bar. Both tabs sit inside one PromoAnimationProvider with its promo switched off. The
 * tab names are also the keys of the nested route's params, so a caller can open the hub directly
 * on Rewards.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Rewards } from 'src/Rewards/screens/Rewards';
import { Grow } from '../../Grow/screens/Grow';
import { PromoAnimationProvider } from 'src/RewardsV2/components/shared/PromoAnimationContext';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import { Heading } from 'src/shared/ui/Heading';
import { TopBar } from 'src/shared/ui/TopBar/TopBar';
import type { TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';

const messages = {
  title: { id: 'RewardsHub.Root.screens.RewardsHub.title', defaultMessage: 'Rewards Hub' },
  grow: { id: 'RewardsHub.Root.screens.RewardsHub.grow', defaultMessage: 'Grow' },
  rewards: { id: 'RewardsHub.Root.screens.RewardsHub.rewards', defaultMessage: 'Rewards' },
};

/**
 * Kept outside the component so that the navigator gets the same function on each render.
 */
const renderTabBar = (props: TopTabsProps) => <TopBar {...props} />;

/** Grow and the prize draws side by side, in place of a tab for each. */
export function RewardsHub() {
  // Tab titles are passed as plain strings, hence formatMessage here and FormattedMessage in the
  // heading.
  const { formatMessage } = useIntl();
  // The margin keeps the heading below the status bar or notch.
  return (
    <View style={[styles.screen, { marginTop: useSafeAreaInsets().top }]}>
      <Heading.Layout>
        <Heading.Tab>
          <FormattedMessage {...messages.title} />
        </Heading.Tab>
      </Heading.Layout>
      <PromoAnimationProvider hasPromo={false}>
        <TopTabs.Navigator tabBar={renderTabBar} screenOptions={topTabOptions}>
          <TopTabs.Screen name="Grow" component={Grow} options={{ title: formatMessage(messages.grow) }} />
          <TopTabs.Screen
            name="Rewards"
            component={Rewards}
            options={{ title: formatMessage(messages.rewards) }}
          />
        </TopTabs.Navigator>
      </PromoAnimationProvider>
    </View>
  );
}

/**
 * Without flex the tabs would have no height to fill.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
});
