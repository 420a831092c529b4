import { changeOnce } from 'src/shared/api/changeOnce';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { keepTrying } from 'src/shared/chain/patience';
import { ErrorReporter } from 'src/shared/errorReporter';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { NftParams } from '../Navigator';
import { BattleMode, ChallengeState } from '../store/enums';
import {
  acceptChallenge,
  createDemoBattle,
  getChallenge,
  getChallengeInvitations,
  getLegs,
  getPlayer,
  submitArenaBattleScore,
  submitArenaTrainingBattleScore,
  submitChallengeScore,
} from '../store/heroRequests';
import { getFinalGameResult } from '../store/nftGameSelectors';
import { nftGameActions } from '../store/nftGameSlice';
import { getRunPurpose, TRAINING_RUN } from '../store/paidRuns';
import type { GameplayScores } from '../store/records';
import { isRefusedFor } from '../store/refusals';
import { OwnRuns } from './OwnRuns';

// How a score is sent that the player no longer waits for. In milliseconds.
const PAUSE = 3000;
const PATIENCE = 180_000;

/** The app has ended during the run: there is no other one. */
export class InterruptedError extends Error {}

/** What the game's server is asked and told about the battle of a run. */
export class Battle {
  /** The battle of a search for a rival has its id from the start. */
  id?: string;
  /** The run's score may be there, whatever became of the answer. */
  private hasSentScore = false;
  /** What was last sent. The game's home clears the store's, and the next run brings another. */
  private scores?: GameplayScores;
  /** There was no run in time: the battle's summary tells the rest. */
  isOver = false;
  /** The run that was made ready has yet to begin. */
  private isReady: boolean;
  private readonly ownRuns;
  private readonly session;

  constructor(
    private readonly store: WalletStore,
    private readonly setup: NftParams['NftGameplay'],
  ) {
    this.id = setup.battleId;
    this.isReady = this.id !== undefined;
    this.ownRuns = new OwnRuns(store, setup.battlePlayer.nft.id);
    this.session = watchSession(store);
  }

  /** Makes the next run ready. Costs a friends battle a point of energy each time, and whoever accepts one the stake. */
  async prepare(): Promise<void> {
    const { dispatch } = this.store;
    const { mode, nft } = this.setup.battlePlayer;
    if (mode === BattleMode.DEMO) {
      this.id = (await dispatch(createDemoBattle({ legsId: nft.id })).unwrap()).id;
      return;
    }
    // Whoever asks for another run has had the last one.
    this.begin();
    this.id = mode === BattleMode.FRIENDS_ACCEPT ? await this.accept() : await this.ownRuns.pay(this.id);
    this.isReady = true;
    if (this.isOver) this.begin();
    this.hasSentScore = false;
    // The battle is paid for: it begins, whatever becomes of this read.
    void dispatch(getLegs({ id: nft.id }));
  }

  /** The run begins, or is given up: nobody is offered it again. */
  begin(): void {
    const { id, store, setup, isReady } = this;
    if (!id || !isReady) return;
    this.isReady = false;
    const { mode } = setup.battlePlayer;
    if (mode === BattleMode.FRIENDS_CREATE) this.ownRuns.use(id);
    else if (mode === BattleMode.FRIENDS_ACCEPT) this.acceptance.settle();
    else new PaymentNote(store, mode === BattleMode.ARENA ? getRunPurpose(id) : TRAINING_RUN).settle();
  }

  private get acceptance(): PaymentNote {
    return new PaymentNote(this.store, getRunPurpose(this.setup.invitationId ?? ''));
  }

  private async accept(): Promise<string> {
    const { store, setup, session } = this;
    const { invitationId = '', battlePlayer } = setup;
    const findAccepted = async () => {
      const invitations = await store.dispatch(getChallengeInvitations()).unwrap();
      const invitation = invitations.find(({ id }) => id === invitationId);
      const isAccepted = invitation?.status === 'accepted' || invitation?.status === 'completed';
      return isAccepted && invitation.challenge_id;
    };
    const known = await findAccepted();
    session.ensureCurrent();
    const request = acceptChallenge({ invitationId, legsId: battlePlayer.nft.id });
    const accepted =
      known || (await this.acceptance.changeOnce(() => store.dispatch(request).unwrap(), findAccepted));
    if (typeof accepted !== 'string') return accepted.id;

    const challenge = await store.dispatch(getChallenge({ challengeId: accepted })).unwrap();
    store.dispatch(nftGameActions.takeRaceConfig(challenge));
    this.isOver = challenge.state !== ChallengeState.accepted;
    // The run has begun if there is no note.
    if (!this.isOver && !this.acceptance.record) throw new InterruptedError();
    return challenge.id;
  }

  /** Sends the score of the run that is over. A bot's battle gets it with its summary. */
  async submit(gameplayScores = getScores(this.store)): Promise<void> {
    const { id, store, setup } = this;
    this.scores = gameplayScores;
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
    else if (!this.hasSentScore || !(await this.isScored(id, ChallengeState.completed))) {
      this.session.ensureCurrent();
      this.hasSentScore = true;
      const request = submitChallengeScore({ challengeId: id, gameplayScores });
      await changeOnce(
        this.session,
        () => store.dispatch(request).unwrap(),
        () => this.isScored(id),
      );
    }
  }

  /** Goes on sending the score for a player who leaves without an answer. */
  submitLater(): void {
    const { store, scores = getScores(store) } = this;
    if (scores) void BackgroundTasks.run(() => this.keepSubmitting(scores));
  }

  private async keepSubmitting(scores: GameplayScores): Promise<void> {
    const attempt = async () => {
      if (!this.session.isCurrent()) return true;
      try {
        await this.submit(scores);
      } catch (error) {
        if (!isFinalRefusal(error)) return undefined;
      }
      return true;
    };
    const hasEnded = await keepTrying(attempt, PAUSE, PATIENCE);
    if (!hasEnded || !this.session.isCurrent()) return;
    // The game's home and the log may have found no server when the player came back to them.
    const { dispatch } = this.store;
    const legs = getLegs({ id: this.setup.battlePlayer.nft.id });
    await Promise.all([dispatch(getPlayer()), dispatch(legs), dispatch(getChallengeInvitations())]);
  }

  /** Whether the score is there. A battle that is over takes none any more: its summary tells the rest. */
  private async isScored(challengeId: string, over?: ChallengeState): Promise<boolean> {
    const { state, racer_profiles } = await this.store.dispatch(getChallenge({ challengeId })).unwrap();
    const playerId = this.setup.battlePlayer.player.id;
    return state === over || racer_profiles.some(({ player_id, score }) => player_id === playerId && score);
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
