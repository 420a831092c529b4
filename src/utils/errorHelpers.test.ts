/*
 * Calls the function without an intl object, so the fallback expected here is the default English
 * text, reached when no field holds usable words.
 */
import { getErrorMessage } from './errorHelpers';

it.each([
  [{ errors: [{ code: 'out_of_stock', title: 'Sold out' }] }, 'Sold out'],
  [new Error('Purchase has been canceled'), 'Purchase has been canceled'],
  ['AxiosError: Network Error', 'Network Error'],
  [{ name: 'AbortError', message: 'Aborted' }, 'Something went wrong'],
  [{ errors: [{ code: 'closed' }] }, 'Something went wrong'],
])('says of %j: %s', (error, text) => {
  expect(getErrorMessage(error)).toBe(text);
});
