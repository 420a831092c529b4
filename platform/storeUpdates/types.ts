/** What `checkUpdate` answers when an update has been downloaded and waits to be installed. */
export const UPDATE_DOWNLOADED = -1;

/** Newer builds of the app from the phone's store. */
export interface StoreUpdates {
  /** The newest build that the store offers, or `UPDATE_DOWNLOADED`. */
  checkUpdate(): Promise<number>;
  /** A hard update installs and restarts. Any other downloads in the background, and is true once it has. */
  startUpdate(isHard: boolean): Promise<boolean>;
  /** Installs what was downloaded, and restarts. */
  completeUpdate(): void;
}

/** The store that a browser pretends to have. */
export interface PretendedStore {
  build: number;
  /** How a started update ends. */
  answer: 'accepted' | 'declined' | 'error';
}
