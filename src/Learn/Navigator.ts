import { createStack } from 'src/shared/navigation/createStack';
import { oneForAll } from 'src/shared/navigation/screenIds';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested } from 'src/shared/navigation/types';
import type { Id } from 'src/utils/ids';

export type LessonParams = {
  /** A new time stamp begins the lesson anew. */
  Lesson: { id: Id; forceResetTimestamp?: number };
  Quiz: undefined;
  Results: undefined;
  Summary: { id: Id };
};

export type QuestParams = {
  Quest: { id: Id };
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
  Lesson: { load: () => import('./screens/Lesson'), getId: oneForAll },
  Quiz: { load: () => import('./screens/Quiz') },
  Results: { load: () => import('./screens/Results'), options: slideUp },
  Summary: {
    load: () => import('./screens/Summary'),
    options: { animation: 'fade_from_bottom' },
    getId: oneForAll,
  },
});

export const QuestNavigator = createStack<QuestParams>('Learn', {
  Quest: { load: () => import('./screens/Quest'), getId: oneForAll },
});

export const Navigator = createStack<LearnParams>('Learn', {
  Learn: { load: () => import('./screens/Learn') },
  Quests: { load: () => import('./screens/Quests') },
  LessonNavigator: { component: LessonNavigator, options: slideUp },
  QuestNavigator: { component: QuestNavigator, options: slideUp },
});
