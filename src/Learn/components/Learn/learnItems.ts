/*
 * Defines the rows of the hub's list and puts them in order: quests first if wanted, then the
 * lessons under their heading.
 */
import type { Lesson } from '../../store/records';

/** The kinds of rows in the hub's list. */
export const LearnItemType = {
  QUESTS_HEADER: 'quests_header',
  QUESTS: 'quests',
  LESSONS_HEADER: 'lessons_header',
  LESSON: 'lesson',
} as const;
export type LearnItemType = (typeof LearnItemType)[keyof typeof LearnItemType];

/**
 * Only a row of type lesson carries a lesson, so checking the type is enough for TypeScript to
 * allow access to it.
 */
export type LearnItem =
  { type: Exclude<LearnItemType, 'lesson'> } | { type: typeof LearnItemType.LESSON; lesson: Lesson };

/**
 * Two lessons give five rows with quests and three without. The lessons heading is there even when
 * there are no lessons.
 */
export function getLearnItems(lessons: Lesson[], hasQuests: boolean): LearnItem[] {
  return [
    ...(hasQuests ? [{ type: LearnItemType.QUESTS_HEADER }, { type: LearnItemType.QUESTS }] : []),
    { type: LearnItemType.LESSONS_HEADER },
    ...lessons.map((lesson) => ({ type: LearnItemType.LESSON, lesson })),
  ];
}
