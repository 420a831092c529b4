/*
 * Checks how the field's default text changes while the user edits, by reading it after each of
 * three typed values.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';
import { UniversalInput } from './UniversalInput';

// The stub hands out an empty ref, which keeps the focus logic out of the test.
jest.mock('../../hooks/useFocusOnArrival', () => ({ useFocusOnArrival: () => ({ current: null }) }));

it('gives the field the text of a link only until the user deletes it: a phone would bring it back', () => {
  render(
    <Provider store={createWalletStore({})}>
      <Phone>
        <UniversalInput
          state="default"
          loginOption="ravovozod_username"
          initialValue="walker"
          onChangeText={jest.fn()}
          onSubmit={jest.fn()}
        />
      </Phone>
    </Provider>,
  );
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  const given = ['walkers', '', 'm'].map((text) => {
    type(text);
    return field.defaultValue;
  });
  // The text walkers is not empty, so walker stays the default; the empty text clears it, and m
  // does not bring it back.
  expect(given).toEqual(['walker', '', '']);
  expect(field.value).toBe('m');
});
