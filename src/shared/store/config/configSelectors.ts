/*
 * Reads the configuration slice: plain fields, and a table of texts worked out from the feature
 * map.
 */
import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { isEqual } from 'src/utils/isEqual';
import { getFeatures } from './featureFlag';

/**
 * Only its first occurrence in a key is removed.
 */
const STRING_MARK = 'string_';

/**
 * The features are compared by content, so a rebuilt but equal map returns the same table and its
 * readers aren't rendered again. The state itself is still compared by reference, which keeps the
 * usual call cheap.
 */
const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: isEqual },
  argsMemoize: lruMemoize,
});

/** Texts that the server sends in place of the catalogues' own, by message id. */
export const getStrings = createDeepEqualSelector([getFeatures], (features) =>
  Object.fromEntries(
    Object.entries(features)
      .filter(
        (entry): entry is [string, string] => entry[0].includes(STRING_MARK) && typeof entry[1] === 'string',
      )
      .map(([key, text]) => [key.replace(STRING_MARK, ''), text]),
  ),
);

export const getExperiments = (state: RootState) => state.config.experiments;
export const getExperimentSetId = (state: RootState) => state.config.experimentSetId;
export const isConfigSuccess = (state: RootState) => state.config.isSuccess;
export const isConfigFetching = (state: RootState) => (state.config.activeRequests ?? 0) > 0;
