import { ErrorReporter } from 'src/shared/errorReporter';
import { isRefusal } from 'src/shared/relayer/isRefusal';
import type { WalletStore } from 'src/shared/store/hooks';
import type { NftParams } from '../Navigator';
import { BattleMode, ChallengeState } from '../store/enums';
import {
  acceptChallenge,
  createChallenge,
  createDemoBattle,
  getChallenge,
  getChallengeInvitations,
  getChallenges,
  getLegs,
  retryChallenge,
  submitArenaBattleScore,
  submitArenaTrainingBattleScore,
  submitChallengeScore,
} from '../store/heroRequests';
import { getBattles, getFinalGameResult } from '../store/nftGameSelectors';
import { nftGameActions } from '../store/nftGameSlice';
import { getAllLegs } from '../store/nftsSelectors';
import type { Challenge, GameplayScores, Legs } from '../store/records';
import { isRefusedFor } from '../store/refusals';

/** Invitations that may be accepted already: the answer to that was lost. Whoever has left may come back to them. */
const inDoubt = new Set<string>();

/** Legs that may have paid for a new battle already, for the same reason, with the battles that were there before. */
const createdInDoubt = new Map<string, ReadonlySet<string>>();

/** What the game's server is asked and told about the battle of a run. */
export class Battle {
  /** That of a search for a rival is known from the start. */
  id?: string;
  /** The run's score may be there, whatever became of the answer. */
  private hasSentScore = false;
  /** When all energy would have been back before another run was asked for. Set until the answer is there. */
  private restoredBefore?: number;
  /** That run was found to be paid for. It has yet to begin. */
  private hasPaidRetry = false;

  constructor(
    private readonly store: WalletStore,
    private readonly setup: NftParams['NftGameplay'],
  ) {
    this.id = setup.battleId;
  }

  private get legsId(): string {
    return this.setup.battlePlayer.nft.id;
  }

  /** Makes the next run ready. Costs a friends battle a point of energy each time, and whoever accepts one the stake. */
  async prepare(): Promise<void> {
    const { dispatch } = this.store;
    const { mode, nft } = this.setup.battlePlayer;
    if (mode === BattleMode.DEMO) {
      this.id = (await dispatch(createDemoBattle({ legsId: nft.id })).unwrap()).id;
      return;
    }
    this.id = mode === BattleMode.FRIENDS_ACCEPT ? await this.accept() : await this.create();
    this.hasSentScore = false;
    // The battle is paid for: it begins, whatever becomes of this read.
    void dispatch(getLegs({ id: nft.id }));
  }

  private async create(): Promise<string> {
    const { id, store, legsId } = this;
    if (id) return this.retry(id);
    const before = createdInDoubt.get(legsId);
    const known = before && (await this.findCreated(before));
    createdInDoubt.set(legsId, before ?? new Set(getBattles(store.getState()).map((battle) => battle.id)));
    const created = known ?? (await store.dispatch(createChallenge({ legsId })).unwrap()).id;
    createdInDoubt.delete(legsId);
    return created;
  }

  /** The newest one that nobody has run yet. */
  private async findCreated(before: ReadonlySet<string>): Promise<string | undefined> {
    const battles = await this.store.dispatch(getChallenges()).unwrap();
    const isUnused = ({ id, state, racer_profiles }: Challenge) =>
      state === ChallengeState.initiated &&
      !before.has(id) &&
      racer_profiles.every(({ legs_id, score }) => legs_id === this.legsId && !score);
    const [created] = battles.filter(isUnused).sort((one, other) => other.expires_at - one.expires_at);
    return created && this.resume(created.id);
  }

  private async retry(challengeId: string): Promise<string> {
    const { dispatch, getState } = this.store;
    if (!(await this.isRetryPaid())) {
      this.restoredBefore = getLastRestoring(getAllLegs(getState()).find(({ id }) => id === this.legsId));
      try {
        await dispatch(retryChallenge({ challengeId })).unwrap();
        this.restoredBefore = undefined;
        return challengeId;
      } catch (error) {
        if (isRefusal(error)) this.restoredBefore = undefined;
        // Looked up at once: after an ad has given the energy back, it would seem that nothing was paid.
        if (!(await this.isRetryPaid().catch(() => false))) throw error;
      }
    }
    await this.resume(challengeId);
    this.restoredBefore = undefined;
    this.hasPaidRetry = false;
    return challengeId;
  }

