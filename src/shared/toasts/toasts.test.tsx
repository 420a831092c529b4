import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { setLocked } from 'src/shared/ui/ScreenLock/lockState';
import { Phone } from 'src/testing/Phone';
import { ToastFabric, ToastProvider, ToastsContainer, useToast, withToastProvider } from '.';

const App = ({ children }: { children: ReactNode }) => (
  <Phone>
    <ToastProvider>
      {children}
      <ToastsContainer.Top />
    </ToastProvider>
  </Phone>
);

type Toast = Parameters<ReturnType<typeof useToast>['show']>[0];

/** Shows a toast on the app's own layer. */
function show(toast: Toast) {
  const Shower = () => {
    const { show } = useToast();
    return <Text onPress={() => show(toast)}>show</Text>;
  };
  render(<Shower />, { wrapper: App });
  fireEvent.click(screen.getByText('show'));
}

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('ToastFabric', () => {
  const options = { id: 'copied', duration: 10_000, message: 'other' };

  it('keeps the look and time of plain messages, and lets options change notifications', () => {
    expect(ToastFabric.success('Done', options)).toMatchObject({
      id: 'copied',
      duration: 2000,
      message: 'Done',
    });
    expect(ToastFabric.error('Failed', options)).toMatchObject({
      id: 'copied',
      duration: 5000,
      message: 'Failed',
    });
    expect(ToastFabric.notification('Title', 'Text', options)).toMatchObject({ title: 'Title', ...options });
  });

  it('shows some toasts longer in end-to-end test builds', () => {
    jest.isolateModules(() => {
      jest.doMock('platform/buildSettings', () => ({ buildSettings: { isE2E: true } }));
      const { ToastFabric: slow } = jest.requireActual<typeof import('./ToastFabric')>('./ToastFabric');
      const toasts = [slow.success(''), slow.error(''), slow.notification('', ''), slow.warning('', '')];
      expect(toasts.map(({ duration }) => duration)).toEqual([3500, 5000, 8000, 8000]);
    });
  });

  it.each([
    [
      'a finished trade',
      { title: 'Sold', alert: 'All of it', 'event-type': 'trade_completed' },
      'SoldAll of it',
      2,
    ],
    ['a kind of another feature', { alert: 'News', 'event-type': 'constructor' }, 'News', 1],
    ['fields that are no text', { title: 5, alert: 'News', 'event-type': {} }, 'News', 1],
  ])('draws a push message with %s', (_, data, text, icons) => {
    show(ToastFabric.remoteNotification({ data }));
    const card = screen.getByTestId('notificationContainer');
    expect(card.textContent).toBe(text);
    expect(card.querySelectorAll('svg')).toHaveLength(icons);
  });
});

it('hides toasts behind the screen lock and shows them for their full time once it is open', () => {
  show(ToastFabric.success('Done'));
  pass(1500);
  act(() => setLocked(true));
  expect(screen.queryByText('Done')).toBeNull();
  pass(60_000);
  act(() => setLocked(false));
  pass(1900);
  screen.getByText('Done');
  pass(100);
  pass(1000);
  expect(screen.queryByText('Done')).toBeNull();
});

it('draws the toasts of a wrapped screen in its own layer', () => {
  const Sheet = withToastProvider(({ message }: { message: string }) => {
    const { show } = useToast();
    return <Text onPress={() => show(ToastFabric.error(message))}>fail</Text>;
  });
  render(
    <div data-testid="sheet">
      <Sheet message="In the sheet" />
    </div>,
    { wrapper: App },
  );
  fireEvent.click(screen.getByText('fail'));
  const toast = screen.getByText('In the sheet');
  expect(screen.getByTestId('sheet').contains(toast)).toBe(true);
});
