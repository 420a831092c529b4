import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState, type ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { AnimatedAmount } from './AnimatedAmount';
import type { InputHandle } from './useField';

type Props = Partial<ComponentProps<typeof AnimatedAmount>>;

const store = configureStore({ reducer: { config: () => ({ features: {} }) } });

function Held({ amount: initial = '', onChange, ...props }: Props) {
  const [amount, setAmount] = useState(initial);
  const change = (next: string) => {
    onChange?.(next);
    setAmount(next);
  };
  return <AnimatedAmount testID="amount" {...props} amount={amount} onChange={change} />;
}

const show = (props: Props, locale = 'en') =>
  render(
    <Provider store={store}>
      <IntlProvider locale={locale} onError={() => undefined}>
        <Held {...props} />
      </IntlProvider>
    </Provider>,
  );

const field = () => screen.getByTestId<HTMLInputElement>('input');
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
const shown = () =>
  Array.from(screen.getByTestId('digitsContainer').children)
    .filter((cell) => !cell.hasAttribute('aria-hidden'))
    .map((cell) => cell.textContent)
    .join('');
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['de', '1.000,5'],
  ['fr', '1\u202f000,5'],
  ['ja', '1,000.5'],
])('in "%s" it is drawn as %s, and handed on with a point', (locale, drawn) => {
  const onChange = jest.fn();
  show({ tokenSymbol: 'ROZIV', amount: '1000', onChange }, locale);
  type('1000,');
  type(`${field().value}5`);
  expect(shown()).toBe(drawn);
  expect(onChange).toHaveBeenLastCalledWith('1000.5');
});

test('hands on well-formed amounts only and keeps showing the last one', () => {
  const onChange = jest.fn();
  show({ tokenSymbol: 'ROZIV', onChange });
  expect(shown()).toBe('0');
  for (const text of ['1234', '1234,', '1234.5', '1234.567', '1,2345', '-3']) type(text);
  expect(onChange.mock.calls.flat()).toEqual(['1234', '1234.', '1234.5']);
  expect([shown(), field().value]).toEqual(['1,234.5', '1234.5']);
  type('');
  expect([shown(), field().value]).toEqual(['0', '']);
});

test('a character that is gone leaves the page after its slide', () => {
  show({ amount: '12' });
  type('1');
  expect(screen.getByTestId('digitsContainer').textContent).toBe('12');
  pass(450);
  expect(screen.getByTestId('digitsContainer').textContent).toBe('1');
});

test('an amount that changed while its screen was put away does not leap when the screen is back', () => {
  let isShown = true;
  const animate = jest.fn();
  const page = HTMLElement.prototype;
  // A browser gives hidden elements the place 0.
  const place = jest.spyOn(page, 'offsetLeft', 'get').mockImplementation(() => (isShown ? 32 : 0));
  Object.assign(page, { checkVisibility: () => isShown, animate });
  const amount = (text: string) => (
    <Provider store={store}>
      <IntlProvider locale="en">
        <AnimatedAmount amount={text} editable={false} />
      </IntlProvider>
    </Provider>
  );
  const { rerender } = render(amount('12'));

  /** Gives the digits that slide out of the hidden amount as the screen comes back with the next one. */
  const returnTo = (next: string, hidden: string) => {
    isShown = false;
    rerender(amount(hidden));
    pass(1000);
    isShown = true;
    rerender(amount(next));
    const leaving = screen
      .getByTestId('digitsContainer')
      .querySelectorAll<HTMLElement>(':scope > [aria-hidden]');
    return [...leaving].map(({ textContent, style }) => `${textContent} at ${style.left}`);
  };
  expect(returnTo('14', '13')).toEqual(['3 at 32px']);
  expect(returnTo('160', '150')).toEqual([]);
  expect(JSON.stringify(animate.mock.calls)).not.toContain('translateX');

  place.mockRestore();
  Reflect.deleteProperty(page, 'checkVisibility');
  Reflect.deleteProperty(page, 'animate');
});

test('reports each focus and blur once, and a tap on the focused field changes nothing', () => {
  const ref = createRef<InputHandle>();
  const onFocus = jest.fn();
  const onBlur = jest.fn();
  show({ ref, onFocus, onBlur });

  fireEvent.click(screen.getByTestId('amount'));
  expect(onFocus).not.toHaveBeenCalled();
  pass(100);
  expect(document.activeElement).toBe(field());
  fireEvent.click(screen.getByTestId('amount'));
  pass(100);
  expect([onFocus.mock.calls.length, onBlur.mock.calls.length]).toEqual([1, 0]);

  act(() => ref.current?.blur());
  pass(100);
  expect(document.activeElement).not.toBe(field());
  expect([onFocus.mock.calls.length, onBlur.mock.calls.length]).toEqual([1, 1]);
});

test('with autoFocus takes the focus each time its screen does', () => {
  let gainFocus = () => {};
  const addListener = (_: 'focus', listener: () => void) => {
    gainFocus = listener;
    return () => undefined;
  };
  render(
    <NavigationContext.Provider value={{ isFocused: () => false, addListener } as never}>
      <IntlProvider locale="en">
        <Provider store={store}>
          <Held autoFocus />
        </Provider>
      </IntlProvider>
    </NavigationContext.Provider>,
  );
  pass(1000);
  expect(document.activeElement).not.toBe(field());
  for (const _ of [1, 2]) {
    act(gainFocus);
    pass(100);
    expect(document.activeElement).toBe(field());
    act(() => field().blur());
  }
});

test('as a display it has no field, fills its fraction and draws what belongs beside it', () => {
  const left = () => <Text>left</Text>;
  const display = { amount: '5', editable: false, alwaysDisplayFraction: true, onRenderLeftView: left };
  const { unmount } = show({ ...display, tokenSymbol: 'ROZIV' });
  expect(shown()).toBe('5.00');
  expect(screen.queryByTestId('input')).toBeNull();
  expect(screen.queryByText('left')).toBeNull();
  screen.getByTestId('rozivSymbol');
  unmount();

  show({ ...display, tokenSymbol: 'ROZIV', omitSymbol: true, forcedPrecision: 0 });
  expect(shown()).toBe('5');
  screen.getByText('left');
});
