/*
 * Adds the requests for topics and their replies to rozivApi, and makes the purpose and the mark
 * that tie a reply to its payment note. sendReply posts through replyOnTopic, puts the mark in the
 * note and then reads the topic again. When that reading lists a reply with the same mark, the
 * note is settled, so both sides must derive the mark through getReplyMark.
 */
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import {
  getPaymentRecord,
  paymentNotesActions,
  type PaymentPurpose,
} from 'src/shared/payments/paymentNotesSlice';
import type { RootState } from 'src/App/store/rootReducer';
import { getAccountMark } from 'src/utils/getAccountMark';
import type { Id } from 'src/utils/ids';
import type { ReplyAnswer, TopicRecord, TopicReply } from './records';

/** The purpose under which the stake of a reply is noted. */
export const getReplyPurpose = (topicId: Id): PaymentPurpose => `topic/${topicId}`;

/**
 * The id is turned into text first, so 7 and "7" give the same mark.
 */
export const getReplyMark = (replyId: Id): number => getAccountMark(String(replyId));

export interface TopicData {
  topic: TopicRecord;
  /** The user's own. */
  replies?: TopicReply[];
}

export interface RepliesData {
  replies?: TopicReply[];
  specific_data?: {
    academic_research_data?: { median_usd?: number; average_usd?: number; total_replies?: number };
  };
}

export interface RepliesMeta {
  median_response_value?: number;
  next_page?: Id | null;
}

interface RepliesPage {
  replies: TopicReply[];
  median_value?: number;
  average_usd?: number;
  total_replies?: number;
  next_page?: Id | null;
}

export const topicsApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getTopics: build.query<{ id: Id }[], void>({
      query: () => path`dao/topics`,
      transformResponse: (answer: { topics?: { id: Id }[] } | null) => answer?.topics ?? [],
    }),
    getTopic: build.query<TopicData | null, { id: Id }>({
      query: ({ id }) => path`dao/topics/${id}`,
      async onQueryStarted({ id }, { dispatch, getState, queryFulfilled }) {
        // A failed request counts as no replies, so it settles nothing. The note is looked up only
        // after this wait, so a mark added while the request was running is taken into account.
        const own = (await queryFulfilled.catch(() => undefined))?.data?.replies ?? [];
        const purpose = getReplyPurpose(id);
        const mark = getPaymentRecord(purpose)(getState() as RootState)?.mark;
        // The server lists what was paid for. Notes of an older build don't tell which reply that was.
        const isListed =
          mark === undefined ? own.length > 0 : own.some((reply) => getReplyMark(reply.id) === mark);
        if (isListed) dispatch(paymentNotesActions.settled([purpose]));
      },
    }),
    /** An empty or absent page is the first. */
    getTopicReplies: build.query<RepliesPage, { id: Id; page?: Id; per_page?: number }>({
      // The id goes into the path alone; page and per_page are left over as query parameters.
      query: ({ id, ...params }) => ({ url: path`dao/topics/${id}/replies`, params }),
      transformResponse({ replies = [], specific_data }: RepliesData, meta?: RepliesMeta) {
        const research = specific_data?.academic_research_data;
        // The median in the research data wins over the one in meta, even when it is 0, because ??
        // skips only null and undefined.
        return {
          replies,
          median_value: research?.median_usd ?? meta?.median_response_value,
          average_usd: research?.average_usd,
          total_replies: research?.total_replies,
          next_page: meta?.next_page,
        };
      },
    }),
    replyOnTopic: build.mutation<TopicReply, { id: Id; answers: ReplyAnswer<Id>[] }>({
      query: ({ id, answers }) => ({
        url: path`dao/topics/${id}/replies`,
        method: 'POST',
        data: { answers },
      }),
      // Unwrapped here, so that sendReply gets the id, state and confirm_args directly.
      transformResponse: ({ reply }: { reply: TopicReply }) => reply,
    }),
  }),
});
