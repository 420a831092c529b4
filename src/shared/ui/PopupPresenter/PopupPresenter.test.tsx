import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { closeModalSheets } from 'src/shared/navigation/openSheets';
import { setLocked } from '../ScreenLock/lockState';
import { PopupPresenter, type PopupBodyProps } from './PopupPresenter';

const Body = ({ name, close }: PopupBodyProps & { name: string }) => <button onClick={close}>{name}</button>;
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 34, left: 0 },
};
const find = () => screen.queryByText('Gift');
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens by itself, stays out of sight while the app is locked, and reports its end once', () => {
  const onClose = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PopupPresenter
        component={Body}
        forwardProps={{ name: 'Gift' }}
        autoPresent
        presentationDelay={300}
        onClose={onClose}
      />
    </SafeAreaProvider>,
  );
  pass(349);
  expect(find()).toBeNull();
  pass(1);
  expect(find()).not.toBeNull();

  act(() => setLocked(true));
  expect(find()).toBeNull();
  act(() => setLocked(false));
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.click(find()!);
  expect(find()).toBeNull();
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('waits for the popup before it, which an iPhone could not show it beside', () => {
  const names = ['Warning', 'Gift'];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      {names.map((name, index) => (
        <PopupPresenter
          key={name}
          component={Body}
          forwardProps={{ name }}
          autoPresent
          presentationDelay={index * 100}
        />
      ))}
    </SafeAreaProvider>,
  );
  pass(100);
  pass(1000);
  expect(find()).toBeNull();
  fireEvent.click(screen.getByText('Warning'));
  pass(1000);
  expect(find()).not.toBeNull();
});

it('opens by itself only over its own screen', () => {
  let isFocused = false;
  let focus = () => {};
  const addListener = (_: string, listener: () => void) => {
    focus = listener;
    return jest.fn();
  };
  render(
    <NavigationContext value={{ isFocused: () => isFocused, addListener } as never}>
      <SafeAreaProvider initialMetrics={metrics}>
        <PopupPresenter component={Body} forwardProps={{ name: 'Gift' }} autoPresent />
      </SafeAreaProvider>
    </NavigationContext>,
  );
  pass(1000);
  expect(find()).toBeNull();
  isFocused = true;
  act(focus);
  fireEvent.click(find()!);
  act(focus);
  expect(find()).toBeNull();
});

it.each([true, false])('gives way to a link if the user could put it away: %s', (isDismissable) => {
  const onClose = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PopupPresenter
        component={Body}
        forwardProps={{ name: 'Gift' }}
        autoPresent
        tapBackgroundToClose={isDismissable}
        onClose={onClose}
      />
    </SafeAreaProvider>,
  );
  pass(50);
  pass(50);
  // What its end leads to comes first, then the link.
  act(closeModalSheets);
  expect(onClose).toHaveBeenCalledTimes(isDismissable ? 1 : 0);
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(isDismissable ? 1 : 0);
  expect(find() === null).toBe(isDismissable);
});
