/*
 * Turns calls to the game's server into thunks. A dispatched thunk goes through askHero, which
 * sends the request under HERO_PATH and hands back the data inside the envelope, or through
 * tellHero, which drops the answer. nftGameSlice listens to some of the fulfilled actions, for the
 * player, the lists and the tuning of the next run. Some calls build on others: an arena score
 * needs the token that a matched ticket is exchanged for, and a score needs the id of a battle
 * created or accepted before.
 */
import type { Method } from 'axios';
import { buildSettings } from 'platform/buildSettings';
import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path, type Path } from 'src/shared/api/path';
import type { Tokens } from 'src/utils/decimal';
import { HERO_PATH, HERO_TIMEOUT } from './heroApi';
import type {
  Arena,
  ArenaBattle,
  ArenaTicket,
  ArenaTrainingBattle,
  BattleConfigs,
  Challenge,
  ChallengeInvitation,
  DemoBattle,
  ExchangeOrder,
  GameplayScores,
  Legs,
  NftCollection,
  Player,
} from './records';

/** Asks the game's server. A request without an answer is given up, as screens wait for some of them. */
export async function askHero<Data>(method: Method, url: Path, data?: object): Promise<Data> {
  // The address is joined as it stands, so a url must not begin with a slash: path`legs/7` becomes
  // apiHost + '/hero/api/v1/legs/7'.
  const answer = await httpClient.request<Envelope<Data>>({
    method,
    url: buildSettings.apiHost + HERO_PATH + url,
    data,
    timeout: HERO_TIMEOUT,
  });
  // The first data is the body that axios read, the second the envelope's content. Thunks
  // therefore fulfil with the bare record or list.
  return answer.data.data;
}

/** Sends what changes something and has no answer to read. */
async function tellHero(method: Method, url: Path, data?: object): Promise<void> {
  // Awaited so that a failure still rejects the thunk. An empty text as the body does no harm,
  // since ''.data is undefined. Thunks built on this one fulfil without a payload, and reducers
  // have to go by meta.arg.
  await askHero(method, url, data);
}

/** Asks the wallet server, unlike the game's own requests. */
export const getNfts = createApiThunk(
  'api/getNfts',
  async () => (await httpClient.get<Envelope<NftCollection[]>>(path`/api/v1/nfts.json`)).data.data,
);

// The player and the legs

/** Refused with the status 404 for a user who has never played. */
export const getPlayer = createApiThunk('api/getPlayer', () => askHero<Player>('GET', path`player`));

/**
 * The slice takes this answer as newer than any read of the player still under way, so that a late
 * 404 from getPlayer can't restart the onboarding.
 */
export const createPlayer = createApiThunk('api/createPlayer', () => askHero<Player>('POST', path`player`));

/** The player's first pair, which is given once. */
export const claimLegsGift = createApiThunk('api/claimLegsGift', () =>
  askHero<Legs>('POST', path`onboarding/legs_gift`),
);

/**
 * The nftGame slice doesn't keep this list: whoever dispatches the thunk takes the legs from its
 * result.
 */
export const getLegsList = createApiThunk('api/getLegsList', () => askHero<Legs[]>('GET', path`legs`));

export const getLegs = createApiThunk('api/getLegs', ({ id }: { id: string }) =>
  askHero<Legs>('GET', path`legs/${id}`),
);

/**
 * Answers with the legs, though the player changes as well. On success the slice discards reads of
 * the player that began earlier, and the caller has to dispatch getPlayer afterwards.
 */
export const claimFreeRecharge = createApiThunk('api/claimFreeRecharge', ({ id }: { id: string }) =>
  askHero<Legs>('POST', path`legs/${id}/recharges`),
);

/**
 * Takes the id of the level to buy, not its number. As with claimFreeRecharge, getPlayer has to
 * follow, because the answer holds the legs alone.
 */
export const levelUpLegs = createApiThunk(
  'api/levelUpLegs',
  ({ legsId, levelId }: { legsId: string; levelId: string }) =>
    askHero<Legs>('POST', path`legs/${legsId}/levels/${levelId}/purchased`),
);

export const getBattleConfigs = createApiThunk('api/getBattleConfigs', () =>
  askHero<BattleConfigs>('GET', path`config`),
);

// Arenas

export const getArenas = createApiThunk('api/getArenas', () => askHero<Arena[]>('GET', path`arenas`));

/** Looks for a rival. Costs energy and the arena's stake. */
export const createArenaTicket = createApiThunk(
  'api/createArenaTicket',
  ({ arenaId, legsId }: { arenaId: string; legsId: string }) =>
    askHero<ArenaTicket>('POST', path`arenas/${arenaId}/tickets`, { ticket: { legs_id: legsId } }),
);

/**
 * Tickets aren't held in the nftGame slice, so a caller that wants to follow one must keep its id.
 */
export const getArenaTickets = createApiThunk('api/getArenaTickets', () =>
  askHero<ArenaTicket[]>('GET', path`arena_tickets`),
);

