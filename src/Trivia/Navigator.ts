import type { StackNavigationOptions } from '@react-navigation/stack';
import { createStack } from 'src/shared/navigation/createStack';
import { fade } from 'src/shared/navigation/transitions';

interface Round {
  /** The place of the round's question, counted from 0. */
  index?: number;
}

/** Each screen takes the place of the one before, so that going back always leaves trivia. */
export type TriviaParams = {
  /** With `isFromHome`, closing trivia leads back to the home screen, though the play hub holds it. */
  TriviaRoot: { isFromHome?: boolean } | undefined;
  Trivia: undefined;
  Loading: Round | undefined;
  Quiz: Round | undefined;
  Summary: undefined;
};

declare global {
  namespace ReactNavigation {
    // The lessons have a "Quiz" and a "Summary" too.
    interface RootParamList extends Pick<TriviaParams, 'TriviaRoot'> {}
  }
}

const atOnce: StackNavigationOptions = { animation: 'none' };

export const Navigator = createStack<TriviaParams>('Trivia', {
  TriviaRoot: { load: () => import('./screens/TriviaRoot') },
  // It takes the place of the loader, which has just come in itself.
  Trivia: { load: () => import('./screens/Trivia'), options: fade },
  Loading: { load: () => import('./screens/Loading'), options: atOnce },
  Quiz: { load: () => import('./screens/Quiz'), options: atOnce },
  Summary: { load: () => import('./screens/Summary'), options: atOnce },
});
