export interface RewardedAdEvents {
  opened: () => void;
  closed: () => void;
  rewarded: () => void;
  availabilityChanged: (isAvailable: boolean) => void;
  loadFailed: (error: Error) => void;
  showFailed: (error: Error) => void;
}

/** Rewarded video. Each event has one listener at a time: a later one replaces the earlier. */
export interface RewardedAds {
  setServerParams(params: Record<string, string>): void;
  /** Opens the ad network's own screens for trying its set-up. */
  launchTestSuite(): void;
  isAvailable(): Promise<boolean>;
  show(placement: string): Promise<void>;
  on<Event extends keyof RewardedAdEvents>(event: Event, listener: RewardedAdEvents[Event]): () => void;
}

/** What the ad network is told before it plays anything. */
export interface AdNetwork {
  setMetaData(name: string, values: string[]): Promise<void>;
  trackNetworkState(isOn: boolean): Promise<void>;
  setUserId(id: string): Promise<void>;
  setSegment(segment: { segmentName: string }): Promise<void>;
  setConsent(isGiven: boolean): Promise<void>;
  init(appKey: string, adUnits: string[]): Promise<void>;
}

/** The app's own native module beside the ad network's. */
export interface AdCompanion {
  isReady(): Promise<boolean>;
  setPrivacy(privacy: { ccpa: boolean; coppa: boolean; appTracking: boolean }): Promise<void>;
}
