import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

export enum TokenAction {
  TRANSFER = 'transfer',
  GROW = 'grow',
  TOP_UP = 'top_up',
  SWAP = 'swap',
}

export interface TokenActions {
  /** The actions in the order of their buttons. */
  show: TokenAction[];
  /** Those of them that are enabled. */
  available: TokenAction[];
}

/** Each token's actions by its symbol, and under "default" those of all other tokens. */
type TokensActions = Record<string, TokenActions | undefined>;

const { TRANSFER, GROW, TOP_UP, SWAP } = TokenAction;
const NONE: TokenActions = { show: [], available: [] };

const feature_tokens_actions = featureFlag<TokensActions>('feature_tokens_actions', {
  [TokenSymbol.ROZIV]: { show: [TRANSFER, TOP_UP, GROW, SWAP], available: [TRANSFER, TOP_UP, GROW] },
  [TokenSymbol.NEAR]: { show: [TRANSFER, TOP_UP, SWAP], available: [TRANSFER, TOP_UP] },
  [TokenSymbol.USDC]: { show: [TRANSFER, SWAP], available: [TRANSFER] },
  default: { show: [TRANSFER, SWAP], available: [TRANSFER] },
});

export const useTokensActions = () => useFeatureFlag(feature_tokens_actions);

export const getTokenActions = (actions: TokensActions, symbol: string): TokenActions =>
  actions[symbol] ?? actions.default ?? NONE;
