import type { RootState } from 'src/App/store/rootReducer';
import type { FeatureMap } from 'src/shared/api/appApi';
import { useAppSelector } from '../hooks';

/** A key of the remote configuration, declared beside the code that reads it. */
export interface FeatureFlag<Value> {
  key: string;
  fallback: Value;
  select: (state: RootState) => Value;
}
export type AnyFeatureFlag = FeatureFlag<unknown>;

/** "true" as a fallback declares a switch, not the constant. */
type Widened<Value> = Value extends boolean
  ? boolean
  : Value extends number
    ? number
    : Value extends string
      ? string
      : Value;

export const getFeatures = (state: RootState) => state.config.features;

export const createFeatureFlagCreator = (selectFeatures: (state: RootState) => FeatureMap) => {
  function featureFlag<Value>(key: string): FeatureFlag<Value | undefined>;
  function featureFlag<Value>(key: string, fallback: Value): FeatureFlag<Widened<Value>>;
  function featureFlag(key: string, fallback?: unknown): AnyFeatureFlag {
    // A remote false, 0 or empty text is a value; a remote record replaces the fallback whole.
    return { key, fallback, select: (state) => selectFeatures(state)[key] ?? fallback };
  }
  return { featureFlag };
};

export const { featureFlag } = createFeatureFlagCreator(getFeatures);

export const getFeature = <Value>(flag: FeatureFlag<Value>) => flag.select;

export const useFeatureFlag = <Value>(flag: FeatureFlag<Value>): Value => useAppSelector(getFeature(flag));
