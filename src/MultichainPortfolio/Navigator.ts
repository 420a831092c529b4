/*
 * Defines two stacks, one for the portfolio and one for sending, and nests the second in the first
 * as a single screen. The params of both are merged into the global list, so typed navigation
 * knows the screens of either.
 */
import { createStack } from 'src/shared/navigation/createStack';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Nested } from 'src/shared/navigation/types';

export type MultichainSendParams = {
  InputToken: undefined;
  /** `address` is put into the field. */
  InputAddress: { symbol?: string; address?: string } | undefined;
  InputAmount: { symbol: string; networkId: string; address: string };
};

export type MultichainPortfolioParams = {
  Portfolio: undefined;
  MultichainToken: { symbol: string };
  MultichainSendNavigator: Nested<MultichainSendParams>;
  Deposit: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends MultichainSendParams, MultichainPortfolioParams {}
  }
}

export const SendNavigator = createStack<MultichainSendParams>('MultichainPortfolio', {
  InputToken: { load: () => import('./screens/Send/InputToken') },
  InputAddress: { load: () => import('./screens/Send/InputAddress') },
  InputAmount: {
    load: () => import('./screens/Send/InputAmount'),
    // A screen is told apart by what it sends: "USDC 1 0xab" and "USDC 10 0xab" are two screens.
    // It destructures the params, so this route can't be opened without them.
    getId: ({ params: { symbol, networkId, address } }) => `${symbol} ${networkId} ${address}`,
  },
});

export const Navigator = createStack<MultichainPortfolioParams>('MultichainPortfolio', {
  Portfolio: { load: () => import('./screens/Portfolio') },
  MultichainToken: { load: () => import('./screens/MultichainToken') },
  MultichainSendNavigator: { component: SendNavigator },
  Deposit: { load: () => import('./screens/Deposit'), options: slideUp },
});
