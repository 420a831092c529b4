import { useEffect, useState } from 'react';
import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { ROZIV_AI_FEATURE_NAME } from '../onboarding';

/** Gives way to the introduction, or to the question that the user has come to ask. */
export function RozivAiRoot() {
  const { replace } = useAppNavigation();
  const { shouldShowOnboarding } = useOnboardingMark(ROZIV_AI_FEATURE_NAME);
  const [target] = useState(shouldShowOnboarding ? 'Onboarding' : 'QuestionInput');
  // Not earlier: a stack that was open already, as for a second link, doesn't yet know this screen while it is laid out.
  useEffect(() => replace(target as 'Onboarding'), [replace, target]);
  return null;
}
