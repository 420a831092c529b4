/*
 * Keeps the given values in local state under their question ids and derives the answer list and
 * its completeness from them on each render.
 */
import { useState } from 'react';
import { isSameId, type Id } from 'src/utils/ids';
import type { ReplyAnswer, TopicQuestion } from '../store/polls/records';

export type Answer = ReplyAnswer<string>;

type Question = Pick<TopicQuestion, 'id' | 'type'>;

const NONE: Question[] = [];

/** One answer for each question, in their order; empty until it is given. */
export function useTopicAnswers(questions: readonly Question[] = NONE) {
  const [values, setValues] = useState<Record<string, string>>({});
  // With no questions the list is empty and isValid is true.
  const answers = questions.map(({ id, type }): Answer => ({ id, type, value: values[id] ?? '' }));
  return {
    answers,
    isValid: answers.every(({ value }) => value !== ''),
    // An unknown id changes nothing; an empty value makes its question unanswered again.
    updateAnswer(id: Id, value: string) {
      if (questions.some((question) => isSameId(question.id, id)))
        setValues((known) => ({ ...known, [id]: value }));
    },
  };
}
