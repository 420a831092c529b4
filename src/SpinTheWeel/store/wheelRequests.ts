import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Wheel } from './records';

interface Reading {
  /** Looks what became of a change whose answer is lost. If this read fails too, the record stays as it is. */
  isCheck: boolean;
}

export const getWheel = createApiThunk<Envelope<Wheel>, Reading | void>(
  'api/getWheel',
  async () => (await httpClient.get<Envelope<Wheel>>(path`/api/v1/wheel.json`)).data,
);

export const spinWheel = createApiThunk(
  'api/spinWheel',
  async () => (await httpClient.post<Envelope<Wheel>>(path`/api/v1/wheel/spin.json`)).data,
);

export const stwApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    redeemReward: build.mutation<Wheel, void>({
      query: () => ({ url: path`wheel/redeem`, method: 'POST' }),
    }),
  }),
});
