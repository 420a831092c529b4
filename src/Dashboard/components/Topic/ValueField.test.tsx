import { act, fireEvent, render, screen } from '@testing-library/react';
import { Phone } from 'src/testing/Phone';
import { ValueField } from './ValueField';

it('takes either decimal sign, but none that is left of the thousands that it has written itself', async () => {
  jest.useFakeTimers();
  const onSubmit = jest.fn();
  render(<ValueField question="How much?" currency="USD" onPressCurrency={jest.fn()} onSubmit={onSubmit} />, {
    wrapper: Phone,
  });
  // The field takes the focus by itself a moment after it was drawn.
  await act(() => jest.runOnlyPendingTimersAsync());
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const type = async (...texts: string[]) => {
    await act(async () => field.focus());
    for (const value of texts) await act(async () => void fireEvent.change(field, { target: { value } }));
    await act(async () => field.blur());
    return [field.value, onSubmit.mock.lastCall];
  };

  expect(await type('12,5')).toEqual(['12.5', ['USD;12.5']]);
  expect(await type('1234')).toEqual(['1,234', ['USD;1234']]);
  expect(await type('1,23', '1,2')).toEqual(['1,2', ['']]);
  expect(screen.getByText('Invalid number')).toBeTruthy();
  // Looking at it again makes no amount of it.
  expect(await type()).toEqual(['1,2', ['']]);
  expect(await type('', '1', '1,2')).toEqual(['1.2', ['USD;1.2']]);
});
