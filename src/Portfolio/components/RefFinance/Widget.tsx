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

/** What a page asks to have signed comes as the address of a page. */
const isNoRequest = (address: string) => !address.includes('one-click-connect');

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

  const takeRequest = (address: string, from: string) => {
    const instructions = new URLSearchParams(address.split('?')[1]).get('instructions');
    const { hostname: host } = new URL(from);
    // An empty page, which any other one may have opened, has no name.
    if (!instructions || !host) return;
    const next = { instructions, host };
    // The same once more is the one that is shown already.
    setRequest((shown) => (isEqual(shown, next) ? shown : next));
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
        mayOpen={isNoRequest}
        onRefused={takeRequest}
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
