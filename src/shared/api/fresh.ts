import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';

/**
 * For `initiate`: asks the server even if the cache has an answer, and leaves no subscription to end. An equal reading that is
 * under way is joined: it may have begun before a change, of which only `readAfterChange` is sure to bring news.
 *
 * Without `retainFor` the cache drops the last answer after its time, and with it ends the reading that is to replace it.
 */
export const FRESH = { forceRefetch: true, subscribe: false, retainFor: 1 };

interface Reading extends Promise<{ isSuccess: boolean }> {
  unwrap(): Promise<unknown>;
  abort(): void;
}

interface Query<Argument, Read extends Reading> {
  initiate(
    argument: Argument,
    options: typeof FRESH,
  ): (dispatch: AppDispatch, getState: () => RootState, extra: unknown) => Read;
  select(argument: Argument): (state: RootState) => { isLoading: boolean; isUninitialized: boolean };
}

/** Reads what the server says now. An equal reading from before the change is waited for, and what it brings is replaced. */
export const readAfterChange =
  <Argument, Read extends Reading>(query: Query<Argument, Read>, argument: NoInfer<Argument>) =>
  (
    dispatch: AppDispatch,
    getState: () => RootState,
  ): Promise<Awaited<Read>> & Pick<Read, 'unwrap' | 'abort'> => {
    const getStatus = () => query.select(argument)(getState());
    const read = () => dispatch(query.initiate(argument, FRESH));
    const { isLoading: isUnderWay } = getStatus();
    let reading = read();
    if (!isUnderWay) return reading as Promise<Awaited<Read>> & Read;

    let isGivenUp = false;
    const answer = reading.then(({ isSuccess }) => {
      // After a log-out nobody is there to ask for. What a change has dropped from the cache had its answer before.
      if (isSuccess || !getStatus().isUninitialized) reading = read();
      if (isGivenUp) reading.abort();
      return reading;
    }) as Promise<Awaited<Read>>;
    return Object.assign(answer, {
      unwrap: () => answer.then(() => reading.unwrap()) as ReturnType<Read['unwrap']>,
      abort() {
        isGivenUp = true;
        reading.abort();
      },
    });
  };

/** Makes a change to a cached answer, and once more to what a reading from before it brings. */
export const keepChange =
  <Argument, Read extends Reading>(
    query: Query<Argument, Read>,
    argument: NoInfer<Argument>,
    change: () => unknown,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    change();
    if (!query.select(argument)(getState()).isLoading) return;
    await dispatch(query.initiate(argument, FRESH));
    change();
  };
