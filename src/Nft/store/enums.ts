/** Where the game's server sees a player who is still learning it. */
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

export const BattleMode = {
  /** Against a matched player, for a stake. */
  ARENA: 'arena',
  /** The onboarding's free arena battle. */
  ARENA_TRAINING: 'arena_training',
  FRIENDS_CREATE: 'friends_create',
  FRIENDS_ACCEPT: 'friends_accept',
  /** The onboarding's battle against a bot. */
  DEMO: 'demo',
} as const;
export type BattleMode = (typeof BattleMode)[keyof typeof BattleMode];

/** A player's result, of a demo battle as of any other. */
export const BattleOutcome = {
  ONGOING: 'ongoing',
  VICTORY: 'victory',
  DEFEAT: 'defeat',
  DRAW: 'draw',
} as const;
export type BattleOutcome = (typeof BattleOutcome)[keyof typeof BattleOutcome];

export const ArenaAccessProtocol = {
  /** Open or closed, as the server says. */
  FIXED: 'fixed',
  /** Opens after so many battles in another arena. */
  BATTLE_PROVED: 'battle_proved',
  /** Opens after so many victories there. */
  VICTORY_PROVED: 'victory_proved',
} as const;
export type ArenaAccessProtocol = (typeof ArenaAccessProtocol)[keyof typeof ArenaAccessProtocol];

export const ArenaTicketStatus = { PENDING: 'pending', MATCHED: 'matched', EXPIRED: 'expired' } as const;
export type ArenaTicketStatus = (typeof ArenaTicketStatus)[keyof typeof ArenaTicketStatus];

export const ArenaBattleStatus = { ONGOING: 'ongoing', COMPLETED: 'completed' } as const;
export type ArenaBattleStatus = (typeof ArenaBattleStatus)[keyof typeof ArenaBattleStatus];

export const ArenaBattleOutcome = {
  PENDING: 'pending',
  VICTORY: 'victory',
  DEFEAT: 'defeat',
  DRAW: 'draw',
} as const;
export type ArenaBattleOutcome = (typeof ArenaBattleOutcome)[keyof typeof ArenaBattleOutcome];

/** How far a friends battle is. All but completed, expired and cancelled ones are pending for the user. */
export const ChallengeState = {
  initiated: 'initiated',
  awaiting_stake: 'awaiting_stake',
  submitted: 'submitted',
  discarded: 'discarded',
  expired: 'expired',
  cancelled: 'cancelled',
  accepted: 'accepted',
  completed: 'completed',
} as const;
export type ChallengeState = (typeof ChallengeState)[keyof typeof ChallengeState];

// Codes in the refusals of the game's server.

export const ApiCreateChallengeErrorCode = { BATTLE_CAP_REACHED: 'too_many_challenges' } as const;

export const ApiAcceptChallengeErrorCode = {
  BATTLE_EXPIRED: 'challenge_expired',
  BATTLE_CANCELLED: 'challenge_cancelled',
  BATTLE_TAKEN: 'challenge_taken',
  NOT_ENOUGH_ENERGY: 'not_enough_energy',
  NOT_ENOUGH_BATTLE_COINS: 'not_enough_battle_coins',
} as const;

export const ApiCreateArenaTicketErrorCode = {
  NOT_ENOUGH_ENERGY: 'not_enough_energy',
  NOT_ENOUGH_BATTLE_COINS: 'not_enough_battle_coins',
} as const;

export const ApiInviteChallengeErrorCode = {
  PLAYER_BATTLE_CAP_REACHED: 'player_reached_invitation_limit',
  BATTLE_INVITATION_CAP_REACHED: 'challenge_reached_invitation_limit',
  INVITED_TO_OWN_BATTLE: 'invited_to_own_challenge',
} as const;
