import type { SelfHandledCampaign } from '../analyticsServices/types';
import type { AppStateStatus } from '../appState/types';
import type { PretendedAuthentication } from '../deviceAuthentication/types';
import type { JournalEntry } from '../journal/types';
import type { NetworkStatus } from '../network/types';
import type { AuthorizationStatus, PushMessage } from '../pushMessaging/types';
import type { PretendedReview } from '../storeReview/types';
import type { PretendedStore } from '../storeUpdates/types';

export type AdOutcome = 'rewarded' | 'closed' | 'loadFailed' | 'showFailed' | 'unavailable';

/** What a test can make happen around the app in a browser. A service's entries appear once it has loaded. */
export interface World {
  /** Set before the page loads: the link that opens the app. */
  initialLink?: string;
  /** Set before the page loads: what the store hands over about the installation. */
  installReferrer?: string;
  /** Set before the page loads: the push message whose tap starts the app. */
  initialMessage?: PushMessage;
  /** Set before the page loads: the link that the service for dynamic links kept for the app. */
  initialDynamicLink?: string;
  openLink(url: string): void;
  openDynamicLink(url: string): void;
  /** What is enrolled on the phone, and how its prompt ends. Outlasts a reload. */
  setDeviceAuthentication(changes: Partial<PretendedAuthentication>): void;
  /** The build that the store offers, and how an update ends. Outlasts a reload. */
  setStoreUpdate(changes: Partial<PretendedStore>): void;
  /** How the store's question for stars ends. Outlasts a reload. */
  setStoreReview(changes: Partial<PretendedReview>): void;
  setNetwork(status: NetworkStatus): void;
  setAppState(status: AppStateStatus): void;
  /** A push message arrives while the app is in front. */
  receiveMessage(message: PushMessage): void;
  /** The user taps a push message. */
  openMessage(message: PushMessage): void;
  /** What the user answers, or has answered, to the question for notifications. */
  setNotificationPermission(status: AuthorizationStatus, wasAsked?: boolean): void;
  /** The engagement service hands over a campaign for the app to show. */
  deliverCampaign(campaign?: SelfHandledCampaign): void;
  takeScreenshot(): void;
  /** How rewarded videos end from now on. */
  setAdOutcome(outcome: AdOutcome): void;
  /** Signs in with a secret phrase, past the sign-in screens. */
  signIn(phrase: string): Promise<void>;
  /** The app's routes, by feature. */
  routes: Record<string, string[]>;
  /** Opens a route. */
  navigate(name: string, params?: object): void;
  /** The route in front. */
  getRoute(): string | undefined;
  /** The calls to outside services so far, oldest first. */
  readJournal(): JournalEntry[];
}
