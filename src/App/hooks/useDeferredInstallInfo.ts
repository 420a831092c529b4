/*
 * Two sources tell where a signed-out user came from: the install referrer, read once at mount on
 * Android, and the clipboard, read only while its flag is on. Both end in applyAttribution, which
 * gets the store's dispatch. The two reads run independently, so a failure in one leaves the other
 * untouched.
 */
import { useEffect } from 'react';
import { clipboard } from 'platform/clipboard';
import { getInstallReferrer } from 'platform/installReferrer';
import { OS } from 'platform/os';
import { analytics } from 'src/shared/analytics/analytics';
import { socialLoginEvent } from 'src/shared/analytics/loginEvents';
import { useMount } from 'src/shared/hooks/useMount';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { withoutSecrets } from 'src/shared/links/withoutSecrets';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, type AppDispatch } from 'src/shared/store/hooks';
import { applyAttribution } from './applyAttribution';

const feature_read_clipboard_if_not_signed_in = featureFlag('feature_read_clipboard_if_not_signed_in', false);

const useReadClipboardIfNotSignedIn = () => useFeatureFlag(feature_read_clipboard_if_not_signed_in);

/** Nothing depends on these sources: one that fails, or holds something else, has nothing to say. */
const ignore = () => undefined;

/** Finds out where a user who has not signed in came from. */
export function useDeferredInstallInfo(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const mayReadClipboard = useReadClipboardIfNotSignedIn();

  useMount(() => {
    if (!isSignedIn && OS === 'android') readReferrer(dispatch).catch(ignore);
  });
  // Unlike the referrer, this runs again when its conditions change: a log-out, or a flag that
  // turns on after the start, leads to a new read.
  useEffect(() => {
    if (!isSignedIn && mayReadClipboard) readClipboard(dispatch).catch(ignore);
  }, [dispatch, isSignedIn, mayReadClipboard]);
}

async function readReferrer(dispatch: AppDispatch) {
  const referrer = await getInstallReferrer();
  if (!referrer) return;
  // The event gets the referrer without its secrets, while applyAttribution below needs the full
  // text. An empty referrer has already ended the method, so no event is sent for it.
  analytics.trackEvent(socialLoginEvent.REFERRER_RECEIVED, { referrer: withoutSecrets(referrer) });
  applyAttribution(referrer, dispatch);
}

async function readClipboard(dispatch: AppDispatch) {
  if (!(await clipboard.hasText())) return;
  const text = await clipboard.read();
  // The system has a text and withholds it.
  if (!text) analytics.trackEvent(socialLoginEvent.CLIPBOARD_READ_REJECTED);
  applyAttribution(text, dispatch);
}
