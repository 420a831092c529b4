/*
 * Lists what the feature adds to the start of the app: a hook, a read of the sample questions
 * under its flag, and its kind of payment.
 */
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { feature_roziv_ai } from './flags';
import { useCutOffQuestions } from './hooks/useCutOffQuestions';
import { rozivAiApi } from './store/rozivAiApi';

export const hooks: StartUpHook[] = [useCutOffQuestions];

export const warmUp: WarmUp[] = [
  warm(rozivAiApi.endpoints.getSampleQuestions, undefined, { when: feature_roziv_ai.select }),
];

export const payments = { ai_question: 'told by feature' } satisfies CutOffPayments;
