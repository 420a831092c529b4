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
  isAvailable(): Promise<boolean>;
  show(placement: string): Promise<void>;
  on<Event extends keyof RewardedAdEvents>(event: Event, listener: RewardedAdEvents[Event]): () => void;
}
