/*
 * Defines the assistant's stack: the parameters of its screens and how each is loaded. Screens are
 * imported when needed, and those showing a question or answer are told apart by its id.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { oneForEach } from 'src/shared/navigation/screenIds';
import type { Id } from 'src/utils/ids';

/** The names that no other feature has. */
type OwnParams = {
  RozivAiRoot: undefined;
  QuestionInput: undefined;
  QuestionSubmit: { text: string };
  Answers: { questionId: Id };
  Answer: { questionId: Id; answerId: Id };
  PastAnswers: { questionId: Id };
  PastQuestion: { text: string };
};

/**
 * Onboarding and History are added for this stack alone and stay out of the global list, where
 * such common names could clash.
 */
export type RozivAiParams = OwnParams & {
  Onboarding: undefined;
  History: undefined;
};

/**
 * Merges the feature's own names into React Navigation's global list, so that navigate checks them
 * and their parameters from anywhere in the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends OwnParams {}
  }
}

export const Navigator = createStack<RozivAiParams>('RozivAi', {
  RozivAiRoot: { load: () => import('./screens/RozivAiRoot') },
  Onboarding: { load: () => import('./screens/Onboarding') },
  QuestionInput: { load: () => import('./screens/QuestionInput') },
  // Opened again, it would ask and charge anew.
  QuestionSubmit: { load: () => import('./screens/QuestionSubmit'), neverSaved: 'whileOpen' },
  Answers: { load: () => import('./screens/Answers'), getId: oneForEach('questionId') },
  Answer: { load: () => import('./screens/Answer'), getId: oneForEach('answerId') },
  History: { load: () => import('./screens/History') },
  PastAnswers: { load: () => import('./screens/PastAnswers'), getId: oneForEach('questionId') },
  PastQuestion: { load: () => import('./screens/PastQuestion') },
});