export const getArenaTicket = createApiThunk('api/getArenaTicket', ({ id }: { id: string }) =>
  askHero<ArenaTicket>('GET', path`arena_tickets/${id}`),
);

/**
 * Fulfils without a payload: the ticket concerned is known by the id in meta.arg.
 */
export const cancelArenaTicket = createApiThunk('api/cancelArenaTicket', ({ id }: { id: string }) =>
  tellHero('DELETE', path`arena_tickets/${id}`),
);

export const acknowledgeExpiredArenaTicket = createApiThunk(
  'api/acknowledgeExpiredArenaTicket',
  ({ id }: { id: string }) => tellHero('POST', path`arena_tickets/${id}/acknowledged`),
);

/** Gives the token with which the battle's score is sent. */
export const exchangeMatchedArenaTicket = createApiThunk(
  'api/exchangeMatchedArenaTicket',
  async ({ id }: { id: string }) =>
    (await askHero<{ score_submission_token: string }>('POST', path`arena_tickets/${id}/exchanged`))
      .score_submission_token,
);

/**
 * The list leaves the tuning of the next run as it is, even if its battles carry one. The slice
 * takes that from getArenaBattle.
 */
export const getArenaBattles = createApiThunk('api/getArenaBattles', () =>
  askHero<ArenaBattle[]>('GET', path`arena_battles`),
);

/**
 * Not a mere read: if the battle has a race_config, the slice copies it into the config of the
 * next run, unless a developer's override holds. That happens as well when the battle is read just
 * to show it.
 */
export const getArenaBattle = createApiThunk('api/getArenaBattle', ({ id }: { id: string }) =>
  askHero<ArenaBattle>('GET', path`arena_battles/${id}`),
);

/**
 * What the arena, training and demo submissions share. Friends battles go by challengeId instead.
 */
interface Scores {
  battleId: string;
  gameplayScores: GameplayScores;
}

/**
 * Needs exchangeMatchedArenaTicket first: its token is kept in the slice as scoreSubmissionToken
 * and is passed in here. The answer is typed unknown, so the outcome has to be read with
 * getArenaBattle.
 */
export const submitArenaBattleScore = createApiThunk(
  'api/submitArenaBattleScore',
  ({ battleId, gameplayScores, submissionToken }: Scores & { submissionToken: string }) =>
    askHero<unknown>('POST', path`arena_battles/${battleId}/scores`, {
      score: gameplayScores,
      submission_token: submissionToken,
    }),
);

export const acknowledgeArenaBattleResult = createApiThunk(
  'api/acknowledgeArenaBattleResult',
  ({ id }: { id: string }) => tellHero('POST', path`arena_battles/${id}/acknowledged`),
);

// Battles of the onboarding

export const createArenaTrainingBattle = createApiThunk(
  'api/createArenaTrainingBattle',
  ({ legsId }: { legsId: string }) =>
    askHero<ArenaTrainingBattle>('POST', path`onboarding/arena_training_battles`, {
      arena_training_battle: { legs_id: legsId },
    }),
);

/**
 * As with the arena battles, reading the list doesn't touch the tuning of the next run.
 */
export const getArenaTrainingBattles = createApiThunk('api/getArenaTrainingBattles', () =>
  askHero<ArenaTrainingBattle[]>('GET', path`onboarding/arena_training_battles`),
);

/**
 * Unlike getArenaBattle, this sets no tuning: the slice takes it when a training battle is
 * created. To run one that was read again, pass it to nftGameActions.takeRaceConfig.
 */
export const getArenaTrainingBattle = createApiThunk('api/getArenaTrainingBattle', ({ id }: { id: string }) =>
  askHero<ArenaTrainingBattle>('GET', path`onboarding/arena_training_battles/${id}`),
);

/**
 * Sends no token, as a training battle comes from no ticket. The outcome isn't in the typed
 * answer; getArenaTrainingBattle reads the battle again.
 */
export const submitArenaTrainingBattleScore = createApiThunk(
  'api/submitArenaTrainingBattleScore',
  ({ battleId, gameplayScores }: Scores) =>
    askHero<unknown>('POST', path`onboarding/arena_training_battles/${battleId}/scores`, {
      score: gameplayScores,
    }),
);

export const acknowledgeArenaTrainingBattleResult = createApiThunk(
  'api/acknowledgeArenaTrainingBattleResult',
  ({ id }: { id: string }) => tellHero('POST', path`onboarding/arena_training_battles/${id}/acknowledged`),
);

/**
 * The legs are nested under battle here, and the race_config of the answer tunes the next run.
 */
export const createDemoBattle = createApiThunk('api/createDemoBattle', ({ legsId }: { legsId: string }) =>
  askHero<DemoBattle>('POST', path`onboarding/battles`, { battle: { legs_id: legsId } }),
);

/** Gives the battle with its outcome. */
export const submitDemoBattleScore = createApiThunk(
  'api/submitDemoBattleScore',
  ({ battleId, gameplayScores }: Scores) =>
    askHero<DemoBattle>('POST', path`onboarding/battles/${battleId}/scores`, { score: gameplayScores }),
);

