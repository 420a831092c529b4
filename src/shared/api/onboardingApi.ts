import { keepChange } from './fresh';
import { path } from './path';
import { rozivApi } from './rozivApi';

export const QuitReason = { COMPLETED: 'completed', CANCELED: 'canceled' } as const;
export type QuitReason = (typeof QuitReason)[keyof typeof QuitReason];

/** An introduction that the user has finished or dismissed. */
export interface OnboardingMark {
  feature_name: string;
  reason?: QuitReason | null;
  /** In the server's form; milliseconds since the epoch for marks made here. */
  completed_at?: string | number | null;
}

export interface OnboardingStatus {
  items: OnboardingMark[];
}

export const onboardingApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getOnboardingStatus: build.query<OnboardingStatus, void>({
      query: () => path`onboardings.json`,
      keepUnusedDataFor: Infinity,
    }),
    postOnboardingFeature: build.mutation<unknown, { feature: string; reason: QuitReason }>({
      query: (data) => ({ url: path`onboardings.json`, method: 'POST', data }),
      // The introduction stays away at once and, without network too, for the rest of this run.
      async onQueryStarted({ feature, reason }, { dispatch }) {
        const setMark = () =>
          dispatch(
            onboardingApi.util.updateQueryData('getOnboardingStatus', undefined, ({ items }) => {
              const mark = { feature_name: feature, reason, completed_at: Date.now() };
              const known = items.find(({ feature_name }) => feature_name === feature);
              if (!known) items.push(mark);
              // The server may list an introduction that has yet to be seen.
              else if (!known.reason && !known.completed_at) Object.assign(known, mark);
            }),
          );
        await dispatch(keepChange(onboardingApi.endpoints.getOnboardingStatus, undefined, setMark));
      },
    }),
  }),
});

/** Whether an introduction is due. Nothing shows while the marks are not known. */
export function isOnboardingDue(status: OnboardingStatus | undefined, feature: string): boolean {
  if (!status) return false;
  const mark = status.items.find(({ feature_name }) => feature_name === feature);
  return !mark?.reason && !mark?.completed_at;
}
