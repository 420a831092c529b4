import type { QuestContainer, TaskHints } from '../../../src/Learn/store/records';
import { allTransfers, type Transfer } from '../../chain/transfers';
import { Refusal } from '../../server/endpoint';
import { accountRecords } from '../../wallet/accountRecords';
import { inSeconds, MINUTE } from '../../world/time';
import { accountState, type World } from '../../world/World';
import { payoutsContract } from '../claimAll/payoutsContract';
import { addTokenReward } from '../claimAll/tokenRewards';
import { claim } from '../../chain/contracts/claim';
import { sum } from '../../chain/sum';
import { roziv } from '../../chain/holdings';
import { INTEREST_MEMO, jarsContract } from '../grow/jarsContract';
import { entryTimes } from '../rewards/draws';
import type { Reader } from './lessons';

interface Task {
  title: string;
  url: string;
  reward: string;
  hints: string[];
  /** When the user has done it, oldest first, in milliseconds since the epoch. */
  listTimes: (world: World, accountId: string) => number[];
}

interface Quest {
  id: number;
  kind: 'roziv' | 'partner';
  title: string;
  info: string;
  minutes: number;
  hasExpiration: boolean;
  instructions: string[];
  tasks: Task[];
}

/** For what transfers of Roziv show. */
const seenBy =
  (isDoneBy: (moved: Transfer, accountId: string, world: World) => boolean): Task['listTimes'] =>
  (world, accountId) =>
    allTransfers(world)
      .filter((moved) => moved.symbol === 'ROZIV' && isDoneBy(moved, accountId, world))
      .map(({ time }) => time);

const quests: Quest[] = [
  {
    id: 7,
    kind: 'roziv',
    title: 'Find your way around',
    info: 'Try the three things that your wallet is made for, and earn for each of them.',
    minutes: 7 * 24 * 60,
    hasExpiration: true,
    instructions: ['Start the quest', 'Finish its tasks within a week', 'Claim your reward'],
    tasks: [
      {
        title: 'Claim what you have earned',
        url: '/drawers/claim-all',
        reward: '0.1',
        hints: ['Open your home screen', 'Press “Claim”, and swipe'],
        listTimes: seenBy(
          ({ senderId, receiverId, memo }, accountId) =>
            receiverId === accountId &&
            ([claim.accountId, payoutsContract.accountId].includes(senderId) ||
              (senderId === jarsContract.accountId && memo === INTEREST_MEMO)),
        ),
      },
      {
        title: 'Send Roziv to a friend',
        url: '/send',
        reward: '0.2',
        hints: ['Press “Transfer” on your home screen', 'Look for “maya”', 'Any amount will do'],
        listTimes: seenBy(
          ({ senderId, receiverId }, accountId, world) =>
            senderId === accountId && accountRecords(world).has(receiverId),
        ),
      },
      {
        title: 'Put some into a jar',
        url: '/grow/home',
        reward: '4',
        hints: ['Open “Grow”', 'Choose a jar and an amount, and swipe'],
        listTimes: seenBy(
          ({ senderId, receiverId }, accountId) =>
            senderId === accountId && receiverId === jarsContract.accountId,
        ),
      },
    ],
  },
  {
    id: 8,
    kind: 'partner',
    title: 'Treat yourself',
    info: 'Your steps buy more than tokens. Find something that you like, and get a part of its price back.',
    minutes: 0,
    hasExpiration: false,
    instructions: ['Start the quest', 'Take your time', 'Claim your reward'],
    tasks: [
      {
        title: 'Buy one of our offers',
        url: '/rewards/redeemable',
        reward: '5',
        hints: [],
        listTimes: seenBy(
          ({ senderId, memo }, accountId) => senderId === accountId && Boolean(memo?.startsWith('purchase:')),
        ),
      },
      {
        title: 'Enter a prize draw',
        url: '/rewards',
        reward: '1.5',
        hints: [],
        // Most draws cost nothing: the chain doesn't see them.
        listTimes: entryTimes,
      },
    ],
  },
];

