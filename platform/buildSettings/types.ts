/** Everything that differs from build to build. Nothing here may be changed from outside the build. */
export interface BuildSettings {
  /** Scheme and host of the maker's servers, without a path: "https://api.roziv.example". */
  apiHost: string;
  /** Scheme and host for internal tests; "{number}" stands for the staging number. */
  stagingApiHost: string;
  /** Set in end-to-end test builds, which skip introductions and ads. */
  isE2E: boolean;
  /** Set in the maker's internal builds. */
  isInternal: boolean;
  /** Whether this build has the developer menu. */
  hasDevMenu: boolean;
  /** Token of the install-attribution service: twelve lower-case letters and digits. */
  attributionToken: string;
  /** The app's id at the engagement service: 24 upper-case letters and digits. */
  engagementAppId: string;
  /** The app's keys at the ad network: nine lower-case hexadecimal digits each. */
  adsAppKeys: { android: string; ios: string };
  /** The service that turns a Google or Apple sign-in into an identity token. */
  identityUrl: string;
  /** The app's names at Google and Apple, and the maker's page to which their web sign-ins answer. */
  socialSignIn: { googleClientId: string; appleServiceId: string; redirectUrl: string };
  /** The step-counting companion app in the stores. */
  companionApp: { packageId: string; appStoreId: number; appStoreSlug: string; appStoreProviderId: string };
  /** In a browser: whether the companion app counts as installed. The sandbox plays it then. */
  hasCompanionApp: boolean;
  /** Whether an empty ad plays where no ad network is built in. Internal builds always have it. */
  hasAds: boolean;
  /** Host of the over-the-air update service, without a scheme. */
  otaHost: string;
  /** Deployment from which internal builds of this system take bundles; empty: none. */
  otaStagingKey: string;
  /** Ed25519 public key (base58) that must have signed every script bundle before it is installed. */
  otaPublicKey: string;
  /** Service name of the keychain item in which older builds kept all secrets together. */
  legacyKeychainService: string;
  /** The hosts whose https links lead into the app. */
  linkHosts: { app: string; wallet: string; dynamic: string };
  supportEmail: string;
  /** The maker's public web site. */
  websiteUrl: string;
  /** Scheme and host of the widget in which boosters are paid by card, by network. */
  wertOrigins: { mainnet: string; testnet: string };
  /** Who takes the token back that controls a user's address on EVM networks; empty: nobody, and it is never given away. */
  chainKeyReturnAccounts: { mainnet: string; testnet: string };
  /** NEAR JSON-RPC nodes by network; a browser build of the sandbox uses the page's own server. */
  nearNodes: { mainnet: string; testnet: string };
  /** The multi-party-computation signing service by network, with the key and salt that it signs with. */
  mpc: Record<'mainnet' | 'testnet', { url: string; publicKey: string; salt: string }>;
  /** Where the stand-ins of vendor services report what they were told; empty: kept in memory only. */
  journalUrl: string;
}
