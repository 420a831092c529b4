import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { TriviaParams } from '../Navigator';

type Replace = <Name extends keyof TriviaParams>(name: Name, params?: TriviaParams[Name]) => void;

/** Moves on within trivia, or out of it. */
export function useTriviaNavigation() {
  const { replace, goBack } = useAppNavigation();
  return { replace: replace as Replace, goBack };
}
