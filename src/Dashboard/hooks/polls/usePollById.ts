/*
 * Gathers from the store what a screen needs to know about one poll: its record, its voters, the
 * user's answer and whether to show results. The answer may come from the server, from this phone
 * or from a payment.
 */
import type { UserPreview } from 'src/shared/api/userPreview';
import { useAppSelector } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { getDao, getLocalAnswer } from '../../store/polls/daoSelectors';
import { getPaidOption, getPaidVote } from '../../store/polls/votePayment';
import { hasEnded } from '../../store/polls/daysTillEnd';

/**
 * One shared list, so that the reference stays equal between renders.
 */
const NOBODY: UserPreview[] = [];

export function usePollById(id: Id) {
  const entry = useAppSelector((state) =>
    Object.values(getDao(state).polls).find(({ poll }) => isSameId(poll.id, id)),
  );
  const poll = entry?.poll;
  const localAnswer = useAppSelector(getLocalAnswer(id));
  const paidVote = useAppSelector(getPaidVote(id));
  const paidOption = getPaidOption(paidVote);
  const paidAnswer = paidOption === undefined ? undefined : { option_id: paidOption, created_at: 0 };
  // The server's word wins, then the local answer, then the option read from the payment.
  const answer = entry?.remoteAnswer ?? localAnswer ?? paidAnswer;
  // A paid vote counts even if its option can't be told; `answer` is then undefined, and no result
  // is marked as the user's.
  const isAnswered = answer !== undefined || paidVote !== undefined;
  const isExpired = !poll || hasEnded(poll);
  return {
    poll,
    answeredUsers: entry?.answeredUsers ?? NOBODY,
    answer,
    isAnswered,
    isExpired,
    showResults: poll !== undefined && (isAnswered || isExpired),
  };
}
