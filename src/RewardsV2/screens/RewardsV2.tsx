import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Rewards } from 'src/Rewards/screens/Rewards';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import type { ScreenProps } from 'src/shared/navigation/types';
import type { TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';
import { PromoAnimationProvider } from '../components/shared/PromoAnimationContext';
import { Header } from '../components/RewardsV2/Header';
import { Promo } from '../components/RewardsV2/Promo/Promo';
import { TabBar } from '../components/RewardsV2/TabBar';
import { useShowHistoryTab } from '../hooks/useShowHistoryTab';
import { useWinTabFirst } from '../flags';
import { RewardsV2Tab } from '../store/tabs';
import { History } from './History';
import { RedeemableRewards } from './RedeemableRewards';

const messages = {
  win: { id: 'RewardsV2.screens.RewardsV2.win', defaultMessage: 'Win' },
  buy: { id: 'RewardsV2.screens.RewardsV2.buy', defaultMessage: 'Buy' },
  history: { id: 'RewardsV2.screens.RewardsV2.history', defaultMessage: 'History' },
};

const win = { name: RewardsV2Tab.Rewards, title: messages.win, component: Rewards };
const buy = { name: RewardsV2Tab.RedeemableRewards, title: messages.buy, component: RedeemableRewards };
const history = { name: RewardsV2Tab.History, title: messages.history, component: History };

const screenOptions = { ...topTabOptions, swipeEnabled: false, lazy: true };
const renderTabBar = (props: TopTabsProps) => <TabBar {...props} />;

export function RewardsV2({ route }: ScreenProps<'RewardsV2'>) {
  const intl = useIntl();
  const { navigate } = useAppNavigation();
  const asksForHistory = route.params?.screen === RewardsV2Tab.History;
  const hasHistory = useShowHistoryTab(asksForHistory);
  const [first, second] = useWinTabFirst() ? [win, buy] : [buy, win];

  const asksForMissingTab = asksForHistory && !hasHistory;
  useEffect(() => {
    if (asksForMissingTab) navigate('RewardsV2', { screen: first.name });
  }, [asksForMissingTab, first, navigate]);

  return (
    <View style={[styles.screen, { marginTop: useSafeAreaInsets().top }]}>
      <PromoAnimationProvider>
        <Header />
        <Promo>
          <TopTabs.Navigator tabBar={renderTabBar} screenOptions={screenOptions}>
            {[first, second, ...(hasHistory ? [history] : [])].map(({ name, title, component }) => (
              <TopTabs.Screen
                key={name}
                name={name}
                component={component}
                options={{ title: intl.formatMessage(title) }}
              />
            ))}
          </TopTabs.Navigator>
        </Promo>
      </PromoAnimationProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
