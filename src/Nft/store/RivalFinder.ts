import { changeOnce } from 'src/shared/api/changeOnce';
import { keepTrying } from 'src/shared/chain/patience';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { sleep } from 'src/utils/sleep';
import { ApiCreateArenaTicketErrorCode, ArenaBattleStatus, ArenaTicketStatus, BattleMode } from './enums';
import {
  acknowledgeExpiredArenaTicket,
  cancelArenaTicket,
  createArenaTicket,
  createArenaTrainingBattle,
  exchangeMatchedArenaTicket,
  getArenaBattle,
  getArenas,
  getArenaTicket,
  getArenaTickets,
  getArenaTrainingBattles,
  getLegs,
  getPlayer,
} from './heroRequests';
import { nftGameActions } from './nftGameSlice';
import { getRunPurpose, getStakedRun, TRAINING_RUN, type StakedRun } from './paidRuns';
import type { Arena, ArenaBattle, ArenaTicket, ArenaTrainingBattle, BattlePlayer, Player } from './records';
import { isRefusedFor } from './refusals';

// In milliseconds.
const PAUSE = 1000;
/** How long a step after the match is tried again before the user is asked. */
const PATIENCE = 30_000;
/** How long whoever quits waits for an answer. */
const QUITTING_TIME = 5000;
/** How long the app tries to give back a ticket that was left behind. It has expired by then. */
const CLEARING_TIME = 90_000;

/** How many reads in a row must miss a search before it is gone: a server's copy that lags behind doesn't know a new one. */
const MOST_MISSES = 5;

const isGone = (error: unknown) => isRefusedFor(error, 404);

/** Whether a training battle waits for the player's run. */
export const isToBeRun =
  (player: Player) =>
  ({ status, racer_profiles }: ArenaTrainingBattle): boolean =>
    status === ArenaBattleStatus.ONGOING &&
    !racer_profiles.some(({ player_id, score }) => player_id === player.id && score);

interface Events {
  onTicket: (ticket: ArenaTicket) => void;
  /** There is a rival: nobody can quit any more. */
  onFound: () => void;
  /** The battle names both sides. The score of an arena battle is sent with the token; training needs none. */
  onBattle: (battle: ArenaBattle | ArenaTrainingBattle, submissionToken?: string) => void;
  onNoRival: () => void;
  onRefused: (lack: 'energy' | 'coins') => void;
  /** `search` goes on at the step that has failed. */
  onFailed: (error?: unknown) => void;
  /** The match can't be taken up here, or the arena is no longer what the screen shows. */
  onLost: () => void;
  /** The rival came while the user was quitting. */
  onFoundLate: (ticket: ArenaTicket) => void;
}

interface Options extends Events {
  store: WalletStore;
  battlePlayer: BattlePlayer;
  arena: Arena;
  /** An open one, to go on with. */
  ticket?: ArenaTicket;
}

/** Arenas whose searches were quit, until the stakes are back. Those are nothing to return to. */
const quitArenas = new Map<string, Promise<void>>();
export const isBeingQuit = ({ arena_id }: ArenaTicket) => quitArenas.has(arena_id);

/**
 * Finds a rival, for one stake. Neither lost answers nor repeated requests cost a second one, and none is left behind:
 * whoever quits has the stake back, or a battle.
 */
export class RivalFinder {
  private readonly session;
  private ticket: ArenaTicket | undefined;
  private submissionToken: string | undefined;
  /** The stake was asked for. */
  private hasStaked = false;
  private isTrainingOpen = false;
  private running: Promise<void> | undefined;
  private isQuitting = false;
  private state: 'open' | 'closed' | 'quit' = 'open';

  constructor(private readonly options: Options) {
    this.session = watchSession(options.store);
    this.ticket = options.ticket;
  }

