import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested } from 'src/shared/navigation/types';

export type LessonParams = {
  Lesson: { id: number | string; forceResetTimestamp?: number };
};

export type QuestParams = {
  Quest: { id: number | string };
};

export type LearnParams = {
  Learn: undefined;
  Quests: undefined;
  LessonNavigator: Nested<LessonParams>;
  QuestNavigator: Nested<QuestParams>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends LessonParams, QuestParams, LearnParams {}
  }
}

export const LessonNavigator = createStack<LessonParams>('Learn', {
  Lesson: notBuilt,
});

export const QuestNavigator = createStack<QuestParams>('Learn', {
  Quest: notBuilt,
});

export const Navigator = createStack<LearnParams>('Learn', {
  Learn: notBuilt,
  Quests: notBuilt,
  LessonNavigator: { component: LessonNavigator, options: slideUp },
  QuestNavigator: { component: QuestNavigator, options: slideUp },
});
