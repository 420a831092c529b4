/*
 * Takes the journal through three entries, one of them unwritable, while the network is down.
 */
import { buildSettings } from '../buildSettings';
import { readJournal, record } from './index';

test('entries are copies, go out together, and trouble stays away from the caller', () => {
  jest.useFakeTimers();
  const post = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  // `record` reads the address at each call, so setting it after the import still turns sending
  // on.
  buildSettings.journalUrl = 'https://sandbox.example/journal';

  const params = { amount: 1 };
  record({ service: 'ads', call: 'show', details: params });
  params.amount = 2;
  const endless: { self?: unknown } = {};
  // An object that holds itself makes `JSON.stringify` throw, so this entry reaches neither
  // journal nor report.
  endless.self = endless;
  record({ service: 'ads', call: 'show', details: endless });
  record({ service: 'ads', call: 'fail', details: new Error('no ad') });

  const expected = [
    { service: 'ads', call: 'show', details: { amount: 1 } },
    { service: 'ads', call: 'fail', details: { name: 'Error', message: 'no ad' } },
  ];
  expect(readJournal()).toEqual(expected);
  jest.runAllTimers();
  // Both entries fell within one delay and share its timer.
  expect(post).toHaveBeenCalledTimes(1);
  expect(JSON.parse(post.mock.calls[0]![1]!.body as string)).toEqual(expected);
});
