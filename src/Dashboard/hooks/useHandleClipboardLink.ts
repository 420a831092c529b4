import { useEffect } from 'react';
import { useOnboardingShown } from 'src/shared/hooks/useOnboardingShown';
import { linkPrefixes } from 'src/shared/links/linkPrefixes';
import { getRelativeUrl, openUrl } from 'src/shared/links/openUrl';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getClipboardLink } from 'src/shared/store/settings/settingsSelectors';
import { settingsActions } from 'src/shared/store/settings/settingsSlice';

const handleClipboardLink = featureFlag('feature_handle_clipboard_link', false);

const useHandleClipboardLinkEnabled = () => useFeatureFlag(handleClipboardLink);

/** Opens, once and after the slides, the link that the app was installed for. */
export function useHandleClipboardLink(): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector(getClipboardLink);
  const isEnabled = useHandleClipboardLinkEnabled();
  const isOnboardingShown = useOnboardingShown();

  useEffect(() => {
    if (!isEnabled || !isOnboardingShown || !link) return;
    // Nobody has tapped it, so it may lead only to a place in the app.
    if (linkPrefixes.some((prefix) => link.startsWith(prefix)))
      void openUrl(getRelativeUrl(link, linkPrefixes));
    dispatch(settingsActions.setClipboardLink(''));
  }, [dispatch, isEnabled, isOnboardingShown, link]);
}
