import 'platform/animation/canvasForTests';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { tabHome } from 'assets/lottie/tabHome';
import { createWalletStore } from 'src/testing/createWalletStore';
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
        tabBarAnimation={tabHome}
        isSelected={isSelected}
        onPress={() => undefined}
      />
    </Provider>
  );
  const { rerender, container } = render(show(false));
  const getState = () => container.querySelector<HTMLElement>('[data-state]')?.dataset.state;

  for (let press = 0; press < 2; press++) {
    fireEvent.click(screen.getByRole('tab'));
    rerender(show(true));
    await pass(100);
    expect(getState()).toBe('playing');
    await pass(5000);
    expect(getState()).toBe('finished');

    rerender(show(false));
    await pass(100);
    expect(getState()).toBe('finished');
  }
});
