/*
 * Finds a page on which to buy a token, opens it in the in-app browser and tracks how that went. A
 * link chosen by the user is opened as it is, unless there is an order, for which findPage asks
 * the server for links.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { useAppDispatch } from 'src/shared/store/hooks';
import { topUpEvent } from '../events';
import type { TopUpParams } from '../sheets';
import { topUpApi, type ProviderLink, type WidgetLink } from '../store/topUpApi';

/** Opens a provider's page. It goes on when the view that called it has closed. */
export function useOpenTopUpWidget({ source, symbol, customParams }: TopUpParams = {}) {
  const dispatch = useAppDispatch();

  async function findPage(chosen: ProviderLink | undefined): Promise<WidgetLink | undefined> {
    if (chosen && !customParams) return chosen;
    const order = chosen ? { ...customParams, provider_name: chosen.provider.toLowerCase() } : customParams;
    // A failed request gives no data instead of throwing, so openWidget tracks it as a page that
    // failed to open.
    const { data: links } = await dispatch(
      topUpApi.endpoints.getPaymentWidget.initiate(order, { track: false }),
    );
    // The first link stands in when none has the symbol or no symbol was given.
    return links?.find((link) => link.symbol === symbol) ?? links?.[0];
  }

  return async function openWidget(chosen?: ProviderLink, recommended = false): Promise<void> {
    const { url, provider } = (await findPage(chosen)) ?? {};
    if (!url || !provider) {
      analytics.trackEvent(topUpEvent.WIDGET_FAILED_TO_OPEN, { source, url, provider });
      return;
    }
    analytics.trackEvent(topUpEvent.WIDGET_OPEN, { source, provider, recommended });
    const result = (await openUrlInApp(url)) as { type?: string } | undefined;
    if (result?.type === 'cancel') analytics.trackEvent(topUpEvent.WIDGET_CLOSED, { source });
  };
}
