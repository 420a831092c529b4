import type { RootState } from 'src/App/store/rootReducer';
import type { Id } from 'src/utils/ids';

export const getDao = (state: RootState) => state.polls;

export const getLocalAnswer = (pollId: Id) => (state: RootState) => getDao(state).polls[pollId]?.localAnswer;
export const getIsVoteProposalRead = (pollId: Id) => (state: RootState) =>
  getDao(state).polls[pollId]?.isVoteProposalRead;
export const getLastBotheringTime = (pollId: Id) => (state: RootState) =>
  getDao(state).lastBotheringTimes?.[pollId];
export const getIsTopicProposalRead = (topicId: Id) => (state: RootState) =>
  getDao(state).topics[topicId]?.isProposalRead;
