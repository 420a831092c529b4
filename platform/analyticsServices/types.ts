export type EventParams = Record<string, string | number | boolean | undefined>;

export interface FirebaseAnalytics {
  setUserId(id: string): void;
  setUserProperty(name: string, value: string | null): void;
  logEvent(name: string, params?: EventParams): void;
}

export interface SnowplowService {
  initTracker(configuration: Record<string, unknown>): void;
  releaseTracker(): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string | undefined): void;
  trackEvent(name: string, params?: EventParams): void;
}

/** A campaign that the app shows by itself. The marketer's `payload` is a JSON text. */
export interface SelfHandledCampaign {
  accountMeta?: object;
  platform?: string;
  campaign?: { payload?: string };
  campaignData?: object;
}

export interface Engagement {
  initialize(appId: string): void;
  /** Attributes in the order in which they were added. */
  trackEvent(name: string, attributes: [name: string, value: string | number | boolean][]): void;
  setUniqueId(id: string): void;
  setUserName(name: string): void;
  setFirstName(name: string): void;
  setEmail(address: string): void;
  setContactNumber(number: string): void;
  setUserAttribute(name: string, value: unknown): void;
  /** Lets the service show the campaigns that are due. */
  showInApp(): void;
  /** The answer, if a campaign is due, comes later to the listener. */
  requestSelfHandledInApp(): void;
  /** Gives what ends the listening. */
  onSelfHandledInApp(listener: (campaign?: SelfHandledCampaign) => void): () => void;
  reportSelfHandled(what: 'shown' | 'clicked' | 'dismissed', campaign: SelfHandledCampaign): void;
  /** Android only. */
  reportPushPermission(isGranted: boolean): void;
  /** Android only. */
  setUpNotificationChannels(): void;
  setAppStatus(status: 'install' | 'update'): void;
  logout(): void;
}
