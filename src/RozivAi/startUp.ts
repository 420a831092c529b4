import { warm, type WarmUp } from 'src/shared/startUp';
import { feature_roziv_ai } from './flags';
import { rozivAiApi } from './store/rozivAiApi';

export const warmUp: WarmUp[] = [
  warm(rozivAiApi.endpoints.getSampleQuestions, undefined, { when: feature_roziv_ai.select }),
];
