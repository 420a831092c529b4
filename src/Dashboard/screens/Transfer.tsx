/*
 * Puts sending and receiving into two top tabs under one navigation bar. The route's parameters
 * pick the tab twice: getChosenTab gives the navigator its first tab, and FollowingBar, drawn as
 * the tab bar, applies it again whenever new parameters reach the open screen. Between such
 * changes the user moves freely between the tabs.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useEffect, useEffectEvent } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { SendNavigator } from 'src/Portfolio/SendNavigator';
import { Icon, IconType, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import type { TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';
import { Bar } from '../components/Transfer/Bar';
import { Request } from './Request';

const messages = {
  title: { id: 'Dashboard.screens.Transfer.title', defaultMessage: 'Transfer' },
  tabSend: { id: 'Dashboard.screens.Transfer.tabSend', defaultMessage: 'Send' },
  tabReceive: { id: 'Dashboard.screens.Transfer.tabReceive', defaultMessage: 'Receive' },
};

const Tabs = { SEND: 'SendTab', RECEIVE: 'ReceiveTab' } as const;

type Params = ScreenProps<'Transfer'>['route']['params'];

/**
 * Only the exact value 'receive' picks the second tab. Missing parameters and any other value lead
 * to sending.
 */
const getChosenTab = (params: Params) => (params?.tab === 'receive' ? Tabs.RECEIVE : Tabs.SEND);

/** Sending and receiving, side by side. */
export function Transfer({ route }: ScreenProps<'Transfer'>) {
  const intl = useIntl();
  const { goBack } = useAppNavigation();

  // Built while rendering, because the labels need intl: a change of language then reaches the
  // tabs as well.
  const getOptions = (label: MessageDescriptor, icon: IconType): MaterialTopTabNavigationOptions => ({
    tabBarLabel: intl.formatMessage(label),
    tabBarIcon: ({ color }) => (
      <View style={mirrored}>
        <Icon type={icon} color={color} />
      </View>
    ),
  });

  // The navigator reads initialRouteName only when it mounts, which is why later parameters are
  // passed to FollowingBar. With backBehavior "none" the tabs don't handle going back, so it
  // leaves the screen instead of returning to the other tab.
  return (
    <>
      <NavigationBar
        title={intl.formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <TopTabs.Navigator
        initialRouteName={getChosenTab(route.params)}
        backBehavior="none"
        screenOptions={topTabOptions}
        tabBar={(props) => <FollowingBar {...props} params={route.params} />}
        style={styles.tabs}
      >
        <TopTabs.Screen
          name={Tabs.SEND}
          component={SendNavigator}
          options={getOptions(messages.tabSend, IconType.ARROW_RIGHT_UP)}
        />
        <TopTabs.Screen
          name={Tabs.RECEIVE}
          component={Request}
          options={getOptions(messages.tabReceive, IconType.ARROW_LEFT_DOWN)}
        />
      </TopTabs.Navigator>
    </>
  );
}

/** A link may name a tab while the screen is open, also the one that it named before: each brings parameters anew. */
function FollowingBar({ params, ...props }: TopTabsProps & { params: Params }) {
  const { state, navigation } = props;
  // An effect event reads the current tab state without making it a dependency of the effect
  // below. Were the state a dependency, a swipe to the other tab would run the effect and pull the
  // user back.
  const jumpTo = useEffectEvent((tab: string) => {
    // On the first run the navigator already stands on the chosen tab, so nothing happens.
    if (state.routes[state.index]?.name !== tab) navigation.navigate(tab);
  });
  // Parameters are compared by identity, not content. Opened with 'receive' and then swiped to
  // sending, the screen stays there; a second link with 'receive' brings a new object and jumps to
  // ReceiveTab again.
  useEffect(() => jumpTo(getChosenTab(params)), [params]);
  return <Bar {...props} />;
}

const styles = StyleSheet.create({
  tabs: { marginTop: rem(20) },
});
