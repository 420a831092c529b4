import { createChannel } from '../control/createChannel';
import type { KeyValueStore } from '../keyValueStore/types';
import type { SecureStore } from '../secureStore/types';
import type { IdentityProvider, IdentityUser } from './types';

const USER_KEY = 'roziv/identity_user';
const SESSION_KEY = 'identity_session';
const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;

/** A token this close to its end might not reach its reader in time. */
const MARGIN = 60_000;

type Profile = Pick<IdentityUser, 'uid' | 'email'>;

interface Session {
  idToken: string;
  refreshToken: string;
  /** By the phone's clock, which may have been set back since. Older builds have not kept it. */
  obtainedAt?: number;
  expiresAt: number;
}

/** The service's answer to a sign-in and to a refresh; `expires_in` counts seconds. */
interface TokenAnswer {
  id_token: string;
  refresh_token: string;
  expires_in: number;
}

export interface IdentityProviderParts {
  /** Sends a JSON body to a path of the service and gives its answer. */
  post<Answer>(path: 'sign_in' | 'token' | 'delete', body: Record<string, string>): Promise<Answer>;
  keyValueStore: KeyValueStore;
  secureStore: SecureStore;
}

const isFresh = ({ obtainedAt = 0, expiresAt }: Session) =>
  Date.now() >= obtainedAt && Date.now() < expiresAt - MARGIN;

const toSession = (answer: TokenAnswer): Session => ({
  idToken: answer.id_token,
  refreshToken: answer.refresh_token,
  obtainedAt: Date.now(),
  expiresAt: Date.now() + answer.expires_in * 1000,
});

/**
 * Who is signed in stands in the key-value store, which answers at once; the tokens stand in the secure store.
 * Both outlive a restart.
 */
export function createIdentityProvider({
  post,
  keyValueStore,
  secureStore,
}: IdentityProviderParts): IdentityProvider {
  // Each sign-in and sign-out starts a new turn. Work begun in an earlier one must not bring its tokens back.
  let turn = 0;
  let signIns = 0;
  const changes = createChannel<void>();
  const ensureCurrent = (startedIn: number) => {
    if (turn !== startedIn) throw new Error('The sign-in has been replaced or ended');
  };

  const keepSession = (session: Session) =>
    secureStore.setItem(SESSION_KEY, JSON.stringify(session), options);

  async function readSession(): Promise<Session> {
    const startedIn = turn;
    const kept = await secureStore.getItem(SESSION_KEY, options);
    if (kept !== null) return JSON.parse(kept);
    // The phone has lost the tokens. Nobody would ask a user who still counts as signed in to do so again.
    if (turn === startedIn) forgetUser();
    throw new Error('User is not signed in');
  }

  async function getIdToken(forceRefresh = false): Promise<string> {
    const startedIn = turn;
    const session = await readSession();
    if (!forceRefresh && isFresh(session)) return session.idToken;
    const fresh = toSession(await post<TokenAnswer>('token', { refresh_token: session.refreshToken }));
    ensureCurrent(startedIn);
    await keepSession(fresh);
    return fresh.idToken;
  }

  function getCurrentUser(): IdentityUser | null {
    const kept = keyValueStore.getString(USER_KEY);
    return kept ? { providerData: [], ...(JSON.parse(kept) as Profile), getIdToken } : null;
  }

  function forgetUser(): void {
    keyValueStore.remove(USER_KEY);
    changes.send();
  }

  async function signOut(): Promise<void> {
    turn++;
    try {
      forgetUser();
    } finally {
      await secureStore.deleteItem(SESSION_KEY, options);
    }
  }

  return {
    getCurrentUser,
    onUserChanged: changes.subscribe,
    countSignIns: () => signIns,
    async signIn(provider, credential, nonce) {
      signIns++;
      const startedIn = ++turn;
      const answer = await post<TokenAnswer & Profile>('sign_in', {
        provider,
        credential,
        ...(nonce && { nonce }),
      });
      ensureCurrent(startedIn);
      await keepSession(toSession(answer));
      ensureCurrent(startedIn);
      const { uid, email } = answer;
      const profile = { uid, email, providerData: [{ providerId: provider, email }] };
      keyValueStore.set(USER_KEY, JSON.stringify(profile));
      changes.send();
      return { ...profile, getIdToken };
    },
    signOut,
    async deleteUser() {
      await post('delete', { id_token: await getIdToken() });
      await signOut();
    },
  };
}
