/*
 * Forwards store state to the engagement service through separate effects, so that a change in one
 * matter resends only that matter. The service is initialized first, before the effects that
 * report to it. Notification reports are limited to signed-in users on Android, and the app status
 * waits for a sign-in on either platform.
 */
import { useEffect } from 'react';
import { engagement } from 'platform/analyticsServices';
import { buildSettings } from 'platform/buildSettings';
import { device } from 'platform/device';
import { OS } from 'platform/os';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useMount } from 'src/shared/hooks/useMount';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { getExperiments } from 'src/shared/store/config/configSelectors';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getBuildNumber, moengageActions } from 'src/shared/store/moengage/moengageSlice';
import { selectEnabled, selectRequested } from 'src/shared/store/notifications/notificationsSelectors';
import { getOnboardingShow } from 'src/shared/store/settings/settingsSelectors';

/** Starts the engagement service and keeps it told of the user and the phone. */
export function useMoEngage(): void {
  const isSignedIn = useSignedIn();

  useMount(() => engagement.initialize(buildSettings.engagementAppId));
  useProfile();

  const isOnboarded = useAppSelector(getOnboardingShow);
  useEffect(() => {
    if (isSignedIn && isOnboarded) engagement.showInApp();
  }, [isOnboarded, isSignedIn]);

  useNotificationReports(isSignedIn && OS === 'android');
  useAppStatusReport(isSignedIn);

  const experiments = useAppSelector(getExperiments);
  useEffect(() => {
    if (isSignedIn) engagement.setUserAttribute('experiments', experiments);
  }, [experiments, isSignedIn]);
}

/**
 * Without an account all fields are undefined and nothing is sent. The effect depends on the
 * single values, so a new account object with the same contents causes no calls.
 */
function useProfile(): void {
  const { moengage_customer_id, username, first_name, email, phone_number } = useAccount() ?? {};
  useEffect(() => {
    if (moengage_customer_id) engagement.setUniqueId(moengage_customer_id);
    if (username) engagement.setUserName(username);
    if (first_name) engagement.setFirstName(first_name);
    if (email) engagement.setEmail(email);
    if (phone_number) engagement.setContactNumber(phone_number);
  }, [email, first_name, moengage_customer_id, phone_number, username]);
}

function useNotificationReports(isDue: boolean): void {
  const isEnabled = Boolean(useAppSelector(selectEnabled));
  const wasRequested = useAppSelector(selectRequested);
  useEffect(() => {
    // A permission that is off is reported only once the user was asked; before that, off merely
    // means that there is no answer yet.
    if (isDue && (wasRequested || isEnabled)) engagement.reportPushPermission(isEnabled);
  }, [isDue, isEnabled, wasRequested]);
  useEffect(() => {
    if (isDue && isEnabled) engagement.setUpNotificationChannels();
  }, [isDue, isEnabled]);
}

function useAppStatusReport(isDue: boolean): void {
  const dispatch = useAppDispatch();
  const reported = useAppSelector(getBuildNumber);
  useEffect(() => {
    // With no build number stored this is an install; with 41 stored and 42 on the device it is an
    // update. Storing the number afterwards makes both equal, so the effect's next run stops here.
    if (!isDue || reported === device.buildNumber) return;
    engagement.setAppStatus(reported ? 'update' : 'install');
    dispatch(moengageActions.setBuildNumber(device.buildNumber));
  }, [dispatch, isDue, reported]);
}
