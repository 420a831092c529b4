/** The question for stars that the phone's store shows over the app. */
export interface StoreReview {
  /** Whether the store has put its question. Fails when it can't. */
  request(): Promise<boolean>;
}

/** How the question ends in a browser. */
export interface PretendedReview {
  answer: 'yes' | 'no' | 'error';
}
