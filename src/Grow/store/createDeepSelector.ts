import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';
import { isEqual } from 'src/utils/isEqual';

/** Gives the same result for as long as it would be an equal one: reloads and ticks redraw nothing by themselves. */
export const createDeepSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: lruMemoize,
  memoizeOptions: { equalityCheck: isEqual, resultEqualityCheck: isEqual },
});
