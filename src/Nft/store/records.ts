import type { RozivAmount } from 'src/utils/amounts';

export const OnboardingStep = {
  LEGS_ACQUISITION: 'legs_acquisition',
  DEMO_BATTLES: 'demo_battles',
  BATTLE_COINS_ACQUISITION: 'battle_coins_acquisition',
  ARENA_TRAINING: 'arena_training',
  LIMITED_GAME_MODES: 'limited_game_modes',
  LIMITED_EXCHANGES: 'limited_exchanges',
  COMPLETED: 'completed',
} as const;
export type OnboardingStep = (typeof OnboardingStep)[keyof typeof OnboardingStep];

export interface Player {
  id: string;
  username: string;
  /** May be empty. */
  first_name: string;
  avatar_url: string | null;
  steps: number;
  battle_coins: number;
  free_recharge_available: boolean;
  /** The most that may still be exchanged into battle coins; null: no limit. */
  deposit_limit: RozivAmount | null;
  onboarding_step: OnboardingStep;
  onboarding_challenges_played: number;
  onboarding_challenges_submitted: number;
}

/** An NFT that the user's account holds. Whoever made it has written its texts and links. */
export interface ExternalNftItem {
  token?: { token_id: string };
  title: string;
  description: string;
  media_url: string;
  collection_url?: string | null;
  collection_name: string;
}

export interface NftCollection {
  name: string;
  /** Not the game's own. */
  external: boolean;
  items: Omit<ExternalNftItem, 'collection_name'>[];
}
