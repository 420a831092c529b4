import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { ServerErrorBody } from 'src/utils/errorHelpers';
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
import type {
  Arena,
  ArenaBattle,
  ArenaTicket,
  ArenaTrainingBattle,
  BattlePlayer,
  RacerProfile,
} from './records';

// In milliseconds.
const PAUSE = 1000;
/** So long a step after the match is tried again before the user is asked. */
const PATIENCE = 30_000;
/** So long whoever quits waits for an answer. */
const QUITTING_TIME = 5000;
/** So long a ticket that was left behind is given back. It has expired by then. */
const CLEARING_TIME = 90_000;

const getErrors = (error: unknown) => (error as Partial<ServerErrorBody> | undefined)?.errors ?? [];
const hasCode = (error: unknown, searched: string) => getErrors(error).some(({ code }) => code === searched);
const isGone = (error: unknown) => getErrors(error).some(({ status }) => status === 404);

interface Events {
  onTicket: (ticket: ArenaTicket) => void;
  /** There is a rival: nobody can quit any more. */
  onFound: () => void;
  /** With both sides, and what the score is sent with. Training needs nothing for that. */
  onBattle: (battle: ArenaBattle | ArenaTrainingBattle, submissionToken?: string) => void;
  onNoRival: () => void;
  onRefused: (lack: 'energy' | 'coins') => void;
  /** `search` goes on at the step that has failed. */
  onFailed: () => void;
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

/** Arenas whose searches were quit, and are still being given back. They are nothing to return to. */
const quitArenas = new Set<string>();
export const isBeingQuit = ({ arena_id }: ArenaTicket) => quitArenas.has(arena_id);

/** A training battle may have begun after its player had gone. The next search takes it up, and pays for no other. */
let isTrainingInDoubt = false;

/**
 * Finds a rival, for one stake. Lost answers neither make a second ticket nor leave one behind: whoever quits has the
 * stake back, or a battle.
 */
export class RivalFinder {
  private readonly session;
  private ticket: ArenaTicket | undefined;
  private submissionToken: string | undefined;
  /** A creation had no clear answer. */
  private mayHaveBegun = false;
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
    let isGivenBack = false;
    if (this.ticket?.status === ArenaTicketStatus.PENDING) {
      this.isQuitting = true;
      isGivenBack = await Promise.race([this.giveBack(this.ticket), sleep(QUITTING_TIME).then(() => false)]);
      this.isQuitting = false;
      if (this.isMatched()) return false;
    }
    this.state = 'quit';
    // A creation that is on its way does so once it is answered.
    const isBeingCreated = this.running !== undefined && !this.ticket;
    if (!isGivenBack) {
      const { id } = this.options.arena;
      quitArenas.add(id);
      void (isBeingCreated ? this.running : this.clear())?.finally(() => quitArenas.delete(id));
    }
    return true;
  }

  /** Training can't be given back: a battle that is on its way is waited for, and played. */
  private async quitTraining(): Promise<boolean> {
    this.isQuitting = true;
    await Promise.race([this.running, sleep(QUITTING_TIME)]);
    this.isQuitting = false;
    if (this.isTrainingOpen) return false;
    this.state = 'quit';
    isTrainingInDoubt ||= this.running !== undefined || this.mayHaveBegun;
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
    this.mayHaveBegun ||= isTrainingInDoubt;
    const battle = await this.createOnce(
      () => store.dispatch(createArenaTrainingBattle({ legsId: battlePlayer.nft.id })).unwrap(),
      () => this.findTraining(),
    );
    if (!battle || this.state !== 'open') return;
    this.isTrainingOpen = true;
    isTrainingInDoubt = false;
    store.dispatch(nftGameActions.takeRaceConfig(battle));
    this.tell('onFound');
    this.tell('onBattle', battle);
  }

  private async compete(): Promise<void> {
    if (this.isMatched()) this.tell('onFound');
    if (!this.ticket) {
      if (!(await this.isStakeCurrent())) return this.tell('onLost');
      const ticket = await this.createTicket();
      if (ticket) this.hold(ticket);
      if (this.state === 'quit') return this.clear();
    }
    if (this.ticket && (await this.waitForRival())) await this.takeUp();
  }

  /** What is paid is what the screen says. Of arenas that can't be read nothing else is known. */
  private async isStakeCurrent(): Promise<boolean> {
    const { store, arena } = this.options;
    const read = store.dispatch(getArenas()).unwrap();
    const arenas = await read.catch(() => [arena]);
    return arenas.find(({ id }) => id === arena.id)?.stake === arena.stake;
  }

  private createTicket(): Promise<ArenaTicket | undefined> {
    const { store, arena, battlePlayer } = this.options;
    const stake = { arenaId: arena.id, legsId: battlePlayer.nft.id };
    return this.createOnce(
      () => store.dispatch(createArenaTicket(stake)).unwrap(),
      () => this.findTicket(),
    );
  }