  /** Begins, or goes on where it has stopped. */
  search(): Promise<void> {
    this.state = 'open';
    this.running ??= (this.isTraining() ? this.train() : this.compete()).finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  /** Leaves the search as it is, to be taken up by another screen. */
  close(): void {
    if (this.state === 'open') this.state = 'closed';
  }

  /** Tells whether the user may go. Nobody may once there is a rival. */
  async quit(): Promise<boolean> {
    if (this.isMatched() || this.isTrainingOpen || this.isQuitting) return false;
    if (this.isTraining()) return this.quitTraining();
    let left = this.ticket;
    if (left?.status === ArenaTicketStatus.PENDING) {
      this.isQuitting = true;
      left = await Promise.race([this.giveBack(left), sleep(QUITTING_TIME).then(() => this.ticket)]);
      this.isQuitting = false;
      if (left && !this.isMatched()) this.hold(left);
      if (this.isMatched()) return false;
    }
    this.state = 'quit';
    if (!left && this.ticket) return true;
    const { id } = this.options.arena;
    // A creation that is on its way does so once it is answered.
    const clearing = (this.ticket ? undefined : this.running) ?? this.clear();
    quitArenas.set(id, clearing);
    void clearing.finally(() => quitArenas.get(id) === clearing && quitArenas.delete(id));
    return true;
  }

  /** Training can't be given back: a battle that is on its way is waited for, and played. */
  private async quitTraining(): Promise<boolean> {
    this.isQuitting = true;
    await Promise.race([this.running, sleep(QUITTING_TIME)]);
    this.isQuitting = false;
    if (this.isTrainingOpen) return false;
    this.state = 'quit';
    return true;
  }

  private readonly isMatched = () => this.ticket?.status === ArenaTicketStatus.MATCHED;
  private readonly isTraining = () => this.options.battlePlayer.mode === BattleMode.ARENA_TRAINING;

  /** Whoever has gone is told nothing, and whoever is going hears of no failure. */
  private tell<Name extends keyof Events>(event: Name, ...details: Parameters<Events[Name]>): void {
    if (this.state !== 'open') return;
    if (this.isQuitting && (event === 'onFailed' || event === 'onRefused')) return;
    (this.options[event] as (...given: typeof details) => void)(...details);
  }

  private hold(ticket: ArenaTicket): ArenaTicket {
    const wasMatched = this.isMatched();
    this.ticket = ticket;
    this.tell('onTicket', ticket);
    if (this.isMatched() && !wasMatched) this.tell('onFound');
    return ticket;
  }

  private async train(): Promise<void> {
    const { store, battlePlayer } = this.options;
    const battle = await this.payOnce(
      () => store.dispatch(createArenaTrainingBattle({ legsId: battlePlayer.nft.id })).unwrap(),
      async () =>
        (await store.dispatch(getArenaTrainingBattles()).unwrap()).find(isToBeRun(battlePlayer.player)),
    );
    if (!battle || this.state !== 'open') return;
    this.isTrainingOpen = true;
    store.dispatch(nftGameActions.takeRaceConfig(battle));
    this.tell('onFound');
    this.tell('onBattle', battle);
  }

  private async compete(): Promise<void> {
    const { store, arena, battlePlayer } = this.options;
    if (this.isMatched()) this.tell('onFound');
    if (!this.ticket) {
      // What is being given back is no search to go on with.
      await quitArenas.get(arena.id);
      const stake = { arenaId: arena.id, legsId: battlePlayer.nft.id };
      const ticket = await this.payOnce(
        () => store.dispatch(createArenaTicket(stake)).unwrap(),
        async () => (await this.readTickets())[0],
      );
      if (ticket) this.hold(ticket);
      if (this.state === 'quit') return this.clear();
      if (!ticket) return;
    }
    await this.giveCopiesBack();
    if (await this.waitForRival()) await this.takeUp();
  }

  /** Goes on with what is open, or pays for it. */
  private async payOnce<Paid>(
    pay: () => Promise<Paid>,
    find: () => Promise<Paid | undefined>,
  ): Promise<Paid | undefined> {
    try {
      const open = await find();
      if (open || !(await this.mayPay())) return open;
      this.hasStaked = true;
      return await (this.isTraining()
        ? new PaymentNote(this.options.store, TRAINING_RUN).changeOnce(pay, find)
        : changeOnce(this.session, pay, find));
    } catch (error) {
      const { NOT_ENOUGH_ENERGY, NOT_ENOUGH_BATTLE_COINS } = ApiCreateArenaTicketErrorCode;
      if (isRefusedFor(error, NOT_ENOUGH_ENERGY)) this.tell('onRefused', 'energy');
      else if (isRefusedFor(error, NOT_ENOUGH_BATTLE_COINS)) this.tell('onRefused', 'coins');
      else this.tell('onFailed', error);
      return undefined;
    }
  }

  /** Whoever has gone meanwhile pays nothing, and nobody another stake than the one on the screen. */
  private async mayPay(): Promise<boolean> {
    if (!this.isTraining() && !(await this.isStakeCurrent())) {
      this.tell('onLost');
      return false;
    }
    return this.state === 'open' && !this.isQuitting && this.session.isCurrent();
  }

  /** Arenas that can't be read count as unchanged. */
  private async isStakeCurrent(): Promise<boolean> {
    const { store, arena } = this.options;
    const read = store.dispatch(getArenas()).unwrap();
    const arenas = await read.catch(() => [arena]);
    return arenas.find(({ id }) => id === arena.id)?.stake === arena.stake;
  }

  /** The arena's searches that are open. */
  private async readTickets(): Promise<ArenaTicket[]> {
    const { store, arena } = this.options;
    const tickets = await store.dispatch(getArenaTickets()).unwrap();
    return tickets.filter(
      ({ arena_id, status }) => arena_id === arena.id && status !== ArenaTicketStatus.EXPIRED,
    );
  }

  /** A request that has arrived twice took two stakes. Who has a rival already is played first. */
  private async giveCopiesBack(): Promise<void> {
    // The time of a battle may be running already: this must not take long.
    const tickets = await Promise.race([
      this.readTickets().catch(() => []),
      sleep(QUITTING_TIME).then(() => []),
    ]);
    const matched = tickets.find(({ status }) => status === ArenaTicketStatus.MATCHED);
    if (matched && !this.isMatched()) this.hold(matched);
    const copies = tickets.filter(
      ({ id, status }) => id !== this.ticket?.id && status === ArenaTicketStatus.PENDING,
    );
    await Promise.race([this.giveAllBack(copies), sleep(QUITTING_TIME)]);
  }

  private async waitForRival(): Promise<boolean> {
    const { dispatch } = this.options.store;
    let misses = 0;
    while (this.state === 'open' && this.ticket && !this.isMatched()) {
      const { id, status } = this.ticket;
      if (status === ArenaTicketStatus.EXPIRED) {
        await this.acknowledge(id);
        this.tell('onNoRival');
        return false;
      }
      await sleep(PAUSE);
      if (this.state !== 'open') return false;
      try {
        this.hold(await dispatch(getArenaTicket({ id })).unwrap());
        misses = 0;
      } catch (error) {
        misses = isGone(error) ? misses + 1 : 0;
        // Whoever is quitting has just given it back.
        if (misses < MOST_MISSES || this.isQuitting) continue;
        this.tell('onNoRival');
        return false;
      }
    }
    return this.state === 'open';
  }

  private async acknowledge(id: string): Promise<void> {
    const end = Date.now() + CLEARING_TIME;
    while (Date.now() < end) {
      try {
        return await this.options.store.dispatch(acknowledgeExpiredArenaTicket({ id })).unwrap();
      } catch (error) {
        if (isGone(error) || !this.session.isCurrent()) return;
        await sleep(PAUSE);
      }
    }
  }

  /** Leads from the match to the battle. */
  private async takeUp(): Promise<void> {
    const { dispatch } = this.options.store;
    const { id } = this.ticket!;
    const readBattleId = async () =>
      this.hold(await dispatch(getArenaTicket({ id })).unwrap()).battle_id ?? undefined;
    try {
      const battleId = this.ticket?.battle_id ?? (await this.insist(readBattleId));
      if (!battleId) return;
      const { store } = this.options;
      this.submissionToken ??=
        getStakedRun(battleId)(store.getState())?.submissionToken ??
        (await this.insist(() => dispatch(exchangeMatchedArenaTicket({ id })).unwrap()));
      const { ticket, submissionToken } = this;
      if (!ticket || !submissionToken) return;
      // The ticket is used up: whoever comes back before the run goes on with this.
      const details: StakedRun = { ticket, submissionToken };
      new PaymentNote(store, getRunPurpose(battleId)).add({ state: 'paid', details });
      const battle = await this.insist(() =>
        dispatch(getArenaBattle({ id: battleId }))
          .unwrap()
          .catch(() => undefined),
      );
      if (battle) this.tell('onBattle', battle, submissionToken);
    } catch {
      this.tell('onLost');
    }
  }

  /** Repeats a step until it has a result. Only a record that is gone ends it with an error. */
  private async insist<Result>(step: () => Promise<Result | undefined>): Promise<Result | undefined> {
    const end = Date.now() + PATIENCE;
    while (this.state === 'open') {
      try {
        const result = await step();
        if (result !== undefined) return result;
      } catch (error) {
        if (isGone(error)) throw error;
      }
      if (Date.now() >= end) {
        this.tell('onFailed');
        return undefined;
      }
      await sleep(PAUSE);
    }
    return undefined;
  }

  /** One attempt. Gives the ticket if it is still there. */
  private async giveBack(ticket: ArenaTicket): Promise<ArenaTicket | undefined> {
    const { dispatch } = this.options.store;
    const { id } = ticket;
    try {
      await dispatch(cancelArenaTicket({ id })).unwrap();
      return undefined;
    } catch {
      const read = dispatch(getArenaTicket({ id })).unwrap();
      return read.catch((error: unknown) => (isGone(error) ? undefined : ticket));
    }
  }

  /** However long it takes. Gives a ticket whose rival was faster. */
  private async giveAllBack(tickets: ArenaTicket[]): Promise<ArenaTicket | undefined> {
    if (tickets.length === 0) return undefined;
    const attempt = (ticket: ArenaTicket) => async () => {
      const left = this.session.isCurrent() ? await this.giveBack(ticket) : undefined;
      if (left?.status === ArenaTicketStatus.EXPIRED) await this.acknowledge(left.id);
      return left?.status === ArenaTicketStatus.PENDING ? undefined : (left ?? null);
    };
    const ends = await Promise.all(
      tickets.map((ticket) => keepTrying(attempt(ticket), PAUSE, CLEARING_TIME)),
    );
    if (!this.session.isCurrent()) return undefined;
    // They may have been read in between.
    const { store, battlePlayer } = this.options;
    void store.dispatch(getPlayer());
    void store.dispatch(getLegs({ id: battlePlayer.nft.id }));
    return ends.find((ticket) => ticket?.status === ArenaTicketStatus.MATCHED) ?? undefined;
  }

  /** Gives back what is left after the user has gone. */
  private async clear(): Promise<void> {
    if (!this.ticket && !this.hasStaked) return;
    const read = async () => (this.session.isCurrent() ? this.readTickets().catch(() => undefined) : []);
    const tickets = await keepTrying(read, PAUSE, CLEARING_TIME);
    const matched = await this.giveAllBack(tickets ?? []);
    if (!matched) return;
    this.ticket = matched;
    this.options.onFoundLate(matched);
  }
}