// Friends battles

export const createChallenge = createApiThunk('api/createChallenge', ({ legsId }: { legsId: string }) =>
  askHero<Challenge>('POST', path`challenges`, { challenge: { legs_id: legsId } }),
);

/**
 * Sends no legs, just the id of the challenge. The answer tunes the next run, like that of
 * createChallenge.
 */
export const retryChallenge = createApiThunk(
  'api/retryChallenge',
  ({ challengeId }: { challengeId: string }) =>
    askHero<Challenge>('POST', path`challenges/${challengeId}/retries`),
);

/** Those that the player has made. */
export const getChallenges = createApiThunk('api/getChallenges', () =>
  askHero<Challenge[]>('GET', path`challenges`),
);

/**
 * The answer isn't merged into the slice's battles. Those change when getChallenges reads the
 * whole list.
 */
export const getChallenge = createApiThunk('api/getChallenge', ({ challengeId }: { challengeId: string }) =>
  askHero<Challenge>('GET', path`challenges/${challengeId}`),
);

/**
 * Takes the challenge's own id, also for a battle that came by an invitation: acceptChallenge
 * answers with that challenge.
 */
export const submitChallengeScore = createApiThunk(
  'api/submitChallengeScore',
  ({ challengeId, gameplayScores }: { challengeId: string; gameplayScores: GameplayScores }) =>
    askHero<unknown>('POST', path`challenges/${challengeId}/scores`, { score: gameplayScores }),
);

/**
 * On success the slice strikes these ids from paidOut.battles. After a failure they stay there, so
 * the log goes on hiding the battles and the request can be sent again.
 */
export const archiveChallenges = createApiThunk(
  'api/archiveChallenges',
  ({ challengeIds }: { challengeIds: string[] }) =>
    tellHero('POST', path`challenges/archivations`, { ids: challengeIds }),
);

/**
 * The slice leaves out invitations noted as paid out, and raises the badge if more of the rest are
 * completed than before.
 */
export const getChallengeInvitations = createApiThunk('api/getChallengeInvitations', () =>
  askHero<ChallengeInvitation[]>('GET', path`challenge_invitations`),
);

/**
 * Turns an invitation into a challenge. Here legs_id stands at the top of the body, not nested as
 * in createChallenge. The answer tunes the next run.
 */
export const acceptChallenge = createApiThunk(
  'api/acceptChallenge',
  ({ invitationId, legsId }: { invitationId: string; legsId: string }) =>
    askHero<Challenge>('POST', path`challenge_invitations/${invitationId}/accepted`, { legs_id: legsId }),
);

export const archiveChallengeInvitations = createApiThunk(
  'api/archiveChallengeInvitations',
  async ({ invitationIds }: { invitationIds: string[] }) => {
    await tellHero('POST', path`challenge_invitations/archivations`, { ids: invitationIds });
    // Reached once the server has taken the request, as a failure throws above. The slice goes by
    // the ids in meta.arg, not by this value.
    return true;
  },
);

/**
 * Takes ids of payouts, not of battles. It doesn't hide the battles from the log: that needs
 * notePaidOut with the ids of the challenges or invitations.
 */
export const claimChallengePayout = createApiThunk(
  'api/claimChallengePayout',
  ({ payoutIds }: { payoutIds: string[] }) => tellHero('POST', path`payouts/claims`, { ids: payoutIds }),
);

/** Leaves no result: nobody can play it any more. */
export const cancelChallenge = createApiThunk(
  'api/cancelChallenge',
  ({ challengeId }: { challengeId: string }) => tellHero('POST', path`challenges/${challengeId}/cancelled`),
);

/** Sets the wager of a battle that has been run, and takes it. Then friends can be invited. */
export const submitChallengeStake = createApiThunk(
  'api/submitChallengeStake',
  ({ challengeId, stake }: { challengeId: string; stake: number }) =>
    askHero<Challenge>('POST', path`challenges/${challengeId}/submitted`, { stake }),
);

/** Takes an invitation from its link. */
export const inviteChallenge = createApiThunk('api/inviteChallenge', ({ token }: { token: string }) =>
  askHero<ChallengeInvitation>('POST', path`challenge_invitations`, { invitation_token: token }),
);

// The battle wallet. Amounts are whole coins, as texts.

export const exchangeRozivToBc = createApiThunk('api/exchangeRozivToBc', ({ amount }: { amount: Tokens }) =>
  askHero<ExchangeOrder | null>('POST', path`battle_wallet/exchange_orders/roziv_to_bc`, {
    exchange_order: { amount },
  }),
);

/**
 * Gives no order back, unlike the other direction, which may answer with one or with null.
 */
export const exchangeBcToRoziv = createApiThunk('api/exchangeBcToRoziv', ({ amount }: { amount: Tokens }) =>
  tellHero('POST', path`battle_wallet/exchange_orders/bc_to_roziv`, { exchange_order: { amount } }),
);
