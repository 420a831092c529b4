import { base64 } from '@scure/base';
import { useMemo } from 'react';
import { buildSettings } from 'platform/buildSettings';
import { useAccount } from 'src/shared/hooks/useAccount';

/** For the query of a link to a web app: tells it which wallet it works with, and where that takes requests. */
export function useOneClickConnectParam(): string {
  const accountId = useAccount()?.account_id;
  return useMemo(() => {
    const connection = {
      walletId: 'roziv-wallet',
      walletTransactionUrl: `https://${buildSettings.linkHosts.wallet}/one-click-connect/transaction/`,
      chainId: 'near',
      accountId,
    };
    return `connection=${base64.encode(new TextEncoder().encode(JSON.stringify(connection)))}`;
  }, [accountId]);
}
