import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type RozivAiParams = {
  RozivAiRoot: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RozivAiParams {}
  }
}

export const Navigator = createStack<RozivAiParams>('RozivAi', {
  RozivAiRoot: notBuilt,
});
