/*
 * Leads a new user through the welcome slides and, after the last, remembers that they were shown,
 * opens Home and tells the server. The slides depend on the account, and the layout gets them
 * together with a record that lives as long as the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { onBackPress } from 'platform/backButton';
import { analytics } from 'src/shared/analytics/analytics';
import { onboardingEvent } from 'src/shared/analytics/loginEvents';
import { QuitReason, onboardingApi } from 'src/shared/api/onboardingApi';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getOnboardingShow, settingsActions } from 'src/shared/store/settings';
import { withToastProvider } from 'src/shared/toasts';
import { Background } from '../components/OnboardingBackground';
import { OnboardingLayout, type PageRecord } from '../components/OnboardingLayout';
import { useOnboardingSlides } from '../components/OnboardingSlides';

/** Welcomes a user who has signed in for the first time. The only way out leads through all slides. */
export const OnboardingModal = withToastProvider(function OnboardingModal({
  navigation,
}: ScreenProps<'Onboarding'>) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // Without an account the expression is undefined and counts as no tokens.
  const slides = useOnboardingSlides(Boolean(useAccount()?.tge_tokens));
  const wasShown = useAppSelector(getOnboardingShow);
  // One object for the whole life of the screen; writing into it renders nothing.
  const [data] = useState<PageRecord>({});

  useMount(() => analytics.trackEvent(onboardingEvent.OPENED));
  // Until the slides have been shown the handler answers true, which by React Native's convention
  // keeps the back button from leaving. useCallback saves a new subscription on every render.
  useFocusEffect(useCallback(() => onBackPress(() => !wasShown), [wasShown]));

  const finish = () => {
    // The button can be pressed again while the screen slides away.
    if (!navigation.isFocused()) return;
    // Stored before the request, which nobody waits for, so leaving the slides does not depend on
    // the server.
    dispatch(settingsActions.setOnboardingShown(true));
    navigate('Home', {});
    void dispatch(
      onboardingApi.endpoints.postOnboardingFeature.initiate({
        feature: 'main_flow',
        reason: QuitReason.COMPLETED,
      }),
    );
  };

  return (
    <Background>
      <OnboardingLayout slides={slides} data={data} onNext={finish} />
    </Background>
  );
});
