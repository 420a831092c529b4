import { onboardingRoutes, type OnboardingParams } from 'src/Authentication/onboardingRoutes';
import { devMenuRoutes, type DevMenuParams } from 'src/DevMenu/routes';
import { Navigator as LearnNavigator, type LearnParams } from 'src/Learn/Navigator';
import { feature_play_hub } from 'src/PlayHub/flags';
import {
  Navigator as PortfolioNavigator,
  transferRoutes,
  type PortfolioParams,
  type TransferParams,
} from 'src/Portfolio/Navigator';
import { SendNavigator, type SendParams } from 'src/Portfolio/SendNavigator';
import {
  currencyRoutes,
  tradeRoutes,
  type CurrencyParams,
  type TradeParams,
} from 'src/Portfolio/tradeRoutes';
import { Navigator as TriviaNavigator, type TriviaParams } from 'src/Trivia/Navigator';
import { createStack } from 'src/shared/navigation/createStack';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { fade, slideUp } from 'src/shared/navigation/transitions';
import type { Nested } from 'src/shared/navigation/types';
import { pollRoutes, type PollParams } from './navigation/pollRoutes';
import { securityRoutes, type SecurityParams } from './navigation/securityRoutes';

export type HomeParams = OnboardingParams &
  TransferParams &
  TradeParams &
  CurrencyParams &
  SecurityParams &
  PollParams &
  DevMenuParams & {
    Home: { popupType?: string } | undefined;
    ExchangePlaceholder: undefined;
    MintingCurve: undefined;
    Socials: undefined;
    FAQ: undefined;
    Promo: undefined;
    SendNavigator: Nested<SendParams>;
    PortfolioNavigator: Nested<PortfolioParams>;
    LearnNavigator: Nested<LearnParams>;
    TriviaNavigator: Nested<TriviaParams>;
  };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends HomeParams {}
  }
}

export const Home = lazyComponent('Home', () => import('./screens/Home'));

export const Navigator = createStack<HomeParams>('Dashboard', {
  Home: { component: Home },
  ExchangePlaceholder: { load: () => import('./screens/ExchangePlaceholder') },
  MintingCurve: { load: () => import('./screens/MintingCurve') },
  Socials: { load: () => import('./screens/Socials') },
  FAQ: { load: () => import('./screens/FAQ') },
  Promo: { load: () => import('src/Promos/Promo'), options: fade },
  ...onboardingRoutes,
  ...transferRoutes,
  SendNavigator: { component: SendNavigator },
  PortfolioNavigator: { component: PortfolioNavigator },
  ...tradeRoutes,
  ...currencyRoutes,
  LearnNavigator: { component: LearnNavigator },
  TriviaNavigator: {
    component: TriviaNavigator,
    when: (state) => !feature_play_hub.select(state),
    options: slideUp,
    neverSaved: 'whileOpen',
  },
  ...securityRoutes,
  ...pollRoutes,
  ...devMenuRoutes,
});
