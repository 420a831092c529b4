import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Id } from 'src/utils/ids';
import type { ReplyAnswer, TopicRecord, TopicReply } from './records';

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
    getTopic: build.query<TopicData | null, { id: Id }>({ query: ({ id }) => path`dao/topics/${id}` }),
    /** An empty or absent page is the first. */
    getTopicReplies: build.query<RepliesPage, { id: Id; page?: Id; per_page: number }>({
      query: ({ id, ...params }) => ({ url: path`dao/topics/${id}/replies`, params }),
      transformResponse({ replies = [], specific_data }: RepliesData, meta?: RepliesMeta) {
        const research = specific_data?.academic_research_data;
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
      transformResponse: ({ reply }: { reply: TopicReply }) => reply,
    }),
  }),
});
