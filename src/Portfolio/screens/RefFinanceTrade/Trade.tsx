/*
 * Joins a navigation bar and the widget that shows the partner's page.
 */
import { useState } from 'react';
import type { BrowsedPage } from 'platform/webView/types';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { RefNavigationBar } from '../../components/RefFinance/RefNavigationBar';
import { Widget } from '../../components/RefFinance/Widget';
import { UpturnedBackground } from './UpturnedBackground';

/** Swaps on the partner's page. */
export function Trade() {
  const { goBack } = useAppNavigation();
  // `Widget` reports the page and the bar reads it, so the state lives in their common parent. It
  // is undefined until the first report.
  const [page, setPage] = useState<BrowsedPage>();
  return (
    <>
      <UpturnedBackground />
      <RefNavigationBar page={page} onLeftButtonPress={goBack} />
      <Widget page={page} onPage={setPage} />
    </>
  );
}
