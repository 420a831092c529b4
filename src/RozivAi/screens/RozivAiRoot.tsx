import { useEffect, useState } from 'react';
import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { ROZIV_AI_FEATURE_NAME } from '../onboarding';

/** Gives way to the introduction, or to the question that the user has come to ask. */
export function RozivAiRoot() {
  const { replace } = useAppNavigation();
  const { shouldShowOnboarding } = useOnboardingMark(ROZIV_AI_FEATURE_NAME);
  const [target] = useState(shouldShowOnboarding ? 'Onboarding' : 'QuestionInput');
  // Waits for the effect: while a second link is laid out in a stack that is open, that doesn't know this screen yet.
  useEffect(() => replace(target as 'Onboarding'), [replace, target]);
  return null;
}