  /** After a creation without an answer it is looked first whether there is something to go on with. */
  private async createOnce<Created>(
    create: () => Promise<Created>,
    find: () => Promise<Created | null | undefined>,
  ): Promise<Created | undefined> {
    let open = this.mayHaveBegun ? await find() : null;
    // Whoever has gone meanwhile pays nothing.
    if (open === null && this.state === 'open' && !this.isQuitting) {
      try {
        return await create();
      } catch (error) {
        const { NOT_ENOUGH_ENERGY, NOT_ENOUGH_BATTLE_COINS } = ApiCreateArenaTicketErrorCode;
        const lack = hasCode(error, NOT_ENOUGH_ENERGY)
          ? 'energy'
          : hasCode(error, NOT_ENOUGH_BATTLE_COINS) && 'coins';
        if (lack) return void this.tell('onRefused', lack);
        this.mayHaveBegun = true;
        open = await find();
      }
    }
    if (!open) this.tell('onFailed');
    return open ?? undefined;
  }

  /** The arena's open ticket; null if there is none, and nothing if that can't be read. */
  private async findTicket(): Promise<ArenaTicket | null | undefined> {
    const { store, arena } = this.options;
    try {
      const tickets = await store.dispatch(getArenaTickets()).unwrap();
      const isOpen = ({ arena_id, status }: ArenaTicket) =>
        arena_id === arena.id && status !== ArenaTicketStatus.EXPIRED;
      return tickets.find(isOpen) ?? null;
    } catch {
      return undefined;
    }
  }

  /** The training battle that the player has still to run, in the same way. */
  private async findTraining(): Promise<ArenaTrainingBattle | null | undefined> {
    const { store, battlePlayer } = this.options;
    try {
      const battles = await store.dispatch(getArenaTrainingBattles()).unwrap();
      const hasRun = ({ player_id, score }: RacerProfile) => player_id === battlePlayer.player.id && !!score;
      const isOpen = ({ status, racer_profiles }: ArenaTrainingBattle) =>
        status === ArenaBattleStatus.ONGOING && !racer_profiles.some(hasRun);
      return battles.find(isOpen) ?? null;
    } catch {
      return undefined;
    }
  }

  private async waitForRival(): Promise<boolean> {
    const { dispatch } = this.options.store;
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
      } catch (error) {
        // Whoever is quitting has just given it back.
        if (!isGone(error) || this.isQuitting) continue;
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

  /** From the match to the battle. */
  private async takeUp(): Promise<void> {
    const { dispatch } = this.options.store;
    const { id } = this.ticket!;
    const readBattleId = async () =>
      this.hold(await dispatch(getArenaTicket({ id })).unwrap()).battle_id ?? undefined;
    try {
      const battleId = this.ticket?.battle_id ?? (await this.insist(readBattleId));
      if (!battleId) return;
      this.submissionToken ??= await this.insist(() => dispatch(exchangeMatchedArenaTicket({ id })).unwrap());
      if (!this.submissionToken) return;
      const battle = await this.insist(() =>
        dispatch(getArenaBattle({ id: battleId }))
          .unwrap()
          .catch(() => undefined),
      );
      if (battle) this.tell('onBattle', battle, this.submissionToken);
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

  /** Tells whether it is done. If a rival was faster, the ticket then says so. */
  private async giveBack({ id }: ArenaTicket): Promise<boolean> {
    const { dispatch } = this.options.store;
    try {
      await dispatch(cancelArenaTicket({ id })).unwrap();
      return true;
    } catch {
      try {
        this.hold(await dispatch(getArenaTicket({ id })).unwrap());
        return false;
      } catch (error) {
        return isGone(error);
      }
    }
  }

  /** Goes on giving back after the user has gone, whose balances may have been read in between. */
  private async clear(): Promise<void> {
    const { store, battlePlayer, onFoundLate } = this.options;
    const end = Date.now() + CLEARING_TIME;
    while (this.session.isCurrent() && Date.now() < end) {
      if (!this.ticket) {
        const open = this.mayHaveBegun ? await this.findTicket() : null;
        if (open === null) return;
        this.ticket = open;
      }
      if (this.ticket) {
        const isExpired = this.ticket.status === ArenaTicketStatus.EXPIRED;
        if (isExpired) await this.acknowledge(this.ticket.id);
        if (isExpired || (await this.giveBack(this.ticket))) {
          if (!this.session.isCurrent()) return;
          void store.dispatch(getPlayer());
          void store.dispatch(getLegs({ id: battlePlayer.nft.id }));
          return;
        }
        if (this.isMatched()) return onFoundLate(this.ticket);
      }
      await sleep(PAUSE);
    }
  }
}
