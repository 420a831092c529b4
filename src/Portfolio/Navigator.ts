/*
 * Builds the portfolio's stack of screens, with the token details and the send flow as stacks
 * nested inside it. Plain screens are given as `load` functions, so their modules are imported on
 * demand. The trade routes are spread into both the outer stack and the token details stack, and
 * can be opened in either.
 */
import { nftItemRoutes, type NftItemParams } from 'src/Nft/nftItemRoutes';
import { createStack } from 'src/shared/navigation/createStack';
import { noBackGesture } from 'src/shared/navigation/transitions';
import type { Nested, Routes } from 'src/shared/navigation/types';
import { SendNavigator, type SendParams } from './SendNavigator';
import { tradeRoutes, type TradeParams } from './tradeRoutes';

export type TransferParams = {
  Transfer: { tab?: 'send' | 'receive' } | undefined;
};

export type TokenDetailsParams = TradeParams & {
  TokenDetails: { symbol: string };
};

export type PortfolioParams = TradeParams &
  TransferParams &
  NftItemParams & {
    Portfolio: undefined;
    TokenDetailsNavigator: Nested<TokenDetailsParams>;
    SendNavigator: Nested<SendParams>;
    Feed: undefined;
  };

/**
 * Typed navigation knows these routes everywhere through this merge. A route name that occurs in
 * more than one list must have the same params in each, or the interface fails to compile.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends TransferParams, TokenDetailsParams, PortfolioParams {}
  }
}

/** The home stack holds these too. */
export const transferRoutes: Routes<TransferParams> = {
  Transfer: { load: () => import('src/Dashboard/screens/Transfer') },
};

export const TokenDetailsNavigator = createStack<TokenDetailsParams>('Portfolio', {
  TokenDetails: { load: () => import('./screens/TokenDetails/TokenDetails') },
  ...tradeRoutes,
});

export const Navigator = createStack<PortfolioParams>('Portfolio', {
  Portfolio: { load: () => import('./screens/Portfolio') },
  ...nftItemRoutes,
  TokenDetailsNavigator: { component: TokenDetailsNavigator },
  SendNavigator: { component: SendNavigator, options: noBackGesture },
  ...tradeRoutes,
  Feed: { load: () => import('./screens/Feed') },
  ...transferRoutes,
});