interface Run {
  /** Milliseconds since the epoch. */
  startedAt: number;
  expiresAt: number;
  hintsUsedAt?: number;
  state: 'active' | 'failed' | 'completed';
  earned?: string;
}

/** The quests that a user has started, by id. */
export const runs = accountState(() => new Map<number, Run>());

function findQuest(id: string): Quest {
  const quest = quests.find((known) => String(known.id) === id);
  if (!quest) throw new Refusal(404, 'quest_not_found');
  return quest;
}

const halved = (amount: string) => roziv.toDecimal(roziv.toUnits(amount) / 2n);

/** When a task was first done within the quest's time. */
const findDone = (world: World, accountId: string, task: Task, { startedAt, expiresAt }: Run) =>
  task.listTimes(world, accountId).find((time) => time >= startedAt && time < expiresAt);

/** Ends a quest that is done or out of time, and grants what its done tasks have earned. */
function settle(world: World, accountId: string, { tasks }: Quest, run: Run): void {
  if (run.state !== 'active') return;
  const done = tasks.filter((task) => findDone(world, accountId, task, run) !== undefined);
  const isCompleted = done.length === tasks.length;
  if (!isCompleted && world.clock.now() < run.expiresAt) return;
  const earned = sum(done.map(({ reward }) => roziv.toUnits(run.hintsUsedAt ? halved(reward) : reward)));
  run.state = isCompleted ? 'completed' : 'failed';
  run.earned = roziv.toDecimal(earned);
  if (earned > 0n) addTokenReward(world, accountId, 'quest_progress', run.earned);
}

function toContainer({ world, user, origin }: Reader, quest: Quest): QuestContainer {
  const { id, kind, title, info, minutes, hasExpiration, instructions, tasks } = quest;
  const run = runs(world, user.account_id).get(id);
  if (run) settle(world, user.account_id, quest, run);
  return {
    quest: {
      id,
      kind,
      title,
      info,
      image: `${origin}/files/learn/quest_${id}.webp`,
      has_expiration: hasExpiration,
      duration_mins: minutes,
      instructions,
      token_reward_info: { currency: 'roziv' },
    },
    progress: run && {
      state: run.state,
      earned: run.earned ?? '0',
      started_at: inSeconds(run.startedAt),
      expires_at: hasExpiration ? inSeconds(run.expiresAt) : 0,
    },
    task_containers: tasks.map((task, index) => {
      const doneAt = run && findDone(world, user.account_id, task, run);
      return {
        task: {
          id: index + 1,
          title: task.title,
          url: task.url,
          has_hints: task.hints.length > 0,
          reward: { amount_human: task.reward },
          reduced_reward: { amount_human: halved(task.reward) },
        },
        progress: run && {
          completed_at: doneAt && inSeconds(doneAt),
          hint_used_at: run.hintsUsedAt && inSeconds(run.hintsUsedAt),
        },
      };
    }),
  };
}

export const listQuests = (reader: Reader) => quests.map((quest) => toContainer(reader, quest));

export const readQuest = (reader: Reader, id: string) => toContainer(reader, findQuest(id));

export function startQuest(reader: Reader, id: string): QuestContainer {
  const quest = findQuest(id);
  const mine = runs(reader.world, reader.user.account_id);
  if (mine.has(quest.id)) throw new Refusal(422, 'quest_already_accepted');
  const startedAt = reader.world.clock.now();
  const expiresAt = quest.hasExpiration ? startedAt + quest.minutes * MINUTE : Infinity;
  mine.set(quest.id, { startedAt, expiresAt, state: 'active' });
  return toContainer(reader, quest);
}

/** Reading them is using them. */
export function readHints({ world, user }: Reader, id: string): TaskHints[] {
  const quest = findQuest(id);
  const run = runs(world, user.account_id).get(quest.id);
  if (!run) throw new Refusal(422, 'quest_not_accepted');
  run.hintsUsedAt ??= world.clock.now();
  return quest.tasks.flatMap(({ hints }, index) => (hints.length > 0 ? [{ task_id: index + 1, hints }] : []));
}
