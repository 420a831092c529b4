/*
 * Renders the bar under a made-up safe area and checks the title's insets, the buttons at both
 * sides and the top margin. Widths are handed to the layout handlers by hand, and the title's
 * insets change only once both sides have been measured.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { NavigationBar } from './NavigationBar';
import { LeftButtonType, RightButtonType } from './options';

const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 24, bottom: 0, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
);
const show = (bar: ReactElement) => render(bar, { wrapper: Phone });

interface LaidOut extends HTMLElement {
  /**
   * react-native-web keeps a view's `onLayout` handler under this name on the DOM element.
   */
  __reactLayoutHandler(event: object): void;
}
/** Stands in for the browser's layout, which the test environment lacks. */
const layOut = (testID: string, width: number) =>
  act(() =>
    (screen.getByTestId(testID) as LaidOut).__reactLayoutHandler({ nativeEvent: { layout: { width } } }),
  );

it('keeps its title in the middle, clear of the wider side', () => {
  show(<NavigationBar title="Voucher" leftButtonType={LeftButtonType.BACK} />);
  const box = screen.getByText('Voucher').parentElement!;
  const insets = () => box.getAttribute('style')!.match(/-?\d+px/g);
  expect(insets()).toEqual(['80px', '80px']);
  layOut('navigationBarBackButton-BACK', 32);
  // The right side is still unmeasured, so the provisional 80 stays.
  expect(insets()).toEqual(['80px', '80px']);
  layOut('navigationBarRightButton-', 90);
  // Both widths are known now: the wider, 90, plus the gap of 48 gives 138 on either side.
  expect(insets()).toEqual(['138px', '138px']);
});

it('reports presses of its buttons, and draws given elements in their place', () => {
  const onLeft = jest.fn();
  const onRight = jest.fn();
  const buttons = {
    leftButtonType: LeftButtonType.CLOSE,
    onLeftButtonPress: onLeft,
    rightButtonType: RightButtonType.INFO,
    onRightButtonPress: onRight,
  };
  const { rerender } = show(<NavigationBar {...buttons} />);
  fireEvent.click(screen.getByTestId('navigationBarBackButton'));
  fireEvent.click(screen.getByTestId('navigationBarRightButton'));
  expect([onLeft, onRight].map((press) => press.mock.calls.length)).toEqual([1, 1]);
  rerender(<NavigationBar {...buttons} leftComponent={<Text>Cancel</Text>} />);
  expect(screen.queryByTestId('navigationBarBackButton')).toBeNull();
  // The wrapper at the side stays and holds the given element; just the button in it is gone.
  expect(screen.getByTestId('navigationBarBackButton-CLOSE').textContent).toBe('Cancel');
});

it('stands below the status bar, whatever margin its style has', () => {
  show(
    <>
      <NavigationBar style={{ marginTop: 5 }} testID="below" />
      <NavigationBar ignoreSafeArea testID="within" />
    </>,
  );
  const margin = (testID: string) => getComputedStyle(screen.getByTestId(testID)).marginTop;
  // The safe area's 24 wins over the style's 5, because `BarLayout` puts its own margin last; with
  // `ignoreSafeArea` that margin is 0.
  expect([margin('below'), margin('within')]).toEqual(['24px', '0px']);
});
