import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Footer } from './Footer';
import { Instructions } from './Instructions';
import { PageControl } from './PageControl';
import { PopUp } from './PopUp/PopUp';

jest.mock('platform/animation', () => ({ Animation: () => null }));

describe('the pop-up', () => {
  it('closes by a button that has no action of its own', () => {
    const stay = jest.fn();
    const close = jest.fn();
    render(
      <PopUp
        close={close}
        onPrimaryButtonPress={stay}
        primaryButtonText="Stay"
        secondaryButtonText="Leave"
        showCloseButton
      />,
    );
    fireEvent.click(screen.getByText('Stay'));
    expect([stay, close].map((call) => call.mock.calls.length)).toEqual([1, 0]);
    fireEvent.click(screen.getByText('Leave'));
    fireEvent.click(screen.getByLabelText('Close'));
    expect([stay, close].map((call) => call.mock.calls.length)).toEqual([1, 2]);
  });

  it('styles a text that holds a sign like any other', () => {
    render(<PopUp title={['Win ', <Text key="sign">R</Text>, '5']} />);
    expect(getComputedStyle(screen.getByText(/^Win/)).color).toBe('rgb(25, 24, 65)');
  });
});

describe('the footer', () => {
  it('takes no presses while its action is under way', () => {
    const action = jest.fn();
    const { rerender } = render(<Footer action={action} loading title="Go" />);
    fireEvent.click(screen.getByText('Go'));
    expect(action).not.toHaveBeenCalled();
    rerender(<Footer action={action} title="Go" />);
    fireEvent.click(screen.getByText('Go'));
    expect(action).toHaveBeenCalledTimes(1);
  });

  it('keeps clear of the lower edge, if the edge is known', () => {
    const footer = <Footer title="Go" />;
    const room = () => screen.getByRole('button').parentElement!.style.paddingBottom;
    const { rerender } = render(footer);
    expect(room()).toBe('8px');
    rerender(
      <SafeAreaInsetsContext value={{ top: 0, bottom: 34, left: 0, right: 0 }}>
        {footer}
      </SafeAreaInsetsContext>,
    );
    expect(room()).toBe('42px');
  });
});

it('numbers instructions, and leaves out an empty heading and note', () => {
  const { container } = render(<Instructions title="" instructions={['Walk', 'Rest']} warning="" />);
  expect(Array.from(container.querySelectorAll('[dir]'), (text) => text.textContent)).toEqual([
    '1',
    'Walk',
    '2',
    'Rest',
  ]);
});

it.each([
  [-3, 4, 0],
  [2, 4, 2],
  [10, 4, 3],
])('marks the page nearest to %d of %d', (currentPage, numberOfPages, marked) => {
  render(
    <PageControl
      currentIndicatorStyle={{ height: 5 }}
      currentPage={currentPage}
      numberOfPages={numberOfPages}
      testID="pages"
    />,
  );
  const heights = Array.from(screen.getByTestId('pages').children, (bar) => getComputedStyle(bar).height);
  expect(heights.indexOf('5px')).toBe(marked);
  expect(heights).toHaveLength(numberOfPages);
});
