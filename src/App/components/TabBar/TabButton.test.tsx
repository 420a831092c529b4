/*
 * Mounts a real TabButton and checks two things that depend on what happens between renders: when
 * its icon's animation plays, and that no element able to take a press vanishes when the selection
 * changes.
 */
import 'platform/animation/canvasForTests';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { tabHome } from 'assets/lottie/tabHome';
import { createWalletStore } from 'src/testing/createWalletStore';
import { RestingHome } from './icons';
import { TabButton } from './TabButton';

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the icon moves for each press, and rests when another tab is chosen', async () => {
  const store = createWalletStore({ features: { feature_bottom_bar_items_animatable: true } });
  const show = (isSelected: boolean) => (
    <Provider store={store}>
      <TabButton
        name="HomeTab"
        label="Home"
        tabBarAnimation={{ source: tabHome, restingIcon: RestingHome }}
        isSelected={isSelected}
        onPress={() => undefined}
      />
    </Provider>
  );
  const { rerender, container } = render(show(false));
  const getState = () => container.querySelector<HTMLElement>('[data-state]')?.dataset.state;

  // The two rounds take different paths: the first press mounts the animation, which plays once
  // drawn, while the second plays the one already there.
  for (let press = 0; press < 2; press++) {
    fireEvent.click(screen.getByRole('tab'));
    rerender(show(true));
    await pass(100);
    expect(getState()).toBe('playing');
    await pass(5000);
    expect(getState()).toBe('finished');

    // Losing the selection changes the icon's colour and so may draw it anew, which must not start
    // it again.
    rerender(show(false));
    await pass(100);
    expect(getState()).toBe('finished');
  }
});

test('a finger that goes down as another tab is chosen still presses the tab', () => {
  const store = createWalletStore({});
  const show = (isSelected: boolean) => (
    <Provider store={store}>
      <TabButton name="HomeTab" label="Home" isSelected={isSelected} onPress={() => undefined} />
    </Provider>
  );
  const { rerender } = render(show(true));
  const tab = screen.getByRole('tab');
  // Climbs from an element to the tab; one pointerEvents of "none" on the way rules it out.
  const takesPresses = (element: Element): boolean =>
    element === tab ||
    (getComputedStyle(element).pointerEvents !== 'none' && takesPresses(element.parentElement!));
  const pressed = [tab, ...tab.querySelectorAll('*')].filter(takesPresses);
  rerender(show(false));
  // The label may be replaced, as its text style changes with the selection, but it takes no
  // presses and so isn't in the list.
  expect(pressed.filter((element) => !element.isConnected)).toEqual([]);
});
