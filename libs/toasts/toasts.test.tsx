/*
 * Tests the toasts at three levels: the controller alone, a drawn top layer with its timers and
 * taps, and the offset and hosts of the bottom toasts. The drawn tests go through a real provider
 * and container, and fake timers move the clock, so the times in them follow from the durations of
 * the toasts and of their way out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getBottomOffset } from './getBottomOffset';
import { useLastActiveHost, useSetActiveHost } from './HostsContext';
import type { Rect } from './HostsStack';
import { ToastController, ToastProvider, TopToastsContainer, type ToastRecord } from '.';

const Message = ({ message }: { message: string }) => <Text>{message}</Text>;
const message = (text: string, record?: Partial<ToastRecord>): ToastRecord => ({
  toast: Message,
  message: text,
  ...record,
});

/**
 * The insets are given here, as no native safe area exists in the tests.
 */
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 24, bottom: 20, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
);

/** Draws a controller's layer and reads back the texts in it, from top to bottom. */
function showLayer() {
  const controller = new ToastController();
  render(
    <ToastProvider controller={controller}>
      <TopToastsContainer />
    </ToastProvider>,
    { wrapper: Phone },
  );
  // A leaving toast is aria-hidden, and the query would pass over it without `hidden`. The texts
  // therefore include toasts that the controller has already dropped.
  const texts = () => screen.queryAllByRole('alert', { hidden: true }).map((toast) => toast.textContent);
  return { controller, texts };
}

