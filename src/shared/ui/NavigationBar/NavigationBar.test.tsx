/*
 * Renders the navigation bar in a browser-like DOM and checks it from outside, through test ids,
 * visible text and counted presses. Each case renders once and then rerenders the same bar with
 * other props.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Phone } from 'src/testing/Phone';
import { NavigationBar } from './NavigationBar';
import { LeftButtonType, NavigationBarSize, RightButtonType } from './types';

it('names its title and buttons for UI automation, and reports their presses', () => {
  const onLeft = jest.fn();
  const onRight = jest.fn();
  const buttons = { onLeftButtonPress: onLeft, onRightButtonPress: onRight };
  const { rerender } = render(
    <NavigationBar {...buttons} title="Send" leftButtonType={LeftButtonType.CLOSE} />,
    { wrapper: Phone },
  );
  // This lookup is a check in itself, since `getByTestId` throws when nothing matches.
  screen.getByTestId('navigationBar-title');
  // The suffix is the enum's number: `CLOSE` is 1 on the left but 0 on the right.
  fireEvent.click(screen.getByTestId('navigationBarBackButton-1'));
  rerender(
    <NavigationBar
      {...buttons}
      title="Send"
      size={NavigationBarSize.SMALL}
      testID="sheet"
      leftButtonType={LeftButtonType.BACK}
      isLeftButtonDisabled
      rightButtonType={RightButtonType.CLOSE}
    />,
  );
  screen.getByTestId('sheet-titleSmall');
  // The left button is disabled by now, so this click must not count. That leaves one call from
  // the first render and one from the right button.
  fireEvent.click(screen.getByTestId('navigationBarBackButton-0'));
  fireEvent.click(screen.getByTestId('navigationBarRightButton-0'));
  expect([onLeft, onRight].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

it("draws the caller's own items in place of its buttons and title", () => {
  const onRight = jest.fn();
  const items = {
    title: 'title',
    titleComponent: <Text>own title</Text>,
    leftButtonType: LeftButtonType.BACK,
    leftComponent: <Text>own left</Text>,
    rightButtonType: RightButtonType.CLOSE,
    rightComponent: <Text>own right</Text>,
  };
  // Every slot gets both the standard item and the caller's own, so the text shows which one wins.
  const { container, rerender } = render(<NavigationBar {...items} />, { wrapper: Phone });
  expect(container.textContent).toBe('own leftown titleown right');
  // `rightButton` goes before `rightComponent`, so "info" takes the place of "own right".
  rerender(<NavigationBar {...items} onRightButtonPress={onRight} rightButton={<Text>info</Text>} />);
  expect(container.textContent).toBe('own leftown titleinfo');
  fireEvent.click(screen.getByText('info'));
  expect(onRight).toHaveBeenCalledTimes(1);
});
