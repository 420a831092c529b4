import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { changeOnce } from './changeOnce';

jest.mock('src/utils/sleep', () => ({ sleep: () => Promise.resolve() }));

const refused = { errors: [{ code: 'not_enough_energy', status: 422 }] };
const lost = new Error('Network request failed');
const unreadable = Promise.reject(new Error('No answer'));
unreadable.catch(() => undefined);
const missing = Promise.reject({ errors: [{ code: 'not_found', status: 404 }] });
missing.catch(() => undefined);

const session = { isCurrent: () => true };

/** What the reads after a failure tell one after another; the last one again and again. */
const reads = (...answers: unknown[]) =>
  jest.fn(async () => (answers.length > 1 ? answers.shift() : answers[0]) as string | undefined);

it.each([
  ['a refusal of a copy', refused, ['made'], 'made', 1],
  ['a real refusal, after one read', refused, [undefined, 'made'], refused, 1],
  ['a refusal, once it can be read', refused, [unreadable, undefined], refused, 2],
  ['a refusal about what does not exist', refused, [missing], refused, 1],
  ['a lost answer, once the change shows', lost, [null, unreadable, undefined, 'made'], 'made', 4],
  ['a request that never arrived, after several reads', lost, [undefined], lost, 10],
  ['what nobody can read', lost, [unreadable], new UnknownOutcomeError(), 15],
])('tells %s', async (_, failure, answers, end, count) => {
  const send = jest.fn().mockRejectedValue(failure);
  const find = reads(...answers);
  const outcome = await changeOnce(session, send, find).catch((error: unknown) => error);
  expect(outcome).toEqual(end);
  expect([send.mock.calls.length, find.mock.calls.length]).toEqual([1, count]);
});

it('reads nothing in the name of the next user', async () => {
  const find = reads('made');
  const change = changeOnce({ isCurrent: () => false }, () => Promise.reject(lost), find);
  await expect(change).rejects.toBeInstanceOf(UnknownOutcomeError);
  expect(find).not.toHaveBeenCalled();
});
