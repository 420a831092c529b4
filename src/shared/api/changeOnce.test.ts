import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { sleep } from 'src/utils/sleep';
import { changeOnce } from './changeOnce';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const refused = { errors: [{ code: 'not_enough_energy', status: 422 }] };
const lost = new Error('Network request failed');
const unreadable = Promise.reject(new Error('No answer'));
unreadable.catch(() => undefined);
const missing = Promise.reject({ errors: [{ code: 'not_found', status: 404 }] });
missing.catch(() => undefined);

const session = { isCurrent: () => true };

/** What the reads after a failure tell one after another; the last one again and again. */
const reads = (time: number, ...answers: unknown[]) =>
  jest.fn(async () => {
    await sleep(time);
    return (answers.length > 1 ? answers.shift() : answers[0]) as string | undefined;
  });

it.each([
  ['a refusal of a copy', 0, refused, ['made'], 'made', 1],
  ['a real refusal, after one read', 0, refused, [undefined, 'made'], refused, 1],
  ['a refusal, once it can be read', 0, refused, [unreadable, undefined], refused, 2],
  ['a refusal about what does not exist', 0, refused, [missing], refused, 1],
  ['a lost answer, once the change shows', 0, lost, [null, unreadable, undefined, 'made'], 'made', 4],
  ['a request that never arrived, after several reads', 0, lost, [undefined], lost, 10],
  ['a request that never arrived, though reads are slow', 2000, lost, [unreadable, undefined], lost, 11],
  ['what nobody can read', 0, lost, [unreadable], new UnknownOutcomeError(), 15],
  ['what nobody can read for long', 2000, lost, [unreadable], new UnknownOutcomeError(), 5],
])('tells %s', async (_, time, failure, answers, end, count) => {
  const send = jest.fn().mockRejectedValue(failure);
  const find = reads(time, ...answers);
  const outcome = changeOnce(session, send, find).catch((error: unknown) => error);
  await jest.runAllTimersAsync();
  expect(await outcome).toEqual(end);
  expect([send.mock.calls.length, find.mock.calls.length]).toEqual([1, count]);
});

it('reads nothing in the name of the next user', async () => {
  const find = reads(0, 'made');
  const change = changeOnce({ isCurrent: () => false }, () => Promise.reject(lost), find);
  await expect(change).rejects.toBeInstanceOf(UnknownOutcomeError);
  expect(find).not.toHaveBeenCalled();
});