  /** Whether the run whose answer was lost has cost its energy. */
  private async isRetryPaid(): Promise<boolean> {
    const { restoredBefore, store, legsId } = this;
    if (restoredBefore === undefined) return false;
    this.hasPaidRetry ||=
      getLastRestoring(await store.dispatch(getLegs({ id: legsId })).unwrap()) > restoredBefore;
    return this.hasPaidRetry;
  }

  /** Takes up a battle that is paid for. */
  private async resume(challengeId: string): Promise<string> {
    const { dispatch } = this.store;
    const challenge = await dispatch(getChallenge({ challengeId })).unwrap();
    dispatch(nftGameActions.takeRaceConfig(challenge));
    return challenge.id;
  }

  private async accept(): Promise<string> {
    const { invitationId = '', battlePlayer } = this.setup;
    const known = inDoubt.has(invitationId) ? await this.findAccepted(invitationId) : undefined;
    inDoubt.add(invitationId);
    const request = acceptChallenge({ invitationId, legsId: battlePlayer.nft.id });
    const id = known ?? (await this.store.dispatch(request).unwrap()).id;
    inDoubt.delete(invitationId);
    return id;
  }

  private async findAccepted(invitationId: string): Promise<string | undefined> {
    const invitations = await this.store.dispatch(getChallengeInvitations()).unwrap();
    const invitation = invitations.find(({ id }) => id === invitationId);
    return invitation?.status === 'accepted' ? this.resume(invitation.challenge_id) : undefined;
  }

  /** Sends the score of the run that is over. A bot's battle gets it with its summary. */
  async submit(): Promise<void> {
    const { id, store, setup } = this;
    const gameplayScores = getScores(store);
    if (!id || !gameplayScores) return;
    const { submissionToken, battlePlayer } = setup;
    const { mode } = battlePlayer;
    if (mode === BattleMode.ARENA_TRAINING)
      await finish(store.dispatch(submitArenaTrainingBattleScore({ battleId: id, gameplayScores })).unwrap());
    else if (mode === BattleMode.ARENA && submissionToken)
      await finish(
        store.dispatch(submitArenaBattleScore({ battleId: id, gameplayScores, submissionToken })).unwrap(),
      );
    else if (mode === BattleMode.ARENA)
      ErrorReporter.reportException(new Error('An arena battle came without its submission token'));
    else if (!this.hasSentScore || !(await this.isScored(id))) {
      this.hasSentScore = true;
      await store.dispatch(submitChallengeScore({ challengeId: id, gameplayScores })).unwrap();
    }
  }

  /** A battle that is over takes no score any more: its summary tells the rest. */
  private async isScored(challengeId: string): Promise<boolean> {
    const { state, racer_profiles } = await this.store.dispatch(getChallenge({ challengeId })).unwrap();
    const playerId = this.setup.battlePlayer.player.id;
    return (
      state === ChallengeState.completed ||
      racer_profiles.some(({ player_id, score }) => player_id === playerId && score)
    );
  }
}

/** An arena battle that has ended, or has the score already, takes none: its summary tells the rest. */
async function finish(submission: Promise<unknown>): Promise<void> {
  try {
    await submission;
  } catch (error) {
    if (!isRefusedFor(error, 404, 422)) throw error;
  }
}

/** Each unit of energy that is spent comes back after all others. */
const getLastRestoring = (legs?: Legs): number => legs?.energy_cooldowns.at(-1) ?? 0;

function getScores({ getState }: WalletStore): GameplayScores | undefined {
  const result = getFinalGameResult(getState());
  return (
    result && {
      good: result.scoreGood,
      perfect: result.scorePerfect,
      good_taps: result.tapsGood,
      perfect_taps: result.tapsPerfect,
      missed_taps: result.tapsMiss,
    }
  );
}
