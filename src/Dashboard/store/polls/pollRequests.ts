import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import type { UserPreview } from 'src/shared/api/userPreview';
import type { Id } from 'src/utils/ids';
import type { PollAnswer, PollRecord } from './records';

export interface PollData {
  poll?: PollRecord;
  answered_users?: UserPreview[];
  /** The user's own vote. */
  answer?: PollAnswer | null;
}

export const getPolls = createApiThunk('api/getPolls', async () => {
  return (await httpClient.get<Envelope<{ polls?: { id: Id }[] } | null>>(path`/api/v1/polls.json`)).data;
});

export const getPoll = createApiThunk('api/getPoll', async ({ id }: { id: Id }) => {
  return (await httpClient.get<Envelope<PollData | null>>(path`/api/v1/polls/${id}`)).data;
});
