import { loadCore } from 'src/testing/loadCore';
import { startServer } from 'src/testing/startServer';
import { FRESH } from './fresh';
import { isOnboardingDue, onboardingApi } from './onboardingApi';

it('shows an introduction no more that was closed while the marks were being read', async () => {
  const server = await startServer(({ method }) =>
    method === 'GET' ? { body: { data: { items: [] } }, delay: 200 } : { status: 500 },
  );
  const { store } = await loadCore({ apiHost: server.address });
  const { getOnboardingStatus, postOnboardingFeature } = onboardingApi.endpoints;
  const isDue = () => isOnboardingDue(getOnboardingStatus.select()(store.getState()).data, 'defi_jars');
  const read = () => store.dispatch(getOnboardingStatus.initiate(undefined, FRESH));

  await read();
  expect(isDue()).toBe(true);
  const reading = read();
  const closing = postOnboardingFeature.initiate({ feature: 'defi_jars', reason: 'completed' });
  const seen: boolean[] = [];
  void store.dispatch(closing);
  store.subscribe(() => seen.push(isDue()));
  await reading;
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(new Set(seen)).toEqual(new Set([false]));

  // The server has not taken the mark, and decides from its next answer on.
  await read();
  expect(isDue()).toBe(true);
  server.close();
});
