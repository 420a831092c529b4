import type { RozivAmount } from 'src/utils/amounts';
import type {
  ArenaAccessProtocol,
  ArenaBattleOutcome,
  ArenaBattleStatus,
  ArenaTicketStatus,
  BattleMode,
  BattleOutcome,
  ChallengeState,
  OnboardingStep,
} from './enums';

// What the game's server sends. Times are Unix seconds; prices, stakes and prizes are battle coins.

export interface Player {
  id: string;
  username: string;
  /** May be empty. */
  first_name: string;
  avatar_url: string | null;
  steps: number;
  battle_coins: number;
  /** The server fills the energy of one pair of legs for nothing. */
  free_recharge_available: boolean;
  /** The most that may still be exchanged into battle coins; null: no limit. */
  deposit_limit: RozivAmount | null;
  onboarding_step: OnboardingStep;
  onboarding_challenges_played: number;
  onboarding_challenges_submitted: number;
}

export interface NextLevel {
  id: string;
  number: number;
  price: number;
  progress: number;
  threshold: number;
  /** Only an unlocked level can be bought. */
  status: 'unlocked' | (string & {});
}

export interface Trait {
  type: string;
  name: string;
  /** How common it is, in per cent. */
  weight: number;
}

/** An NFT that plays for its owner. */
export interface Legs {
  id: string;
  title: string;
  number: number;
  /** The address of the picture. */
  url: string;
  level: number;
  /** Null at the highest level. */
  next_level?: NextLevel | null;
  /** Power: the points of one perfect tap. */
  step_boost: number;
  current_energy: number;
  max_energy: number;
  /** When each spent unit comes back, the next one first. */
  energy_cooldowns: number[];
  rarity: 'common' | 'rare' | 'epic' | (string & {});
  traits: Trait[];
  collection?: { name: string; description: string } | null;
}

export interface ArenaAccess {
  granted: boolean;
  protocol: ArenaAccessProtocol;
  /** The arena whose battles open this one. */
  arena_id: string;
  /** How many battles or victories open it. */
  threshold: number;
  /** Battles so far. */
  played: number;
  /** Victories so far. */
  progress: number;
}

export interface Arena {
  id: string;
  label: string;
  /** What each player puts in: 0 in a free arena, null without a limit. */
  stake: number | null;
  position: number;
  access: ArenaAccess;
}

/** A search for a rival. */
export interface ArenaTicket {
  id: string;
  status: ArenaTicketStatus;
  expires_at: number;
  /** May come a little later than the match. */
  battle_id?: string | null;
  arena_id: string;
}

export interface GameplayScores {
  good: number;
  perfect: number;
  good_taps: number;
  perfect_taps: number;
  missed_taps: number;
}

export interface RacerScore extends GameplayScores {
  total: number;
  submitted_in_time: boolean;
}

/** One side of a battle. */
export interface RacerProfile {
  /** Empty for a side that the app has put together itself. */
  id: string;
  player_id: string;
  player_username: string;
  player_first_name: string;
  player_avatar_url?: string | null;
  physical_steps: number;
  legs_id: string;
  legs_title: string;
  legs_number: number;
  legs_media_url: string;
  legs_rarity: Legs['rarity'];
  legs_level: number;
  legs_step_boost: number;
  score?: RacerScore | null;
}

/** How hard a run is. */
export interface RaceConfig {
  /** Tiles in the run. */
  steps: number;
  /** What a tile needs for the length of the road, in milliseconds. */
  tile_onscreen_duration_ms: number;
  /** The same for the last tile; 0: like the first. */
  tile_onscreen_duration_end_ms?: number;
  /** Between two rows, in halves of a tile's height. */
  min_tile_distance: number;
  max_tile_distance: number;
  /** The share of rows with two tiles. */
  double_tile_percent: number;
  /** How much of a tile has to overlap the target zone. */
  good_overlap_percent: number;
  perfect_overlap_percent: number;
  tappable_area_multiplier?: number;
  fadeout_duration_ms?: number;
  simultaneous_taps_duration_ms?: number;
  /** Tiles that score double. */
  x2_score_tiles_amount?: number;
  x3_score_tiles_amount?: number;
  x5_score_tiles_amount?: number;
}

interface Battle {
  id: string;
  racer_profiles: RacerProfile[];
  race_config?: RaceConfig | null;
}

export interface ArenaTrainingBattle extends Battle {
  status: ArenaBattleStatus;
  outcome: ArenaBattleOutcome;
  /** The run has to be sent by then. */
  autocomplete_at: number;
}

export interface ArenaBattle extends ArenaTrainingBattle {
  gross_prize: number;
  /** What the player gets of it. */
  payout: number;
  fee: number;
  fee_percent: number | string;
}

export interface DemoBattle extends Battle {
  outcome: BattleOutcome;
}

export interface Payout {
  id: string;
  applied_fee_percent?: number | null;
}

/** A friends battle, as the player who made it and the one who accepted it get it. */
export interface Challenge extends Battle {
  state: ChallengeState;
  /** What each side puts in. */
  stake: number;
  expires_at: number;
  invitation_url: string;
  /** A completed battle without a winner is a draw. */
  winner_id?: string | null;
  /** A prize or refund that waits to be claimed. It comes some time after the end. */
  payout?: Payout | null;
}

export interface ChallengeInvitation {
  id: string;
  /** Any other is pending. */
  status: 'active' | 'accepted' | 'completed' | (string & {});
  challenge_id: string;
  stake: number;
  expires_at: number;
  challenger_username: string;
  challenger_first_name: string;
  challenger_avatar_url?: string | null;
}

export interface ExchangeOrder {
  /** The game's server knows the payment for the order by it. */
  memo?: string;
}

export interface BattleConfigs {
  /** The least stake of a friends battle. */
  challenge_stake_min: number;
  challenge_stake_max: number;
  /** The fewest battle coins that can be exchanged into Roziv. */
  bc_to_roziv_min_amount?: number;
  onboarding?: {
    /** How many battles must be played before battle coins can be exchanged into Roziv. */
    challenges_to_complete: number;
  };
}

export interface LeagueEntry {
  player_id: string;
  player_username: string;
  player_avatar_url?: string | null;
  player_legs_url: string;
  position: number;
  wins: number;
}

/** Who plays, with what and how: handed from screen to screen. */
export interface BattlePlayer {
  player: Player;
  nft: Legs;
  mode: BattleMode;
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
