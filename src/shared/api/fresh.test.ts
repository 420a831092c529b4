import { configureStore } from '@reduxjs/toolkit';
import { createApi } from '@reduxjs/toolkit/query';
import { sleep } from 'src/utils/sleep';
import { FRESH } from './fresh';

it('a fresh reading gets its answer although the last one is dropped meanwhile', async () => {
  const api = createApi({
    baseQuery: () => sleep(50).then(() => ({ data: 'answer' })),
    keepUnusedDataFor: 0,
    endpoints: (build) => ({ read: build.query<string, void>({ query: () => '' }) }),
  });
  const { dispatch } = configureStore({
    reducer: { api: api.reducer },
    middleware: (getDefault) => getDefault().concat(api.middleware),
  });
  const read = () => dispatch(api.endpoints.read.initiate(undefined, FRESH)).unwrap();
  await read();
  await expect(read()).resolves.toBe('answer');
});
