/*
 * Joins what the store holds on one topic with the reply the user has paid for, and loads further
 * replies page by page. `loadReplies` returns no replies: they reach the caller through the store,
 * and the hook itself keeps only its place in the paging.
 */
import { useCallback, useRef, useState } from 'react';
import { FRESH } from 'src/shared/api/fresh';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { getDao } from '../../store/polls/daoSelectors';
import { daysTillEnd, hasEnded } from '../../store/polls/daysTillEnd';
import type { TopicReply } from '../../store/polls/records';
import { getReplyNote, getSentReply } from '../../store/polls/topicPayment';
import { topicsApi } from '../../store/polls/topicsApi';

const NO_REPLIES: TopicReply[] = [];

export function useTopicById(id: Id) {
  const entry = useAppSelector((state) =>
    Object.values(getDao(state).topics).find(({ topic }) => isSameId(topic.id, id)),
  );
  const topic = entry?.topic;
  const note = useAppSelector(getReplyNote(id));
  const listed = entry?.myReplies ?? NO_REPLIES;
  const sent = getSentReply(note);
  // Once the list holds the sent reply, it is no longer added on top, or it would show twice.
  const isListed = sent && listed.some((reply) => isSameId(reply.id, sent.id));
  const myReplies = sent && !isListed ? [sent, ...listed] : listed;
  return {
    topic,
    replies: entry?.replies ?? NO_REPLIES,
    myReplies,
    medianValue: entry?.medianValue ?? 0,
    averageValue: entry?.averageUsd,
    repliesCount: entry?.totalReplies ?? topic?.replies_count ?? 0,
    isAnswered: myReplies.length > 0 || note?.state === 'paid',
    daysLeft: daysTillEnd(topic),
    isExpired: hasEnded(topic),
    ...useReplyPaging(id),
  };
}

function useReplyPaging(id: Id) {
  const dispatch = useAppDispatch();
  const [loadingReplies, setLoadingReplies] = useState(false);
  // A ref changes at once, while state waits for the next render: two calls in a row would both
  // find it idle and load the same page.
  const isBusy = useRef(false);
  /** Null after the last page. */
  const next = useRef<{ id: Id; page: Id | null }>(undefined);

  const loadReplies = useCallback(async () => {
    // Undefined asks for the first page, null means there are no more. The place belongs to one
    // topic, so another `id` starts from the beginning.
    const page = next.current?.id === id ? next.current.page : undefined;
    if (isBusy.current || page === null) return;
    isBusy.current = true;
    setLoadingReplies(true);
    const { data, isSuccess } = await dispatch(
      topicsApi.endpoints.getTopicReplies.initiate({ id, page, per_page: 10 }, FRESH),
    );
    // After a failure the place stays as it was, and the next call asks for the same page again.
    if (isSuccess) next.current = { id, page: data.next_page || null };
    isBusy.current = false;
    setLoadingReplies(false);
  }, [dispatch, id]);

  return { loadReplies, loadingReplies };
}
