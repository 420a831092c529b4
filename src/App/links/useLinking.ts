import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { oncePerLaunch } from 'platform/appRegistry/oncePerLaunch';
import { navigationRef } from 'src/shared/navigation/appNavigation';
import { closeModalSheets, openFromOutside } from 'src/shared/navigation/openSheets';
import { useAppStore } from 'src/shared/store/hooks';
import { getInitialLink, subscribeToLinks } from './incomingLinks';
import { readLink, type LinkState } from './readLink';

/** What a failure of drawing starts afresh doesn't follow its link again: that may have caused it. */
const getLaunch = oncePerLaunch(() => ({ isOver: false }));

/**
 * Leads links to their routes. The container's own linking is not used: in a browser it would read and write the
 * address bar, where a key must never stand.
 */
export function useLinking() {
  const store = useAppStore();
  const [start, setStart] = useState<{ state?: LinkState } | undefined>(getLaunch().isOver ? {} : undefined);

  useEffect(() => {
    const launch = getLaunch();
    if (launch.isOver) return;
    launch.isOver = true;
    void getInitialLink().then((url) => setStart({ state: url ? readLink(url, store) : undefined }));
  }, [store]);

  useEffect(() => subscribeToLinks((url) => openFromOutside(() => open(readLink(url, store)))), [store]);

  return { isLinkingReady: start !== undefined, initialLinkState: start?.state };
}

function open(link: LinkState | undefined): void {
  const route = link?.routes.at(-1);
  if (!route) return;
  closeModalSheets();
  navigationRef.dispatch(CommonActions.navigate(route.name, toParams(route), { pop: true }));
}

/** What is open stays beneath the link's screen, unless the link brings a whole stack of its own. */
function toParams({ params, state }: LinkState['routes'][number]): object | undefined {
  const inner = state?.routes.at(-1);
  if (!state || !inner) return params;
  if (state.routes.length > 2) return { state };
  return { screen: inner.name, params: toParams(inner), initial: state.routes.length === 1, pop: true };
}
