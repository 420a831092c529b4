import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { shareText } from 'platform/share';
import { BrowsingWebView } from 'platform/webView/BrowsingWebView';
import type { BrowsedPage, BrowsingWebViewHandle } from 'platform/webView/types';
import {
  RefFinanceTxnRequestBottomSheet,
  type SwapRequest,
} from 'src/Dashboard/components/TransactionRequest/RefFinanceSwap/RefFinanceTxnRequestBottomSheet';
import { useAppDispatch } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { useRefFinanceWidgetUrl } from '../../hooks/RefFinance/useRefFinanceWidgetUrl';
import { tradeActions } from '../../store/trade/tradeSlice';
import { Toolbar } from './Toolbar';

const messages = {
  page: { id: 'Portfolio.components.RefFinance.Widget.page', defaultMessage: 'Swap' },
};

interface Props {
  page?: BrowsedPage;
  onPage: (page: BrowsedPage) => void;
}

/** The partner's page, and whatever the user reaches from there. What it asks to have signed opens a sheet. */
export function Widget({ page, onPage }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const url = useRefFinanceWidgetUrl();
  const view = useRef<BrowsingWebViewHandle>(null);
  const [request, setRequest] = useState<SwapRequest>();

  // The next visit begins with a page that knows the wallet.
  useEffect(() => () => void dispatch(tradeActions.setRefFinanceTxnHash()), [dispatch]);

  const mayOpen = (address: string, from: string | undefined) => {
    if (!address.includes('one-click-connect')) return true;
    const instructions = new URLSearchParams(address.split('?')[1]).get('instructions');
    if (instructions && from) {
      const next = { instructions, host: new URL(from).hostname };
      // The same once more is the one that is shown already.
      setRequest((shown) => (isEqual(shown, next) ? shown : next));
    }
    return false;
  };

  const share = () => {
    if (page) shareText(page.url).catch(() => undefined);
  };

  return (
    <>
      <BrowsingWebView
        ref={view}
        url={url}
        title={formatMessage(messages.page)}
        style={styles.page}
        mayOpen={mayOpen}
        onPage={onPage}
      />
      <Toolbar
        canGoBack={page?.canGoBack ?? false}
        canGoForward={page?.canGoForward ?? false}
        onBack={() => view.current?.goBack()}
        onForward={() => view.current?.goForward()}
        onReload={() => view.current?.reload()}
        onShare={share}
      />
      <RefFinanceTxnRequestBottomSheet
        request={request}
        onClosed={(closed) => setRequest((latest) => (latest === closed ? undefined : latest))}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
