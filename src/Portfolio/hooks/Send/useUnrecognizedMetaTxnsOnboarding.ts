import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';

/** Whether the user has yet to be warned that exchanges may miss a relayed transfer. */
export const useUnrecognizedMetaTxnsOnboarding = () => useOnboardingMark('unrecognized_meta_txns');
