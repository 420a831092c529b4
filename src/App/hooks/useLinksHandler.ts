/*
 * Passes both the link that opened the app and those that arrive later through one handler, which
 * records facts in the store or the analytics and navigates nowhere. What a link can change
 * depends on whether the user is signed in when it arrives.
 */
import { links } from 'platform/links';
import { setUserProperty } from 'src/shared/analytics/setUserProperty';
import { useMount } from 'src/shared/hooks/useMount';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import { accountActions } from 'src/shared/store/account/accountSlice';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';

/** Notes what links from the companion app say about the user. Where they lead is the navigation's matter. */
export function useLinksHandler(): void {
  // The handler made at mount lives on, so it takes the store itself and reads the sign-in afresh
  // for each link. A value captured at mount would go stale after a log-in.
  const store = useAppStore();
  useMount(() => {
    const handle = (url: string | null) => {
      try {
        if (url) noteLink(url, store);
      } catch {
        // The text is no valid link.
      }
    };
    links.getInitialURL().then(handle, () => undefined);
    return links.subscribe(handle);
  });
}

function noteLink(url: string, { dispatch, getState }: WalletStore) {
  if (getIsSignedIn(getState())) {
    if (url.includes('ravovozod-connected')) dispatch(accountActions.updateShowRavovozodConnected(true));
  } else if (url.includes('account-recovery')) {
    const { searchParams } = new URL(url);
    const userId = searchParams.get('vazId');
    const externalId = searchParams.get('vazExternalId');
    if (userId) setUserProperty('ravovozod_user_id', decodeURIComponent(userId));
    if (externalId) dispatch(accountActions.setExternalVazId(decodeURIComponent(externalId)));
  }
}
