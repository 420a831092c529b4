import {
  CommonActions,
  NavigationContext,
  NavigationRouteContext,
  StackActions,
  createNavigationContainerRef,
  type NavigationContainerRef,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { use, useMemo } from 'react';
import type { AppParams, RouteName } from './types';

type Screen = NavigationProp<ParamListBase>;
type Locate = (name: string, place: string[]) => string[] | undefined;

/** A route's name and, where it takes some, its parameters. */
export type Destination = {
  [Name in RouteName]: undefined extends AppParams[Name]
    ? [name: Name, params?: AppParams[Name]]
    : [name: Name, params: AppParams[Name]];
}[RouteName];

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Has the reference follow the container to whose `ref` it is given. Android may open a new window of the app before the
 * old one has gone, and the old container must not take the reference along.
 */
export function followContainer(container: NavigationContainerRef<ParamListBase> | null) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

let locate: Locate = () => undefined;

/** The root of the app knows all routes, and tells here how to find one. */
export function setRouteLocator(locator: Locate): void {
  locate = locator;
}

/** Opens a route from outside any screen. Before the container is ready, nothing happens. */
export const navigate = (...[name, params]: Destination): boolean => openRoute(undefined, name, params);

/** How screens, sheets and their parts move through the app. The functions keep their identity. */
export function useAppNavigation() {
  const screen = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  return useMemo(() => {
    const isOpen = () => screen?.getState().routes.some((route) => route.key === key);
    return {
      /**
       * Opens a route by its own name, wherever it is: in this stack, in a flow, in a tab that was never shown.
       * Returns to it if it is open already. A route that doesn't exist at the moment is ignored, and gives false.
       */
      navigate: (...[name, params]: Destination) => openRoute(screen, name, params),
      /** Puts another route of this stack in this screen's place, if the screen is still open. */
      replace(...[name, params]: Destination) {
        if (!isOpen()) return;
        screen?.dispatch({
          ...StackActions.replace(name, params),
          source: key,
          target: screen.getState().key,
        });
      },
      /** Closes this screen or sheet and no other, however often and however late it is called. */
      goBack: () => (isOpen() ? close(screen) : undefined),
      /** Closes the whole stack that this screen is part of. */
      closeFlow: () => (isOpen() ? close(screen?.getParent()) : undefined),
    };
  }, [screen, key]);
}

export function openRoute(from: Screen | undefined, name: string, params?: object): boolean {
  for (let screen = from; screen; screen = screen.getParent()) {
    if (!screen.getState().routeNames.includes(name)) continue;
    screen.dispatch(getAction([name], params));
    return true;
  }
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return false;
  // Sheets lie over the first route, where the user's place in the app is.
  const chain = locate(name, getFocusedChain({ ...root, index: 0 }));
  if (chain) navigationRef.dispatch({ ...getAction(chain, params), target: root.key });
  return chain !== undefined;
}

function getAction([name = '', ...inner]: string[], params: object | undefined) {
  const nested = inner.reduceRight((within, screen) => ({ screen, params: within }), params);
  return CommonActions.navigate(name, returning(nested), { pop: true });
}

/** Makes nested navigators return to a screen that is open, too. */
function returning(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  return { pop: true, ...params, params: returning((params as { params?: object }).params) };
}

/** The only screen of a stack, or a page among top tabs, goes together with what holds it. */
function close(screen: Screen | undefined): void {
  if (!screen) return;
  const { type, key, routes } = screen.getState();
  if (type === 'stack' && routes.length > 1) screen.dispatch({ ...StackActions.pop(), target: key });
  else close(screen.getParent());
}

/** The names of the routes in front, from the outermost navigator to the innermost. */
export function getFocusedChain(
  state: NavigationState | PartialState<NavigationState> | undefined,
): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...getFocusedChain(route.state)] : [];
}
