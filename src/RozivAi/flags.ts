import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

/** Whether suggestions are loaded. The ways in don't ask for it. */
export const feature_roziv_ai = featureFlag('feature_roziv_ai', false);
const feature_roziv_ai_engines = featureFlag('feature_roziv_ai_engines', ['chatgpt', 'llama', 'gemini']);

/** Whether suggestions are loaded, and the engines that the introduction names. */
export const useRozivAiFeature = () => ({
  isRozivAiEnabled: useFeatureFlag(feature_roziv_ai),
  availableEngines: useFeatureFlag(feature_roziv_ai_engines),
});
