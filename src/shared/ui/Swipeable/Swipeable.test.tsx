/*
 * Checks when the swipe control confirms and when it turns a touch away. Simulated pan gestures
 * and key presses go in, and the call counts of two callbacks come out. The cases cover the
 * distance, the reading direction, a cancelled gesture, a disabled control, the reset by its owner
 * and the keyboard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { locales } from 'platform/locales';
import { Swipeable } from './Swipeable';
import { SwipeableButton } from './SwipeableButton';
import type { SwipeHandle } from './useSwipe';

jest.mock('platform/animation', () => ({ Animation: () => null }));
// A fixed size, so that the distances below don't depend on the test environment.
jest.mock('platform/frame', () => ({ useFrameSize: () => ({ width: 375, height: 812 }) }));

const onSwipe = jest.fn();
const onTouchDisabled = jest.fn();
/**
 * Confirmations first, refused touches second.
 */
const report = () => [onSwipe.mock.calls.length, onTouchDisabled.mock.calls.length];

/**
 * Waits in real time, so that callbacks which arrive later are counted before the test looks.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/**
 * `distance` counts from the touch, not from the recognition 15 further on: a drag of 223 ends at
 * 263 with a translation of 208.
 */
async function drag(distance: number, end: State = State.END) {
  fireGestureHandler<PanGesture>(getByGestureTestId('swipe'), [
    { state: State.BEGAN, absoluteX: 40, translationX: 0 },
    // The drag is recognised, and its translation begins, some way from the touch.
    { state: State.ACTIVE, absoluteX: 55, translationX: 0 },
    { state: State.ACTIVE, absoluteX: 40 + distance, translationX: distance - 15 },
    { state: end, absoluteX: 40 + distance, translationX: distance - 15 },
  ]);
  await settle();
}

beforeEach(() => jest.clearAllMocks());
// Puts the real reading direction back after the test that replaces it.
afterEach(() => jest.restoreAllMocks());

describe('a drag', () => {
  // 222 and 223 pin the threshold to a single unit.
  it.each([
    ['short of the end', 222, 0],
    ['to the end', 223, 1],
    ['far backwards', -300, 0],
  ])('%s confirms as it should', async (_, distance, confirmed) => {
    render(<SwipeableButton onSwipe={onSwipe} />);
    await drag(distance);
    expect(report()).toEqual([confirmed, 0]);
  });

  it('runs the other way in a right-to-left layout', async () => {
    jest.spyOn(locales, 'isRTL').mockReturnValue(true);
    render(<SwipeableButton onSwipe={onSwipe} />);
    // Far enough to confirm in a left-to-right layout, so the direction alone makes it fail here.
    await drag(300);
    expect(report()).toEqual([0, 0]);
    await drag(-223);
    expect(report()).toEqual([1, 0]);
  });

  it('that the system breaks off confirms nothing', async () => {
    render(<SwipeableButton onSwipe={onSwipe} />);
    // The distance would suffice; only the cancelled end keeps it from confirming.
    await drag(300, State.CANCELLED);
    expect(report()).toEqual([0, 0]);
  });

  it('is refused by a disabled control', async () => {
    render(<SwipeableButton disabled onSwipe={onSwipe} onTouchDisabled={onTouchDisabled} />);
    await drag(300);
    expect(report()).toEqual([0, 1]);
  });
});

it('confirms once until its owner resets it', async () => {
  const control = createRef<SwipeHandle>();
  render(<SwipeableButton ref={control} onSwipe={onSwipe} onTouchDisabled={onTouchDisabled} />);
  await drag(300);
  await drag(300);
  // The second drag is refused and reported. Counts add up within a test, so after the reset only
  // the first number grows.
  expect(report()).toEqual([1, 1]);
  control.current?.reset();
  await drag(300);
  expect(report()).toEqual([2, 1]);
});

it('can be confirmed with a keyboard, but not by a key that is still held down', async () => {
  render(<Swipeable onSwipe={onSwipe}>Swipe to send</Swipeable>);
  const label = screen.getByRole('button', { name: 'Swipe to send' });
  // A browser marks the repeated events of a held key this way. Without the check, a key pressed
  // earlier could confirm as soon as the control has focus.
  fireEvent.keyDown(label, { key: 'Enter', repeat: true });
  await settle();
  expect(report()).toEqual([0, 0]);
  fireEvent.keyDown(label, { key: 'Enter' });
  await settle();
  expect(report()).toEqual([1, 0]);
});
