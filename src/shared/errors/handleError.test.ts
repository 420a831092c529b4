/*
 * Checks what the user reads and what analytics receive when a flow fails. `handle` runs
 * `handleError` once with a toast that only collects records and a spy on the event service, then
 * boils the outcome down to text, action and events. The tests compare these for errors of
 * different shapes.
 */
import { createIntl } from 'react-intl';
import { engagement } from 'platform/analyticsServices';
import type { ToastRecord } from 'libs/toasts';
import { handleError } from './handleError';

/**
 * No translations are loaded, so the texts come from the default messages in the code.
 */
const intl = createIntl({ locale: 'en', defaultLocale: 'en', onError: () => undefined });

function handle(flow: string, error: unknown, title = 'Sorry') {
  const toasts: ToastRecord[] = [];
  // Spying again on the same method gives the same mock, so the calls of an earlier `handle` in
  // one test have to be cleared first.
  const track = jest.spyOn(engagement, 'trackEvent').mockClear();
  const onPress = () => undefined;
  const toast = { show: (record: ToastRecord) => void toasts.push(record) };
  handleError(intl, toast, title, flow, (chunks) => chunks, error, onPress);
  expect(toasts).toHaveLength(1);
  const { message, onPress: action } = toasts[0] as { message?: unknown; onPress?: unknown };
  // A text with a link comes as an array of parts, which is flattened and joined. A missing
  // message joins to an empty text.
  return {
    text: [message].flat(9).join(''),
    hasAction: action === onPress,
    events: track.mock.calls.map(([name, attributes]) => [name, Object.fromEntries(attributes)]),
  };
}

/**
 * The title sits on the first error and the code in question on the second. A known code is found
 * even there, while an unknown one such as 'b' leaves 'first' as the reported code.
 */
const refusal = (code: string, title: string) => ({ errors: [{ code: 'first', title }, { code }] });

it.each([
  [
    'learn',
    { type: 'NotEnoughBalance' },
    'You need to get more NEAR to pay for this transaction. Find out how here',
    true,
  ],
  [
    'grow',
    refusal('system_amount_exceeded', 'Full'),
    'We can’t open any more Jars right now, please try again later',
    false,
  ],
  ['rewards', refusal('system_amount_exceeded', 'Full'), 'Full', false],
  ['trivia', 'AxiosError: Network Error', 'Network Error', false],
  ['trivia', 'AxiosError: Request failed with status code 500', 'Something went wrong', false],
  ['trivia', undefined, 'Something went wrong', false],
])('tells the user of the flow %s what %j means', (flow, error, text, hasAction) => {
  expect(handle(flow, error)).toMatchObject({ text, hasAction });
});

it('says nothing twice', () => {
  expect(handle('trivia', undefined, 'Something went wrong').text).toBe('');
});

it('reports what can be said of a failure, in no more than a hundred characters', () => {
  const long = 'x'.repeat(150);
  expect(handle('send', new Error(long)).events).toEqual([
    ['roziv_send_error', { type: 'unknown', message: long.slice(0, 100), flow: 'send' }],
  ]);
  // A refusal has no type or message at its top level, so no general error event goes out and the
  // flow's own event stands alone.
  expect(handle('grow', refusal('system_amount_exceeded', 'Full')).events).toEqual([
    ['grow_terms_jar_liability_rejected', {}],
  ]);
  expect(handle('offer_buying', refusal('b', 'Sold out')).events).toEqual([
    ['offers_drawer_error', { tab: 'buy', code: 'first', message: 'Sold out' }],
  ]);
});
