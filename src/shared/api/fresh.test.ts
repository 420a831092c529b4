import { configureStore } from '@reduxjs/toolkit';
import type { AppDispatch } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { FRESH, keepChange, readAfterChange } from './fresh';
import { rozivApi } from './rozivApi';

const READING_TIME = 50;

/** A server with a list, of which an answer tells what was there when the question came. */
function startReader() {
  const server = { list: ['old'], questions: 0 };
  const api = rozivApi.enhanceEndpoints({ addTagTypes: ['List'] }).injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      read: build.query<string[], void>({
        async queryFn() {
          server.questions++;
          const data = server.list;
          await sleep(READING_TIME);
          return { data };
        },
        keepUnusedDataFor: 0,
        providesTags: ['List'],
      }),
    }),
  });
  const store = configureStore({
    reducer: { rozivApi: api.reducer },
    middleware: (getDefault) => getDefault().concat(api.middleware),
  });
  const dispatch = store.dispatch as unknown as AppDispatch;
  return { server, api, dispatch, query: api.endpoints.read };
}

it('a fresh reading gets its answer although the last one is dropped meanwhile', async () => {
  const { api, dispatch } = startReader();
  const read = () => dispatch(api.endpoints.read.initiate(undefined, FRESH) as never);
  await read();
  await expect(read()).resolves.toMatchObject({ data: ['old'], isSuccess: true });
});

it('what is read after a change is never from before it', async () => {
  const { server, api, dispatch, query } = startReader();
  const before = dispatch(readAfterChange(query, undefined));
  server.list = ['new'];
  const after = [1, 2].map(() => dispatch(readAfterChange(query, undefined)));
  await expect(before).resolves.toMatchObject({ data: ['old'] });
  for (const reading of after) {
    await expect(reading).resolves.toMatchObject({ data: ['new'] });
    await expect(reading.unwrap()).resolves.toEqual(['new']);
  }
  expect(server.questions).toBe(2);

  // Whoever logs out has nothing more to ask.
  void dispatch(readAfterChange(query, undefined));
  const late = dispatch(readAfterChange(query, undefined));
  dispatch(api.util.resetApiState());
  await expect(late.unwrap()).rejects.toMatchObject({ name: 'AbortError' });
  expect(server.questions).toBe(3);
});

it('what is read after a change is new also when that drops the earlier answer from the cache', async () => {
  const { server, api, dispatch, query } = startReader();
  void dispatch(readAfterChange(query, undefined));
  server.list = ['new'];
  dispatch(api.util.invalidateTags(['List']));
  await expect(dispatch(readAfterChange(query, undefined))).resolves.toMatchObject({ data: ['new'] });
});

it('a change to a cached answer outlives a reading from before it', async () => {
  const { api, dispatch, query } = startReader();
  const read = () => dispatch(api.endpoints.read.initiate(undefined) as never) as Promise<{ data: string[] }>;
  await read();
  const reading = dispatch(readAfterChange(query, undefined));
  const change = () => dispatch(api.util.updateQueryData('read', undefined, () => ['changed']) as never);
  await dispatch(keepChange(query, undefined, change));
  await reading;
  expect((await read()).data).toEqual(['changed']);
});
