export type SocialProvider = 'google' | 'apple';

export interface IdentityUser {
  uid: string;
  email: string | null;
  getIdToken(forceRefresh?: boolean): Promise<string>;
}

/** The service that turns a Google or Apple sign-in into an identity token. */
export interface IdentityProvider {
  getCurrentUser(): IdentityUser | null;
  /** `nonce`: the text whose hash the provider was asked to write into the credential. */
  signIn(provider: SocialProvider, credential: string, nonce?: string): Promise<IdentityUser>;
  signOut(): Promise<void>;
}
