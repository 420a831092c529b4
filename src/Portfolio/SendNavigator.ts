import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type SendParams = {
  TokenSelection: undefined;
  WalletSearch: { selectedToken: string } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SendParams {}
  }
}

export const SendNavigator = createStack<SendParams>('Send', {
  TokenSelection: notBuilt,
  WalletSearch: { ...notBuilt, initialParams: { selectedToken: TokenSymbol.ROZIV } },
});
