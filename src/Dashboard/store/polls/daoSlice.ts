import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserPreview } from 'src/shared/api/userPreview';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Id } from 'src/utils/ids';
import { getPoll } from './pollRequests';
import type { PollAnswer, PollRecord, TopicRecord, TopicReply } from './records';
import { topicsApi } from './topicsApi';

export interface PollEntry {
  poll: PollRecord;
  answeredUsers: UserPreview[];
  remoteAnswer?: PollAnswer | null;
  /** The user's vote, until the server knows of it. */
  localAnswer?: PollAnswer;
  isVoteProposalRead?: boolean;
}

export interface TopicEntry {
  topic: TopicRecord;
  myReplies?: TopicReply[];
  /** Everybody's replies, as far as their pages were loaded. */
  replies: TopicReply[];
  /** In dollars. */
  medianValue?: number;
  averageUsd?: number;
  totalReplies?: number;
  isProposalRead?: boolean;
}

export interface DaoState {
  polls: Record<string, PollEntry>;
  topics: Record<string, TopicEntry>;
  /**
   * When the user last put away the reminder of a poll, by its id, in seconds since the epoch. It stands apart from the
   * polls, as each start begins without those.
   */
  lastBotheringTimes?: Record<string, number>;
}

const initialState: DaoState = { polls: {}, topics: {} };

const { getTopic, getTopicReplies } = topicsApi.endpoints;

/** Marks are kept for known polls and topics only. */
function update<Entry extends object>(entry: Entry | undefined, fields: Partial<Entry>) {
  if (entry) Object.assign(entry, fields);
}

export const daoSlice = createSlice({
  name: 'polls',
  initialState,
  reducers: {
    setLocalAnswer: ({ polls }, { payload }: PayloadAction<{ pollId: Id; answer: PollAnswer }>) =>
      update(polls[payload.pollId], { localAnswer: payload.answer }),
    setLastBotheringTime(state, { payload }: PayloadAction<{ pollId: Id; time: number }>) {
      state.lastBotheringTimes = { ...state.lastBotheringTimes, [payload.pollId]: payload.time };
    },
    setIsProposalRead(
      state,
      { payload }: PayloadAction<({ pollId: Id } | { topicId: Id }) & { isRead: boolean }>,
    ) {
      if ('pollId' in payload) update(state.polls[payload.pollId], { isVoteProposalRead: payload.isRead });
      else update(state.topics[payload.topicId], { isProposalRead: payload.isRead });
    },
    resetPolls(state) {
      state.polls = {};
    },
    resetTopics(state) {
      state.topics = {};
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getPoll.fulfilled, ({ polls }, { payload }) => {
        const { poll, answered_users, answer } = payload.data ?? {};
        if (!poll) return;
        polls[poll.id] = {
          ...polls[poll.id],
          poll,
          answeredUsers: answered_users ?? [],
          remoteAnswer: answer,
        };
      })
      .addMatcher(getTopic.matchFulfilled, ({ topics }, { payload, meta }) => {
        if (!payload?.topic) return;
        const { id } = meta.arg.originalArgs;
        const known = topics[id] ?? { medianValue: 0, replies: [] };
        topics[id] = { ...known, topic: payload.topic, myReplies: payload.replies };
      })
      .addMatcher(getTopicReplies.matchFulfilled, ({ topics }, { payload, meta }) => {
        const { id, page } = meta.arg.originalArgs;
        const before = page ? (topics[id]?.replies ?? []) : [];
        update(topics[id], {
          replies: [...before, ...payload.replies],
          medianValue: payload.median_value,
          averageUsd: payload.average_usd,
          totalReplies: payload.total_replies,
        });
      }),
});

export const daoActions = daoSlice.actions;
export const pollsReducer = persistSlice<DaoState>({ key: 'polls', version: 1 }, daoSlice.reducer);
