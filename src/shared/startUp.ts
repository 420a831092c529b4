import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from './store/hooks';

/** Background work that lives as long as the app. It decides for itself when to act, and no failure leaves it. */
export type StartUpHook = () => void;

export interface ReadOptions {
  subscribe: boolean;
  /** Always, or when the cached answer is older than so many seconds. */
  forceRefetch: true | number;
}

interface Read extends PromiseLike<unknown> {
  unsubscribe(): void;
}

/** An answer that is loaded for a signed-in user before a screen asks for it. */
export interface WarmUp {
  /** Undefined while that is not known yet. */
  when: (state: RootState) => boolean | undefined;
  /** Left out when the app comes back to the foreground. */
  onlyWhenForced: boolean;
  read: (dispatch: AppDispatch, options: ReadOptions) => Read;
}

interface Query<Argument> {
  initiate(
    argument: Argument,
    options: ReadOptions,
  ): (dispatch: AppDispatch, getState: () => RootState, extra: unknown) => Read;
  select(argument: Argument): (state: RootState) => { fulfilledTimeStamp?: number };
}

/** The argument is part of a cache entry's name: give the one that the screens give. */
export function warm<Argument>(
  query: Query<Argument>,
  argument: NoInfer<Argument>,
  { when = () => true, onlyWhenForced = false }: Partial<Omit<WarmUp, 'read'>> = {},
): WarmUp {
  const read: WarmUp['read'] = (dispatch, options) =>
    dispatch((_, getState) => {
      const { fulfilledTimeStamp = 0 } = query.select(argument)(getState());
      // The phone's clock ran ahead when the answer came: nobody knows how old it is.
      const isAgeless = fulfilledTimeStamp > Date.now();
      return dispatch(query.initiate(argument, isAgeless ? { ...options, forceRefetch: true } : options));
    });
  return { when, onlyWhenForced, read };
}
