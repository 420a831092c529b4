/*
 * Reads polls over HTTP and, when a single poll comes back with the user's answer, settles the
 * payment note of that vote. Both thunks hand on the whole envelope, so a caller still has to look
 * inside its data, which may be null.
 */
import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import type { UserPreview } from 'src/shared/api/userPreview';
import { paymentNotesActions, type PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { Id } from 'src/utils/ids';
import type { PollAnswer, PollRecord } from './records';

/** The purpose under which the payment for a vote is noted. */
export const getVotePurpose = (pollId: Id): PaymentPurpose => `poll/${pollId}`;

export interface PollData {
  poll?: PollRecord;
  answered_users?: UserPreview[];
  /** The user's own vote. */
  answer?: PollAnswer | null;
}

export const getPolls = createApiThunk('api/getPolls', async () => {
  return (await httpClient.get<Envelope<{ polls?: { id: Id }[] } | null>>(path`/api/v1/polls.json`)).data;
});

export const getPoll = createApiThunk('api/getPoll', async ({ id }: { id: Id }, { dispatch }) => {
  const answer = (await httpClient.get<Envelope<PollData | null>>(path`/api/v1/polls/${id}`)).data;
  // The server has counted what was paid for.
  if (answer.data?.answer) dispatch(paymentNotesActions.settled([getVotePurpose(id)]));
  // With null data the note stays as it is, and isVoteDue, which awaits this envelope, throws that
  // the poll is over.
  return answer;
});
