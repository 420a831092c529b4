/*
 * Tests the poll and topic hooks together with the store and the requests behind them. `start`
 * mounts the loading hooks and the hooks under test as one, waits for the data, and hands over the
 * tools to go on. Each test then changes the store or the planned responses, reads
 * `result.current`, and at the end unmounts before it closes the sandbox.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { hooks } from '../../startUp/polls';
import { daoActions } from '../../store/polls/daoSlice';
import { getPoll } from '../../store/polls/pollRequests';
import { useDashboardTopics, useDashboardVotes } from './useDao';
import { usePollById } from './usePollById';
import { useTopicById } from './useTopicById';

async function start() {
  const wallet = await startWallet();
  const mounted = mountHook(wallet.store, () => {
    // Calling hooks in a loop works because the list is the same at each render.
    hooks.forEach((load) => load());
    const cards = [...useDashboardVotes(), ...useDashboardTopics()];
    // One id is text and one a number: the hooks have to find a record by either.
    return { cards, open: usePollById('8'), past: usePollById(7), topic: useTopicById('3') };
  });
  const { result, waitFor } = mounted;
  // Polls and topics load separately, so this waits for cards of both and for the past poll, which
  // has no card.
  await waitFor(() =>
    expect(result.current).toMatchObject({ cards: ['8', '9', '3'], past: { poll: { id: 7 } } }),
  );
  return { ...wallet, ...mounted };
}

it('knows which polls are open, and keeps a vote that the server has not seen yet', async () => {
  const { sandbox, store, result, act, unmount } = await start();
  expect(result.current).toMatchObject({
    open: { isAnswered: false, isExpired: false, showResults: false },
    past: { isAnswered: true, isExpired: true, showResults: true },
    topic: { daysLeft: 19, isAnswered: false, repliesCount: 5127 },
  });

  await act(async () => {
    store.dispatch(daoActions.setLocalAnswer({ pollId: 8, answer: { option_id: 81, created_at: 0 } }));
    // Fetches the poll again after the local answer is set: the fresh record must not wipe it out.
    await store.dispatch(getPoll({ id: '8' }));
  });
  expect(result.current.open).toMatchObject({ answer: { option_id: 81 }, showResults: true });
  unmount();
  sandbox.close();
});

it('tries a failed page of replies again, and stops after one that names no next', async () => {
  const { sandbox, control, result, act, unmount } = await start();
  const page = (id: number, meta: object) => ({ status: 200, body: { data: { replies: [{ id }] }, meta } });
  // Planned before the first call, in the order in which the requests will use them up.
  for (const plan of [page(1, { next_page: 2 }), { status: 500 }, page(2, { median_response_value: 4 })]) {
    await control('POST answers', { match: 'replies', ...plan });
  }
  // Four calls make three requests: page 1, page 2 which fails, page 2 again, and then none, as
  // the last response named no next page. Each call is awaited, since one made during another is
  // dropped.
  for (let call = 0; call < 4; call++) await act(() => result.current.topic.loadReplies());

  expect(result.current.topic).toMatchObject({ replies: [{ id: 1 }, { id: 2 }], medianValue: 4 });
  expect(await control('GET requests?match=replies')).toHaveLength(3);
  unmount();
  sandbox.close();
});
