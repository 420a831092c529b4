import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type TriviaParams = {
  TriviaRoot: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TriviaParams {}
  }
}

export const Navigator = createStack<TriviaParams>('Trivia', {
  TriviaRoot: notBuilt,
});
