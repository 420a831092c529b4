/*
 * Runs the learn requests and the paging hook against a sandbox whose answers are planned through
 * `control`, then checks what the slice holds. The cases are shared paging, answers that come late
 * or for a lesson that isn't open, and requests that were carried out although their answer told
 * of a failure. Each test starts its own wallet and closes its sandbox.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import {
  acceptQuest,
  answerToQuiz,
  getLesson,
  getLessons,
  getQuest,
  getQuestHints,
} from '../store/learnRequests';
import { useLessons } from './useLessons';

it('pages one list for all its views, with no lesson missing or twice', async () => {
  const { sandbox, store, control } = await startWallet();
  // Two views in one tree share the list and the cursor of the store, but each has its own busy
  // flag.
  const { result, act, waitFor, unmount } = mountHook(store, () => [useLessons(), useLessons()] as const);
  const ids = () => result.current[0].lessons.map(({ id }) => id);
  await waitFor(() => expect(result.current.map(({ loading }) => loading)).toEqual([false, false]));
  // Both views have asked for the first page by now, yet its three lessons are held once.
  expect(ids()).toEqual([41, 42, 43]);

  // Both calls start from the same cursor and so ask for the same page; 44 and 45 must still be
  // added only once.
  await act(() => Promise.all(result.current.map(({ load }) => load())));
  expect(ids()).toEqual([41, 42, 43, 44, 45]);

  // Empties the log of requests, so that the check below sees only what the next `load` sends. The
  // list has ended, so that must be nothing.
  await control('DELETE requests');
  await act(() => result.current[0].load());
  expect(await control('GET requests?match=lessons')).toEqual([]);

  // A refresh by the second view cuts the list back to its first page. The first view then goes on
  // from the new cursor, though it had reached the end before.
  await act(() => result.current[1].refresh());
  expect(ids()).toEqual([41, 42, 43]);
  await act(() => result.current[0].load());
  expect(ids()).toEqual([41, 42, 43, 44, 45]);
  unmount();
  sandbox.close();
});

it('writes a quiz’s attempts into its own lesson, whichever is open by then', async () => {
  const { sandbox, store, control } = await startWallet();
  await store.dispatch(getLessons({}));
  await store.dispatch(getLesson({ id: '42' }));
  const attempts = [{ state: 'passed' }];
  // The answer names lesson 41, as a string, while 42 is the open lesson. The attempts must reach
  // the 41 in the list and leave the open one alone.
  await control('POST answers', { match: 'attempts', status: 200, body: { data: { id: '41', attempts } } });
  await store.dispatch(answerToQuiz({ quizId: 'quiz-41', answers: { '41-q': 1 } }));
  sandbox.close();

  const { lessons, selectedLesson } = store.getState().learn;
  expect(lessons.map((lesson) => lesson.attempts)).toEqual([attempts, [], []]);
  expect(selectedLesson).toMatchObject({ id: 42, attempts: [] });
});

it('shows the lesson and the quest that were opened last, however late an earlier answer comes', async () => {
  const { sandbox, store, control } = await startWallet();
  const quest = (id: string) => ({ quest: { id }, task_containers: [] });
  const plan = (match: string, data: unknown, delayMs = 0) =>
    control('POST answers', { match, delayMs, status: 200, body: { data } });
  // These answers take 2000 ms, so those for lesson 42 and quest 'b' arrive first although they
  // are asked for later.
  await plan('lessons/41', { id: 41 }, 2000);
  await plan('quests/a/accepted', quest('a'), 2000);
  await plan('quests/a/hints', [{ task_id: 'a', hints: [] }], 2000);
  await plan('quests/a.json', quest('a'), 2000);
  await plan('quests/b.json', quest('b'));

  const { dispatch } = store;
  const early = [
    dispatch(getLesson({ id: 41 })),
    dispatch(getQuest({ id: 'a' })),
    dispatch(acceptQuest({ id: 'a' })),
    dispatch(getQuestHints({ id: 'a' })),
  ];
  await Promise.all([dispatch(getLesson({ id: '42' })), dispatch(getQuest({ id: 'b' }))]);
  const answers = await Promise.all(early);
  sandbox.close();

  // The early requests did succeed, so it is the slice that must pass over their answers; a
  // failure would prove nothing here.
  expect(answers.map(({ meta }) => meta.requestStatus)).toEqual(early.map(() => 'fulfilled'));
  const { selectedLesson, selectedQuestContainer, selectedQuestContainerHints } = store.getState().learn;
  expect(selectedLesson?.id).toBe(42);
  expect(selectedQuestContainer?.quest.id).toBe('b');
  expect(selectedQuestContainerHints).toBeUndefined();
});

it('keeps a quest that no list holds while it is read anew, also when that fails', async () => {
  const { sandbox, store, control } = await startWallet();
  const read = () => store.dispatch(getQuest({ id: 'a' }));
  const body = { data: { quest: { id: 'a' }, task_containers: [] } };
  await control('POST answers', { match: 'quests/a.json', status: 200, body });
  await read();
  // The second read fails, and the quest from the first must outlast it.
  await control('POST answers', { match: 'quests/a.json', status: 500 });
  await read();
  sandbox.close();
  expect(store.getState().learn.selectedQuestContainer?.quest.id).toBe('a');
});

const refused = { status: 422, body: { errors: [{ code: 'late', status: 422 }] } };

it('a wrong answer uses up one attempt, though its verdict was lost and it is checked again', async () => {
  const { sandbox, store, control } = await startWallet();
  const { httpClient } = await import('src/shared/api/httpClient');
  await store.dispatch(getLesson({ id: 41 }));
  const check = () => store.dispatch(answerToQuiz({ quizId: 'quiz-41', answers: { '41-q1': 2 } })).unwrap();
  // `carriedOut` makes the sandbox record the attempt although it answers 502. The check must then
  // find that attempt instead of failing or sending another.
  await control('POST answers', { match: 'attempts', status: 502, carriedOut: true });
  expect((await check()).data.attempts).toMatchObject([{ state: 'failed' }]);

  // Nobody could tell how this one was judged.
  const answers = [{ question_id: '41-q1', answer_id: 2 }];
  // Posts past the thunk, so the store doesn't know of this second attempt. The next check comes
  // back with 2 attempts, having taken this one as its own; only the check after it makes a third.
  await httpClient.post('/api/v1/lesson_quizzes/quiz-41/attempts.json', { answers });
  expect((await check()).data.attempts).toHaveLength(2);
  expect((await check()).data.attempts).toHaveLength(3);
  sandbox.close();
});

it('a quest that was started is told as such, whatever became of the answer', async () => {
  const { sandbox, store, control } = await startWallet();
  const start = () => store.dispatch(acceptQuest({ id: 7 })).unwrap();
  // The same refusal is given twice. Where the quest wasn't started the error comes through; where
  // it was, the thunk resolves with the active quest.
  await control('POST answers', { match: 'accepted', ...refused });
  await expect(start()).rejects.toEqual(refused.body);
  await control('POST answers', { match: 'accepted', ...refused, carriedOut: true });
  expect((await start()).data.progress?.state).toBe('active');
  sandbox.close();
});
