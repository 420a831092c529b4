/*
 * Builds a tab navigator whose screens are created on first showing and then kept, with a
 * separately loaded bar beneath them. State comes from the library's tab router, wrapped so that
 * navigation into a tab's inner screen keeps the tab's first screen below it. A press on the bar
 * is tracked, offered to listeners as tabPress, and only then dispatched as a navigation. The
 * resulting state decides which screen is active and what depth the bar is told.
 */
import {
  CommonActions,
  TabRouter,
  createNavigatorFactory,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
  type TypedNavigator,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';

type State = TabNavigationState<ParamListBase>;
type Events = { tabPress: { data: { isAlreadyFocused: boolean }; canPreventDefault: true } };

interface TabOptions {
  tabBarLabel?: string;
  /** The route keeps its screen but gets no button. */
  hideFromBar?: boolean;
  /** While this tab is in front, the bar waits out of sight, as if a screen were pushed. */
  tabBarLowered?: boolean;
}

type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, TabOptions, Events, unknown> & {
  tabBarVisible?: boolean;
  tabBarAnimated?: boolean;
  hidesBottomBarWhenPushed?: boolean;
};

export const TabBar = lazyComponent('TabBar', () => import('../components/TabBar/TabBar'));

/** A tab that is first shown for one of its inner screens still gets its own first screen beneath that one. */
const Router: typeof TabRouter = (options) => {
  const router = TabRouter(options);
  return {
    ...router,
    getStateForAction(state, action, config) {
      // Plain switches between tabs pass through unchanged; only a navigation that names an inner
      // screen is adjusted.
      if (action.type !== 'NAVIGATE' || !action.payload.params || !('screen' in action.payload.params)) {
        return router.getStateForAction(state, action, config);
      }
      // The order matters: a caller may override pop, but not initial. So {screen: 'Product',
      // initial: true} becomes {pop: true, screen: 'Product', initial: false}.
      const params = { pop: true, ...action.payload.params, initial: false };
      return router.getStateForAction(state, { ...action, payload: { ...action.payload, params } }, config);
    },
  };
};

function TabNavigator({
  tabBarVisible = true,
  tabBarAnimated = false,
  hidesBottomBarWhenPushed = false,
  ...props
}: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    Events
  >(Router, props);
  const focused = state.routes[state.index]!;

  // A tab is built when it is first shown, and stays.
  const [shown, setShown] = useState([focused.key]);
  useEffect(() => {
    // The tab in front is drawn even before it is in this list; the list keeps it once another
    // takes over. The check stops the effect from answering its own change without end.
    if (!shown.includes(focused.key)) setShown([...shown, focused.key]);
  }, [focused.key, shown]);

  const press = (name: string) => {
    // Counted even if a listener then prevents the switch.
    analytics.trackEvent(event.TAB_CLICKED, { button: name, source_screen: focused.name });
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: state.routes.find((route) => route.name === name)?.key,
      data: { isAlreadyFocused: name === focused.name },
      canPreventDefault: true,
    });
    if (defaultPrevented) return;
    // With no params and merge set, the tab keeps those it has, and the target keeps a navigator
    // elsewhere from taking the action.
    navigation.dispatch({ ...CommonActions.navigate(name, undefined, { merge: true }), target: state.key });
  };

  // An inner state not yet completed may have no index, and then its last route counts as the one
  // in front: two routes give 1. A tab with no inner state gives 0.
  const nestedIndex = focused.state ? (focused.state.index ?? focused.state.routes.length - 1) : 0;
  // Hidden routes get no button here, while the check for more than one route below still counts
  // them.
  const tabs = state.routes.flatMap(({ key, name }) => {
    const { tabBarLabel = name, hideFromBar } = descriptors[key]?.options ?? {};
    return hideFromBar ? [] : [{ name, label: tabBarLabel }];
  });

  return render(
    <View style={styles.frame}>
      <ScreenContainer enabled hasTwoStates style={styles.frame}>
        {state.routes
          .filter(({ key }) => key === focused.key || shown.includes(key))
          .map(({ key }) => (
            <Screen
              key={key}
              enabled
              activityState={key === focused.key ? 2 : 0}
              style={StyleSheet.absoluteFill}
            >
              {descriptors[key]?.render()}
            </Screen>
          ))}
      </ScreenContainer>
      {tabBarVisible && state.routes.length > 1 && (
        <TabBar
          tabs={tabs}
          selected={focused.name}
          nestedIndex={descriptors[focused.key]?.options.tabBarLowered ? 1 : nestedIndex}
          isAnimated={tabBarAnimated}
          hidesWhenPushed={hidesBottomBarWhenPushed}
          onPress={press}
        />
      )}
    </View>,
  );
}

export const createTabNavigator = (): TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: State;
  ScreenOptions: TabOptions;
  EventMap: Events;
  NavigationList: Record<string, unknown>;
  Navigator: typeof TabNavigator;
}> => createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
