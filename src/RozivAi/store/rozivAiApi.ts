import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

export interface AiSampleQuestion {
  text: string;
  /** "roziv", "health" or "science"; any other is shown like the default. */
  category: string;
}

export const rozivAiApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getSampleQuestions: build.query<{ sample_questions: AiSampleQuestion[] }, void>({
      query: () => path`ai/questions/samples.json`,
    }),
  }),
});
