/*
 * Runs the navigation helpers against real containers and routers, with a bare navigator that
 * draws nothing of its own. One part closes a route lying under another and compares the root's
 * route names before and after. The other gives two containers to the same reference and takes
 * them away in the order they came.
 */
import {
  NavigationContainer,
  StackActions,
  StackRouter,
  createNavigatorFactory,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { followContainer, navigationRef, useAppNavigation } from './appNavigation';

type Options = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  NavigationState,
  object,
  Record<string, never>,
  unknown
>;

/** A stack without looks. Screens stay alive under others, as in the app. */
function BareStack(options: Options) {
  // Draws every route of the stack, not just the front one. Otherwise Asking would not stay
  // mounted beneath Linked.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, options);
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
}
const createStack = createNavigatorFactory(BareStack);
const [Outer, Inner] = [createStack(), createStack()];

/**
 * Holds the functions from the latest drawing of Asking, so that a test can call them from
 * outside, after another route has covered it.
 */
let asking: ReturnType<typeof useAppNavigation>;
function Asking() {
  asking = useAppNavigation();
  return null;
}
const Plain = () => null;
/**
 * Step is the only route of the inner stack, so goBack finds nothing to pop there and closes Flow
 * in the outer one.
 */
const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen name="Step" component={Asking} />
  </Inner.Navigator>
);

it.each([
  ['Asking', 'goBack'],
  ['Flow', 'goBack'],
  ['Flow', 'closeFlow'],
] as const)('%s closes by a late %s, and not what a link has opened above it', (name, close) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Outer.Navigator>
        <Outer.Screen name="Home" component={Plain} />
        <Outer.Screen name="Asking" component={Asking} />
        <Outer.Screen name="Flow" component={Flow} />
        <Outer.Screen name="Linked" component={Plain} />
      </Outer.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.dispatch(StackActions.push(name)));
  // With Flow in front, the inner stack doesn't know Linked, and the push passes up to the outer
  // stack.
  act(() => navigationRef.dispatch(StackActions.push('Linked')));
  const getNames = () => navigationRef.getRootState()?.routes.map((route) => route.name);
  expect(getNames()).toEqual(['Home', name, 'Linked']);
  act(() => asking[close]());
  expect(getNames()).toEqual(['Home', 'Linked']);
});

it('stays with the container of a new window when the old one goes after it', () => {
  const open = () =>
    render(
      <NavigationContainer ref={followContainer}>
        <Outer.Navigator>
          <Outer.Screen name="Home" component={Plain} />
        </Outer.Navigator>
      </NavigationContainer>,
    );
  const former = open();
  const latest = open();
  // The former container's cleanup finds the latest one in the reference and leaves it there. If
  // it cleared the reference regardless, the app would have no navigation in its new window.
  former.unmount();
  expect(navigationRef.isReady()).toBe(true);
  latest.unmount();
  expect(navigationRef.isReady()).toBe(false);
});
