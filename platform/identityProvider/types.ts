export type SocialProvider = 'google' | 'apple';

/** One of the sign-ins that lead to a user. */
export interface ProviderEntry {
  providerId: SocialProvider;
  email: string | null;
}

export interface IdentityUser {
  uid: string;
  email: string | null;
  providerData: ProviderEntry[];
  getIdToken(forceRefresh?: boolean): Promise<string>;
}

/** The service that turns a Google or Apple sign-in into an identity token. */
export interface IdentityProvider {
  getCurrentUser(): IdentityUser | null;
  /** Tells of each sign-in and sign-out. Gives what ends the listening. */
  onUserChanged(listener: () => void): () => void;
  /** `nonce`: the text whose hash the provider was asked to write into the credential. */
  signIn(provider: SocialProvider, credential: string, nonce?: string): Promise<IdentityUser>;
  /** Fails when the tokens could not be deleted; may be called again, also without a user. */
  signOut(): Promise<void>;
  /** Deletes the current user's account with the service, and signs out. */
  deleteUser(): Promise<void>;
  /** Rises as a sign-in begins: tells whether the tokens may be somebody else's by now. */
  countSignIns(): number;
}
