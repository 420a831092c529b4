import type { SocialProvider } from 'platform/identityProvider/types';
import { changeOnce } from 'src/shared/api/changeOnce';
import { keepChange, readAfterChange } from 'src/shared/api/fresh';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { inTime } from 'src/shared/chain/patience';
import type { AppDispatch, WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { Id } from 'src/utils/ids';

/** One way back into the wallet. Times are seconds since the epoch. */
export interface AuthenticationMethod {
  /** Null in a record that the app made itself. */
  id: Id | null;
  type: 'seed_phrase' | SocialProvider;
  name: string;
  /** The phrase that the account was created with. */
  original?: boolean;
  /** The key of a phrase. */
  public_key?: string;
  /** The key that a Magic Key has added. */
  recovery_public_key?: string;
  created_at: number;
  last_used_at?: number;
}

export type NewMethod =
  | { kind: 'seed_phrase'; meta: { public_key: string } }
  | { kind: SocialProvider; meta: { firebase_token: string; recovery_public_key: string } };

export const securityApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getAuthMethods: build.query<AuthenticationMethod[], void>({
      query: () => path`security/authentication_methods`,
      // Selectors read the list without a subscription.
      keepUnusedDataFor: Infinity,
    }),
    addAuthMethod: build.mutation<AuthenticationMethod, NewMethod>({
      query: (authentication_method) => ({
        url: path`security/authentication_methods`,
        method: 'POST',
        data: { authentication_method },
      }),
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const added = (await queryFulfilled.catch(() => undefined))?.data;
        if (!added) return;
        dispatch(editMethods((list) => (list.some(({ id }) => id === added.id) ? list : [...list, added])));
      },
    }),
    deleteAuthMethod: build.mutation<unknown, Id>({
      query: (id) => ({ url: path`security/authentication_methods/${id}`, method: 'DELETE' }),
      async onQueryStarted(deleted, { dispatch, queryFulfilled }) {
        if (!(await queryFulfilled.catch(() => undefined))) return;
        dispatch(editMethods((list) => list.filter(({ id }) => id !== deleted)));
      },
    }),
  }),
});

/** Changes the cached list, if there is one. An empty answer is none. */
export const editMethods =
  (edit: (list: AuthenticationMethod[]) => AuthenticationMethod[]) =>
  (dispatch: AppDispatch): void =>
    void dispatch(
      keepChange(securityApi.endpoints.getAuthMethods, undefined, () =>
        dispatch(securityApi.util.updateQueryData('getAuthMethods', undefined, (list) => list && edit(list))),
      ),
    );

/** Asks the server for the list, whatever the cache holds. */
export const reloadMethods = () => readAfterChange(securityApi.endpoints.getAuthMethods, undefined);

/** Asks for a change of the server's list, once. Fails when it was not made, or when nobody can tell. */
export const changeMethods = (
  store: WalletStore,
  send: () => Promise<unknown>,
  isMade: (list: AuthenticationMethod[]) => boolean,
): Promise<unknown> =>
  changeOnce(
    watchSession(store),
    () => inTime(send()),
    async () => isMade(await inTime(store.dispatch(reloadMethods()).unwrap())),
  );

export const isMagicKey = ({ type }: AuthenticationMethod) => type === 'apple' || type === 'google';

/** Tells methods apart. A phrase that this phone has just added has no id yet. */
export const getMethodKey = ({ type, id, public_key }: AuthenticationMethod) =>
  type === 'seed_phrase' ? `seed_phrase_${public_key ?? id}` : String(id);
