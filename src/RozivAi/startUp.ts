import { warm, type WarmUp } from 'src/shared/startUp';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { rozivAiApi } from './store/rozivAiApi';

const feature_roziv_ai = featureFlag('feature_roziv_ai', false);

export const warmUp: WarmUp[] = [
  warm(rozivAiApi.endpoints.getSampleQuestions, undefined, { when: feature_roziv_ai.select }),
];
