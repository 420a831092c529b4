import { startWallet } from 'src/testing/startWallet';

it('a read that is answered after a later one does not bring back how things were before', async () => {
  const { sandbox, store, control } = await startWallet();
  const { getPoll, getPolls } = await import('src/Dashboard/store/polls/pollRequests');
  const list = await store.dispatch(getPolls()).unwrap();
  const { id } = list.data!.polls![0]!;
  const before = { data: { poll: { id, title: 'Before' } } };
  await control('POST answers', { match: `polls/${id}`, delayMs: 800, status: 200, body: before });

  const late = store.dispatch(getPoll({ id })).unwrap();
  // The late request is on its way before the next one sets out.
  while ((await control<unknown[]>(`GET requests?match=polls/${id}`)).length === 0);
  const newest = await store.dispatch(getPoll({ id })).unwrap();
  expect(newest.data!.poll).not.toMatchObject({ title: 'Before' });
  expect((await late).data).toEqual(newest.data);
  sandbox.close();
});
