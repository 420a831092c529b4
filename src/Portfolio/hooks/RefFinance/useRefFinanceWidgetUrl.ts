import { useOneClickConnectParam } from 'src/shared/links/useOneClickConnectParam';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getRefFinanceTxnHash } from '../../store/trade/tradeSelectors';
import { feature_ref_finance_widget_url } from '../../trade/swapFlags';

/** The partner's page, told which wallet it runs in; after a swap, which transaction to show the result of. */
export function useRefFinanceWidgetUrl(): string {
  const page = useFeatureFlag(feature_ref_finance_widget_url);
  const hash = useAppSelector(getRefFinanceTxnHash);
  const connection = useOneClickConnectParam();

  try {
    const url = new URL(page);
    if (hash) {
      url.searchParams.set('transactionHashes', hash);
    } else {
      // The value may end with equals signs of its own.
      const at = connection.indexOf('=');
      url.searchParams.set(connection.slice(0, at), connection.slice(at + 1));
    }
    url.searchParams.set('embed', 'widget');
    return url.href;
  } catch {
    // The screen is about to give way to the one for maintenance.
    return 'about:blank';
  }
}
