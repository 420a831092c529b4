import type { Recipient } from 'src/shared/api/appApi';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { createStack } from 'src/shared/navigation/createStack';
import { slideUp } from 'src/shared/navigation/transitions';
import type { Tokens } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';

interface Addressed {
  selectedToken: string;
  account: Recipient;
}

/** `amount` is what the recipient gets, or was to get. */
export type SendResult = Addressed & { amount: Tokens };

/** Each step goes through the route "SendNavigator", so that one taken in the Transfer screen's tab leaves the tab. */
export type SendParams = {
  TokenSelection: undefined;
  WalletSearch: { selectedToken: string } | undefined;
  AmountSelection: Addressed;
  Preview: Addressed & { amount: TransferAmount };
  Success: SendResult;
  Error: SendResult & { error?: unknown };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SendParams {}
  }
}

export const SendNavigator = createStack<SendParams>('Send', {
  TokenSelection: { load: () => import('./screens/Send/TokenSelection') },
  WalletSearch: {
    load: () => import('./screens/Send/WalletSearch'),
    initialParams: { selectedToken: TokenSymbol.ROZIV },
  },
  AmountSelection: { load: () => import('./screens/Send/AmountSelection') },
  // Restored, it would offer the swipe of a transfer that may have been made.
  Preview: { load: () => import('./screens/Send/Preview'), neverSaved: 'whileOpen' },
  Success: { load: () => import('./screens/Send/Success'), options: slideUp, neverSaved: 'whileOpen' },
  Error: { load: () => import('./screens/Send/Error'), options: slideUp, neverSaved: 'whileOpen' },
});
