import {
  StackActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type Router,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { memo, useState } from 'react';
import { useStore } from 'react-redux';
import { clipped } from 'platform/clipping';
import { laidOutAlone } from 'platform/motion';
import type { RootState } from 'src/App/store/rootReducer';
import { defineRoutes, usePresentRoutes, useScreensAhead } from './routes';
import type { Condition, NavigatorComponent, Routes } from './types';
import { withProvider } from './withProvider';

const Stack = createStackNavigator();

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  // Otherwise a browser would let a long screen grow past the frame instead of scrolling it.
  cardStyle: { ...laidOutAlone, ...clipped },
};

/**
 * The library puts a screen back when it was closed just as it finished moving in, taking that for a cancelled
 * gesture. What the app has closed stays closed.
 */
function keepClosed<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const reset =
        action.type === 'RESET' ? (action.payload as Partial<NavigationState> | undefined) : undefined;
      const front = reset?.key === state.key ? reset.routes?.at(-1)?.key : undefined;
      const isRevival = front !== undefined && !state.routes.some(({ key }) => key === front);
      return isRevival ? state : router.getStateForAction(state, action, options);
    },
  };
}

interface Settings<Params> {
  /** Names the route that the stack starts with, if it isn't the first. */
  getStart?: (state: RootState) => keyof Params & string;
  /** While this doesn't hold, nothing opens over the first route. What is open already stays until something moves. */
  mayGoDeeper?: Condition;
  /** Once it is open, the rest of its screens is loaded in spare time: none of them then slides in empty. */
  loadsAhead?: boolean;
}

/** A stack of a feature's screens. */
export function createStack<Params>(
  feature: string,
  table: Routes<Params>,
  { getStart, mayGoDeeper, loadsAhead }: Settings<Params> = {},
): NavigatorComponent {
  const routes = defineRoutes(feature, table).map((route) => ({
    ...route,
    component: withProvider(route.component),
  }));
  const screensAhead = loadsAhead ? routes : [];

  function Navigator() {
    const present = usePresentRoutes(routes);
    const store = useStore<RootState>();
    const [start] = useState(() => getStart?.(store.getState()));
    const [listeners] = useState(
      () =>
        mayGoDeeper &&
        (({ navigation }: { navigation: NavigationProp<ParamListBase> }) => ({
          state({ data: { state } }: { data: { state: NavigationState } }) {
            if (state.routes.length <= 1 || mayGoDeeper(store.getState())) return;
            navigation.dispatch({ ...StackActions.popToTop(), target: state.key });
          },
        })),
    );
    useScreensAhead(screensAhead);
    return (
      <Stack.Navigator
        initialRouteName={start}
        screenOptions={screenOptions}
        screenListeners={listeners}
        UNSTABLE_router={keepClosed}
      >
        {present.map(({ name, component, options, initialParams, getId }) => (
          <Stack.Screen key={name} {...{ name, component, options, initialParams, getId }} />
        ))}
      </Stack.Navigator>
    );
  }

  // A navigator has no use for the route that holds it, and is not drawn again when that changes.
  return Object.assign(
    memo(Navigator, () => true),
    { routes },
  );
}
