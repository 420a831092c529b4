import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

it('pages one list for all its views, with no lesson missing or twice', async () => {
  const { sandbox, store, control } = await startWallet();
  const { useLessons } = await import('./useLessons');
  const { result, act, waitFor, unmount } = await mountHook(
    store,
    () => [useLessons(), useLessons()] as const,
  );
  const ids = () => result.current[0].lessons.map(({ id }) => id);
  await waitFor(() => expect(result.current.map(({ loading }) => loading)).toEqual([false, false]), {
    timeout: 9000,
  });
  expect(ids()).toEqual([41, 42, 43]);

  await act(() => Promise.all(result.current.map(({ load }) => load())));
  expect(ids()).toEqual([41, 42, 43, 45]);

  await control('DELETE requests');
  await act(() => result.current[0].load());
  expect(await control('GET requests?match=lessons')).toEqual([]);

  await act(() => result.current[1].refresh());
  expect(ids()).toEqual([41, 42, 43]);
  await act(() => result.current[0].load());
  expect(ids()).toEqual([41, 42, 43, 45]);
  unmount();
  sandbox.close();
});

it('writes a quiz’s attempts into its own lesson, whichever is open by then', async () => {
  const { sandbox, store, control } = await startWallet();
  const { answerToQuiz, getLesson, getLessons } = await import('../store/learnRequests');
  await store.dispatch(getLessons({}));
  await store.dispatch(getLesson({ id: '42' }));
  const attempts = [{ state: 'passed' }];
  await control('POST answers', { match: 'attempts', status: 200, body: { data: { id: '41', attempts } } });
  await store.dispatch(answerToQuiz({ quizId: 'quiz-41', answers: { '41-q': 1 } }));
  sandbox.close();

  const { lessons, selectedLesson } = store.getState().learn;
  expect(lessons.map((lesson) => lesson.attempts)).toEqual([attempts, [], []]);
  expect(selectedLesson).toMatchObject({ id: 42, attempts: [] });
});
