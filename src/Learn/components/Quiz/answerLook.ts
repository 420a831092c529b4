export enum AnswerState {
  NORMAL,
  SELECTED,
  CORRECT,
  WRONG,
}

export enum AnswerPosition {
  SINGLE,
  FIRST,
  MIDDLE,
  LAST,
}

/** Only the selected answer ever changes its look: the right one is not given away. */
export function getAnswerState(isSelected: boolean, isCorrect: boolean | undefined): AnswerState {
  if (!isSelected) return AnswerState.NORMAL;
  if (isCorrect === undefined) return AnswerState.SELECTED;
  return isCorrect ? AnswerState.CORRECT : AnswerState.WRONG;
}

export function getAnswerPosition(index: number, count: number): AnswerPosition {
  if (count === 1) return AnswerPosition.SINGLE;
  if (index === 0) return AnswerPosition.FIRST;
  return index === count - 1 ? AnswerPosition.LAST : AnswerPosition.MIDDLE;
}
