import { Navigator as NftNavigator, type NftParams } from 'src/Nft/Navigator';
import { Navigator as RozivAiNavigator, type RozivAiParams } from 'src/RozivAi/Navigator';
import { Navigator as TriviaNavigator, type TriviaParams } from 'src/Trivia/Navigator';
import { createStack } from 'src/shared/navigation/createStack';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested } from 'src/shared/navigation/types';

export type PlayHubParams = {
  PlayHub: undefined;
  NftTab: Nested<NftParams>;
  TriviaNavigator: Nested<TriviaParams>;
  RozivAiNavigator: Nested<RozivAiParams>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PlayHubParams {}
  }
}

export const Navigator = createStack<PlayHubParams>(
  'PlayHub',
  {
    PlayHub: { load: () => import('./screens/PlayHub') },
    NftTab: { component: NftNavigator },
    TriviaNavigator: { component: TriviaNavigator, options: slideUp, neverSaved: 'whileOpen' },
    RozivAiNavigator: { component: RozivAiNavigator },
  },
  { loadsAhead: true },
);
