import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { usePhoneNumberInputHandler } from './usePhoneNumberInputHandler';

it('takes a pasted number whole, with its country, and keeps the calling code whatever is typed or deleted', async () => {
  const { store } = await loadCore();
  const { result, act } = mountHook(store, usePhoneNumberInputHandler);
  const change = (text: string) => act(() => result.current.onPhoneNumberValueChange(text));
  act(() => result.current.changeCountryCode('DE'));

  for (const [text, shown, country] of [
    ['+4915112345678', '+49 1511 2345678', 'DE'],
    // With one more digit in its calling code it would be a Danish number.
    ['+459 1511 2345678', '+49 1511 2345678', 'DE'],
    ['+49 1511 234567', '+49 1511234567', 'DE'],
    ['', '+49 ', 'DE'],
    ['+49', '+49 ', 'DE'],
    ['0151 12345678', '+49 1511 2345678', 'DE'],
    ['1+49 1511 2345678', '+49 1511 2345678', 'DE'],
    ['+49 1511 2345678+41446681800', '+41 44 668 18 00', 'CH'],
    // Without the 1 of its calling code it would be a British number.
    ['+4 44 668 18 00', '+41 46681800', 'CH'],
  ] as const) {
    change(text);
    expect(result.current).toMatchObject({ phoneNumberValue: shown, countryCode: country });
  }
});
