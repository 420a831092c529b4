import { act, fireEvent, render, screen } from '@testing-library/react';
import { Colors } from '../Colors';
import { Button } from './Button';
import { getBackgroundColor, getTextColor } from './look';
import { ButtonColor, ButtonType } from './options';

jest.mock('platform/animation', () => ({ Animation: () => null }));

const { DARK_BLUE, WHITE } = ButtonColor;
const { PRIMARY, SECONDARY } = ButtonType;

it.each([
  [WHITE, PRIMARY, false, Colors.darkBlue, Colors.white],
  [WHITE, PRIMARY, true, Colors.darkBlue, Colors.white30],
  [WHITE, SECONDARY, false, Colors.white, Colors.white30],
  [WHITE, SECONDARY, true, Colors.white60, Colors.white10],
  [DARK_BLUE, PRIMARY, false, Colors.white, Colors.darkBlue],
  [DARK_BLUE, PRIMARY, true, Colors.white60, Colors.darkBlue60Fixed],
  [DARK_BLUE, SECONDARY, false, Colors.white, Colors.darkBlue30],
  [DARK_BLUE, SECONDARY, true, Colors.white60, Colors.darkBlue30],
  ['pink' as ButtonColor, SECONDARY, true, Colors.red, Colors.white10],
])('colours a button that is %s, %s, disabled %s', (color, type, disabled, label, plate) => {
  expect(getTextColor(color, type, disabled)).toBe(label);
  expect(getBackgroundColor(color, type, disabled)).toBe(plate);
});

describe('a press', () => {
  const press = () => fireEvent.click(screen.getByRole('button'));
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('acts at once and without arguments, also while the button is loading', () => {
    const onPress = jest.fn();
    render(
      <Button loading onPress={onPress}>
        Pay
      </Button>,
    );
    press();
    expect(onPress.mock.calls).toEqual([[]]);
  });

  it('does nothing on a disabled button', () => {
    const onPress = jest.fn();
    render(<Button disabled onPress={onPress} />);
    press();
    expect(onPress).not.toHaveBeenCalled();
  });

  it('acts once for a burst, and never after the button has gone', () => {
    const onPress = jest.fn();
    const { unmount } = render(<Button debounceMs={300} onPress={onPress} />);
    press();
    pass(100);
    press();
    pass(299);
    expect(onPress).not.toHaveBeenCalled();
    pass(1);
    expect(onPress).toHaveBeenCalledTimes(1);
    press();
    unmount();
    pass(1000);
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
