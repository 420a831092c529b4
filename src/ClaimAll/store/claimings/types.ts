/** The sources of a claim, in the order in which the sheet shows them unless it is told another. */
export const ClaimingType = {
  STEPS: 'STEPS',
  JARS: 'JARS',
  LESSONS: 'LESSONS',
  QUESTS: 'QUESTS',
  WHEEL: 'WHEEL',
  TG_GAME: 'TG_GAME',
} as const;
export type ClaimingType = (typeof ClaimingType)[keyof typeof ClaimingType];

export const ClaimingState = {
  CLAIMED: 'CLAIMED',
  CLAIMABLE: 'CLAIMABLE',
  /** Empty or locked: the source takes no part in the claim. */
  UNCLAIMABLE: 'UNCLAIMABLE',
  LOADING: 'LOADING',
  ERROR: 'ERROR',
  BURNING: 'BURNING',
} as const;
export type ClaimingState = (typeof ClaimingState)[keyof typeof ClaimingState];

/** The states that a claim sets. A card in one of them no longer follows its source. */
export type ClaimingProgress = 'LOADING' | 'CLAIMED' | 'ERROR';

export type ClaimingResults = Record<ClaimingType, boolean>;
