import type { RootState } from 'src/App/store/rootReducer';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import type { AppDispatch } from 'src/shared/store/hooks';
import { rozivApi } from './rozivApi';

/**
 * For `initiate`: asks the server even if the cache has an answer, and leaves no subscription to end. An equal reading that is
 * under way is joined: it may have begun before a change, of which only `readAfterChange` is sure to bring news.
 *
 * Without `retainFor` the cache drops the last answer after its time, and with it ends the reading that is to replace it.
 */
export const FRESH = { forceRefetch: true, subscribe: false, retainFor: 1 };

interface Reading extends Promise<{ error?: unknown }> {
  unwrap(): Promise<unknown>;
  abort(): void;
}

/** An endpoint of the wallet server's API. */
interface Query<Argument, Read extends Reading> {
  name: string;
  initiate(
    argument: Argument,
    options: typeof FRESH,
  ): (dispatch: AppDispatch, getState: () => RootState, extra: unknown) => Read;
}

const findRunning = <Argument, Read extends Reading>(query: Query<Argument, Read>, argument: Argument) =>
  rozivApi.util.getRunningQueryThunk(query.name as never, argument as never) as unknown as (
    dispatch: AppDispatch,
  ) => Read | undefined;

/** How the query library ends what was under way at a log-out. */
const isReset = (error: unknown) => (error as Error | undefined)?.message === 'reset';

/** Reads what the server says now. An equal reading from before the change is waited for, and what it brings is replaced. */
export const readAfterChange =
  <Argument, Read extends Reading>(query: Query<Argument, Read>, argument: NoInfer<Argument>) =>
  (dispatch: AppDispatch): Promise<Awaited<Read>> & Pick<Read, 'unwrap' | 'abort'> => {
    const read = () => dispatch(query.initiate(argument, FRESH)) as Promise<Awaited<Read>> & Read;
    const earlier = dispatch(findRunning(query, argument));
    if (!earlier) return read();

    let reading = earlier;
    const answer = withDeadline(earlier).then(({ error }) => {
      // After a log-out nobody is there to ask for.
      if (!isReset(error)) reading = withDeadline(read());
      return reading;
    }) as Promise<Awaited<Read>>;
    return Object.assign(answer, {
      unwrap: () => answer.then(() => reading.unwrap()) as ReturnType<Read['unwrap']>,
      // Each of the two has its own deadline: the first must not use up the time of the second.
      abort: () => undefined,
    });
  };

/** Makes a change to a cached answer, and once more to what a reading from before it brings. */
export const keepChange =
  <Argument, Read extends Reading>(
    query: Query<Argument, Read>,
    argument: NoInfer<Argument>,
    change: () => unknown,
  ) =>
  async (dispatch: AppDispatch): Promise<void> => {
    change();
    if (await dispatch(findRunning(query, argument))) change();
  };
