/*
 * Checks on both platforms that a busy screen holds back navigation and lets go at each way out.
 * `openFlow` builds real nested stacks around a small payment screen and returns handles to make
 * it busy, move about and unmount it. The Android test asks the collected back handlers, the iOS
 * test reads the gesture option with which each screen was last drawn.
 */
import { createNavigationContainerRef, createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useState, type ReactElement } from 'react';
import { useDisableBackNavigation } from './useDisableBackNavigation';

let mockOS = 'android';
const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/os', () => ({
  // A getter, so that the platform is looked up at each access; a plain property would keep the
  // value from when the factory ran.
  get OS() {
    return mockOS;
  },
}));
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    // Removes just this handler, so the list holds those that are active at the moment.
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));

interface Layout {
  route: { name: string };
  options: StackNavigationOptions;
  children: ReactElement;
}

/** A payment flow whose screen "Pay" is busy at first, inside the screen "Flow" of the app's screen "Tab". */
function openFlow(os: string) {
  mockOS = os;
  const gestures: Record<string, boolean | undefined> = {};
  const screenLayout = ({ route, options, children }: Layout) => {
    // The layout runs again when a screen's options change, so this holds the latest value by
    // screen name.
    gestures[route.name] = options.gestureEnabled;
    return children;
  };

  let setBusy: (isBusy: boolean) => void = () => undefined;
  const Widget = () => {
    useDisableBackNavigation(false);
    return null;
  };
  const Pay = () => {
    const [isBusy, set] = useState(true);
    // Hands the setter of the mounted screen to the test, which has no other way to its state.
    setBusy = set;
    useDisableBackNavigation(isBusy);
    return <Widget />;
  };
  const Done = () => null;
  const Flow = createStackNavigator({ screenLayout, screens: { Pay, Done } });
  const Tab = createStackNavigator({ screenLayout, screens: { Flow } });
  // `Other` lies beside `Tab` at the root, so opening it leaves the whole nest, whereas `Done`
  // only covers `Pay` within `Flow`.
  const App = createStaticNavigation(createStackNavigator({ screenLayout, screens: { Tab, Other: Done } }));
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const { unmount } = render(<App ref={navigation} />);
  return {
    gestures,
    unmount,
    setBusy: (isBusy: boolean) => act(() => setBusy(isBusy)),
    open: (name: string) => act(() => navigation.navigate(name)),
    goBack: () => act(() => navigation.goBack()),
  };
}

it('deadens the back button of Android until any way out of the busy screen', () => {
  // One handler that returns true is enough to take the press; with an empty list the answer is
  // false.
  const isBlocked = () => mockHandlers.some((handler) => handler());
  const flow = openFlow('android');
  expect(isBlocked()).toBe(true);
  flow.setBusy(false);
  expect(isBlocked()).toBe(false);
  flow.setBusy(true);
  // The screen is still busy here, so it is being covered that lifts the block. `Pay` stays
  // mounted underneath, and going back to it brings the block back.
  flow.open('Done');
  expect(isBlocked()).toBe(false);
  flow.goBack();
  expect(isBlocked()).toBe(true);
  flow.unmount();
  expect(isBlocked()).toBe(false);
});

it('switches off the back gestures of iOS for the screen and all around it, and on again at any way out', () => {
  const { gestures, ...flow } = openFlow('ios');
  // The widget in the screen, which is not busy, must not free what the screen holds.
  expect(gestures).toEqual({ Pay: false, Flow: false, Tab: false });
  flow.setBusy(false);
  expect(gestures).toEqual({ Pay: true, Flow: true, Tab: true });
  flow.setBusy(true);
  expect(gestures).toEqual({ Pay: false, Flow: false, Tab: false });
  // Leaves from the innermost stack while busy: the three screens stay mounted under `Other` and
  // must get their gestures back all the same.
  flow.open('Other');
  expect(gestures).toMatchObject({ Pay: true, Flow: true, Tab: true });
});
