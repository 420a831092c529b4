import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { ChallengeState } from '../store/enums';
import { createChallenge, getChallenge, getChallenges, getLegs, retryChallenge } from '../store/heroRequests';
import { nftGameActions } from '../store/nftGameSlice';
import { getRunPurpose } from '../store/paidRuns';
import type { Challenge } from '../store/records';

/** What there was right before a run was paid for: what is new afterwards was bought. */
type Before =
  | { battles: string[] }
  /** Another run of that battle. Only the energy tells of it. */
  | { battle: string; restoring: number };

interface Details {
  /** Battles whose next run is paid for; twice where two are. */
  runs: string[];
  /** What there was before a payment whose end wasn't known yet. */
  before?: Before;
}

/** The runs of the friends battles that a player makes. Each costs the legs a point of energy, and is had once. */
export class OwnRuns {
  private readonly purpose;

  constructor(
    private readonly store: WalletStore,
    private readonly legsId: string,
  ) {
    this.purpose = getRunPurpose(legsId);
  }

  /** Pays for a run of a new battle, or for another one of the given battle. What is paid for already comes first. */
  async pay(battle?: string): Promise<string> {
    const session = watchSession(this.store);
    const open = await this.readOpen();
    const paid = (await this.findPaid(open)).filter((id) => open.some((other) => other.id === id));
    session.ensureCurrent();
    this.note(paid);
    const known = paid.find((id) => !battle || id === battle);
    if (known) return this.resume(known);

    const before = battle
      ? { battle, restoring: (await this.readRestoring()).at(-1) ?? 0 }
      : { battles: open.map(({ id }) => id) };
    session.ensureCurrent();
    const details: Details = { runs: paid, before };
    const answer = await new PaymentNote(this.store, this.purpose).changeOnce(
      () => this.request(battle),
      async () => (await this.findSince(before))[0],
      details,
    );
    const id = typeof answer === 'string' ? answer : answer.id;
    // A request that has arrived twice has bought two. Whatever becomes of this read, there is one.
    const bought = await this.findSince(before).catch(() => []);
    if (session.isCurrent()) this.note([...paid, ...(bought.length > 0 ? bought : [id])]);
    return typeof answer === 'string' ? this.resume(id) : id;
  }

  /** It begins. */
  use(battle: string): void {
    const { runs = [] } = this.details;
    this.note(runs.filter((_, index) => index !== runs.indexOf(battle)));
  }

  /** A log-out leaves none. */
  private get details(): Partial<Details> {
    return (getPaymentRecord(this.purpose)(this.store.getState())?.details ?? {}) as Partial<Details>;
  }

  private note(runs: string[]): void {
    const note = new PaymentNote(this.store, this.purpose);
    if (runs.length > 0) note.add({ state: 'paid', details: { runs } satisfies Details });
    else if (note.record) note.settle();
  }

  private request(challengeId: string | undefined): Promise<Challenge> {
    const { store, legsId } = this;
    return challengeId
      ? store.dispatch(retryChallenge({ challengeId })).unwrap()
      : store.dispatch(createChallenge({ legsId })).unwrap();
  }

  private async findPaid(open: Challenge[]): Promise<string[]> {
    if (!getPaymentRecord(this.purpose)(this.store.getState())) return [];
    const { runs, before = runs ? undefined : { battles: [] } } = this.details;
    return [...(runs ?? []), ...(before ? await this.findSince(before, open) : [])];
  }

  private async findSince(before: Before, open?: Challenge[]): Promise<string[]> {
    if ('battle' in before) {
      const spent = (await this.readRestoring()).filter((time) => time > before.restoring);
      return spent.map(() => before.battle);
    }
    const now = open ?? (await this.readOpen());
    return now.map(({ id }) => id).filter((id) => !before.battles.includes(id));
  }

  /** Those that wait for a run of these legs. */
  private async readOpen(): Promise<Challenge[]> {
    const battles = await this.store.dispatch(getChallenges()).unwrap();
    return battles.filter(
      ({ state, racer_profiles }) =>
        state === ChallengeState.initiated &&
        racer_profiles.every(({ legs_id, score }) => legs_id === this.legsId && !score),
    );
  }

  /** When the energy comes back that was spent: each unit after all earlier ones. */
  private async readRestoring(): Promise<number[]> {
    return (await this.store.dispatch(getLegs({ id: this.legsId })).unwrap()).energy_cooldowns;
  }

  /** The run is to be that battle's. */
  private async resume(challengeId: string): Promise<string> {
    const { dispatch } = this.store;
    dispatch(nftGameActions.takeRaceConfig(await dispatch(getChallenge({ challengeId })).unwrap()));
    return challengeId;
  }
}
