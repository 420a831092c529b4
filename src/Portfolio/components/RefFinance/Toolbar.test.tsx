/*
 * Checks that the toolbar lets go of the phone's back button while another screen covers it. The
 * platform's back button is replaced by a plain list of handlers, and a real stack navigator moves
 * the focus.
 */
import { createNavigationContainerRef, createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { Phone } from 'src/testing/Phone';
import { Toolbar } from './Toolbar';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));

it('takes the back button for its page only while no other screen lies over it', () => {
  const onBack = jest.fn();
  const others = { canGoForward: false, onReload: jest.fn(), onShare: jest.fn(), onForward: jest.fn() };
  const Swap = () => <Toolbar canGoBack onBack={onBack} {...others} />;
  const App = createStaticNavigation(createStackNavigator({ screens: { Swap, Other: () => null } }));
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(<App ref={navigation} />, { wrapper: Phone });
  // Asking also presses: a handler that is called runs `onBack`, hence the count beside each
  // answer.
  const isTaken = () => mockHandlers.some((handler) => handler());

  expect([isTaken(), onBack.mock.calls.length]).toEqual([true, 1]);
  // The stack keeps the first screen mounted beneath the new one, so unmounting alone wouldn't
  // remove its handler.
  act(() => navigation.navigate('Other'));
  expect([isTaken(), onBack.mock.calls.length]).toEqual([false, 1]);
  act(() => navigation.goBack());
  expect(isTaken()).toBe(true);
});