/**
 * Timers that fire set state, so the clock moves within act, which has React draw the result
 * before the next line reads it.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the controller', () => {
  it('keeps a shown toast in place of a second one with its id', () => {
    // Taken off the instance on purpose: the operations are arrow functions and need no receiver.
    const { show, hide, ...controller } = new ToastController();
    const lists: unknown[] = [];
    controller.subscribe((toasts) => lists.push(toasts.map((toast) => toast.message)));
    show(message('first', { id: 'copied' }));
    show(message('second', { id: 'copied' }));
    hide('copied');
    show(message('third', { id: 'copied' }));
    // The first empty list is the call that subscribe makes at once. The second toast leaves no
    // entry, since a show that is turned down changes nothing and calls no listener.
    expect(lists).toEqual([[], ['first'], [], ['third']]);
  });

  it('numbers toasts across all controllers', () => {
    const ids = [new ToastController(), new ToastController()].map((controller) => {
      controller.show(message('text'));
      return Number(controller.toasts[0]?.id);
    });
    // The test compares the two ids with each other, not with fixed numbers, because the count
    // goes on from the toasts of earlier tests.
    expect(ids[1]).toBe(ids[0]! + 1);
  });

  it('is active until its last toast has gone', () => {
    const controller = new ToastController();
    controller.show(message('a', { id: 'a' }));
    controller.show(message('b', { id: 'b' }));
    controller.hide('a');
    expect(controller.isActive).toBe(true);
    controller.hide();
    expect(controller.isActive).toBe(false);
  });
});

describe('a layer of toasts', () => {
  it('draws each toast in the order shown, for its own time', () => {
    const { controller, texts } = showLayer();
    act(() => controller.show(message('short', { duration: 2000 })));
    pass(1500);
    // Without a duration it gets the standard 4000 ms: shown at 1500, it is hidden at 5500.
    act(() => controller.show(message('usual')));
    act(() => controller.show(message('elsewhere', { position: 'bottom' })));
    expect(texts()).toEqual(['short', 'usual']);
    pass(500);
    // At 2000 ms the first toast has left the controller, but it is drawn for 1000 ms more, until
    // 3000.
    expect(controller.toasts.map((toast) => toast.message)).toEqual(['usual', 'elsewhere']);
    pass(1000);
    expect(texts()).toEqual(['usual']);
    pass(2500);
    expect(controller.toasts.map((toast) => toast.message)).toEqual(['elsewhere']);
    pass(1000);
    expect(texts()).toEqual([]);
  });

  // The last value is one more than the longest delay a timer can take, which would make a plain
  // setTimeout fire at once.
  it.each([0, -1, null, Infinity, 2 ** 31])(
    'keeps a toast with the duration %p until it is tapped',
    (duration) => {
      const { controller, texts } = showLayer();
      act(() => controller.show(message('stays', { duration })));
      pass(60_000);
      // The lookup throws if the toast has gone, so this line also proves that it outlasted the
      // minute.
      fireEvent.click(screen.getByText('stays'));
      pass(1000);
      expect(texts()).toEqual([]);
    },
  );

  it('runs onPress, removes the toast and runs onHide on a tap, once', () => {
    const { controller } = showLayer();
    const calls: string[] = [];
    // Each entry also records whether the controller still held the toast at that moment, which
    // shows the order: onPress runs before the removal, onHide after it.
    const log = (name: string) => () => calls.push(`${name} ${controller.isActive}`);
    act(() =>
      controller.show(message('tap me', { onShow: log('show'), onPress: log('press'), onHide: log('hide') })),
    );
    fireEvent.click(screen.getByText('tap me'));
    // The toast is now sliding out and disabled, so this second tap must do nothing. The wait
    // after it outlasts the standard timer, which must not report the toast again.
    fireEvent.click(screen.getByText('tap me'));
    pass(10_000);
    expect(calls).toEqual(['show true', 'press true', 'hide false']);
  });

  it('does not report a toast that code has hidden', () => {
    const { controller } = showLayer();
    const onHide = jest.fn();
    act(() => controller.show(message('a', { onHide })));
    // Only a tap or the timer goes through the item's dismiss, which calls onHide; cleanAll
    // empties the list without it.
    act(() => controller.cleanAll());
    pass(10_000);
    expect(onHide).not.toHaveBeenCalled();
  });

  it('shows an id again while its former toast still leaves', () => {
    const { controller, texts } = showLayer();
    act(() => controller.show(message('former', { id: 'copied' })));
    act(() => controller.hide('copied'));
    pass(300);
    act(() => controller.show(message('new', { id: 'copied' })));
    // The former toast still holds the key "copied", so the new one is drawn under "copied+". The
    // leaving one keeps its index 0 and stays first.
    expect(texts()).toEqual(['former', 'new']);
    // 300 + 700 ms complete the 1000 ms for which a hidden toast is drawn.
    pass(700);
    expect(texts()).toEqual(['new']);
  });

  it('has screen readers speak each toast once, also when the layer is drawn anew', () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
    const controller = new ToastController();
    const draw = (isOpen: boolean) => (
      <ToastProvider controller={controller}>{isOpen && <TopToastsContainer />}</ToastProvider>
    );
    const { rerender } = render(draw(false), { wrapper: Phone });
    const title = 'Claim failed';
    controller.show({ toast: Message, title, message: ['Get NEAR ', <Text key="link">here</Text>, '.'] });
    // A toast without title, subtitle or message has nothing to be spoken, so no call is expected
    // for it.
    controller.show({ toast: Message, picture: 'coin' });
    expect(announce).not.toHaveBeenCalled();
    // Closing and opening mounts the items anew with the same toast objects, and it is by the
    // object that a toast counts as announced.
    for (const isOpen of [true, false, true]) rerender(draw(isOpen));
    expect(announce.mock.calls).toEqual([['Claim failed\nGet NEAR here.']]);
  });

  it('belongs to the nearest provider', () => {
    const outer = new ToastController();
    const inner = new ToastController();
    render(
      <ToastProvider controller={outer}>
        <ToastProvider controller={inner}>
          <TopToastsContainer />
        </ToastProvider>
      </ToastProvider>,
      { wrapper: Phone },
    );
    act(() => outer.show(message('outer')));
    act(() => inner.show(message('inner')));
    // The outer controller holds its toast, but the only container reads the inner one.
    expect(screen.queryByText('outer')).toBeNull();
    screen.getByText('inner');
  });
});

describe('bottom toasts', () => {
  const phone = { height: 800, bottom: 20, keyboardHeight: 0 };
  // The last two columns are the offsets on iOS and Android. With a host at 700, iOS gets 800 -
  // 700 = 100 and Android adds the inset of 20. A hostTop of 0 counts as no host, which leaves the
  // inset alone.
  it.each([
    ['no host', {}, 20, 20],
    ['a host that was never placed', { hostTop: 0 }, 20, 20],
    ['a host', { hostTop: 700 }, 100, 120],
    ['a keyboard above the host', { hostTop: 700, keyboardHeight: 300 }, 300, 320],
    ['a host above the keyboard', { hostTop: 400, keyboardHeight: 300 }, 400, 420],
  ])('stand above %s', (_, surroundings, ios, android) => {
    expect(getBottomOffset('ios', { ...phone, ...surroundings })).toBe(ios);
    expect(getBottomOffset('android', { ...phone, ...surroundings })).toBe(android);
  });

  it('take the host that was activated or measured last', () => {
    const rect = (y: number): Rect => ({ x: 0, y, width: 1, height: 1 });
    const Host = ({ id, isActive = true, place }: { id: string; isActive?: boolean; place: Rect }) => {
      useSetActiveHost(id, isActive, place);
      return null;
    };
    const Current = () => <Text>{useLastActiveHost()?.id ?? 'none'}</Text>;
    // Made once, because a host registers again whenever it gets another rect object, even one
    // with equal numbers.
    const [first, second, third] = [rect(1), rect(2), rect(3)];
    const draw = (isActive: boolean, place: Rect) => (
      <ToastProvider>
        <Host id="bar" place={place} />
        <Host id="button" isActive={isActive} place={second} />
        <Current />
      </ToastProvider>
    );
    const { rerender, container } = render(draw(true, first));
    expect(container.textContent).toBe('button');
    rerender(draw(false, first));
    expect(container.textContent).toBe('bar');
    rerender(draw(true, first));
    // The button became current in the draw before. Now only the bar has a new place, so it is
    // removed and pushed again, behind the button.
    rerender(draw(true, third));
    expect(container.textContent).toBe('bar');
  });
});
