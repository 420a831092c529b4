import { useMemo } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { useAppSelector } from 'src/shared/store/hooks';

/** A hook that makes its selector once for each argument, so that the selector keeps its memory. */
export const createSelectorHook = <Argument, Result>(
  create: (argument: Argument) => (state: RootState) => Result,
) =>
  function useSelected(argument: Argument): Result {
    return useAppSelector(useMemo(() => create(argument), [argument]));
  };
