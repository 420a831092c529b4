/*
 * Answers questions about a quest from its container: its state, its hints, what it pays and how
 * long it runs. Everything is derived anew at each call and nothing is stored, so results that
 * depend on the clock can change while the record stays the same.
 */
import { BN } from 'src/utils/decimal';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import type { QuestContainer, TaskContainer } from './records';

// What a quest's records mean. Where a container is absent, nothing is known of the quest yet.

type Container = QuestContainer | undefined;
type Task = TaskContainer['task'];

export const QuestStatus = { ACTIVE: 'active', FAILED: 'failed', COMPLETED: 'completed' } as const;
export const QuestKind = { ROZIV: 'roziv', PARTNER: 'partner' } as const;

/**
 * Also true while the container itself is absent.
 */
export const isQuestNotStarted = (container: Container) => !container?.progress;

export const isQuestHasExpiration = (container: Container) => container?.quest.has_expiration === true;

/**
 * The record may still say 'active' after its time has run out, so the clock decides as well. A
 * quest that expires at 1000 is over from second 1000 on.
 */
export const isQuestInProgress = (container: Container) =>
  container?.progress?.state === QuestStatus.ACTIVE &&
  !(isQuestHasExpiration(container) && container.progress.expires_at <= nowInSeconds());

export const isQuestCompleted = (container: Container) =>
  container?.progress?.state === QuestStatus.COMPLETED;

export const hasHints = (container: Container) =>
  container?.task_containers?.some(({ task }) => task.has_hints) ?? false;

/**
 * One task whose hints were not seen is enough to make this false. An empty task list gives true,
 * but then both sums are 0.
 */
export const isQuestHintsUsed = (container: Container) =>
  container?.task_containers?.every(({ progress }) => progress?.hint_used_at) ?? false;

/**
 * Adds in decimals, so that 0.1 and 0.2 make 0.3, and turns only the total into a number. An
 * absent container or task list gives 0.
 */
const sumOf = (container: Container, getAmount: (task: Task) => string | number) =>
  (container?.task_containers ?? [])
    .reduce((sum, { task }) => sum.plus(getAmount(task)), new BN(0))
    .toNumber();

export const getQuestReward = (container: Container) =>
  sumOf(container, (task) => getTaskReward(task, false));
export const getQuestReducedReward = (container: Container) =>
  sumOf(container, (task) => getTaskReward(task, true));

/** Seeing the hints reduces all of it. */
export const getReward = (container: Container) =>
  isQuestHintsUsed(container) ? getQuestReducedReward(container) : getQuestReward(container);

/**
 * Returns the amount as the server sent it, a string or a number; `sumOf` accepts both.
 */
export const getTaskReward = (task: Task, reduced: boolean) =>
  (reduced ? task.reduced_reward : task.reward).amount_human;

export const getRewardToken = (container: Container) =>
  container?.quest.token_reward_info?.currency.toUpperCase();

export const getEarnedAmount = (container: Container) => container?.progress?.earned;

/**
 * In seconds. It goes on growing after the quest has ended, as only the start is looked at.
 */
export function getPassedSeconds(container: Container): number | undefined {
  const start = container?.progress?.started_at;
  return start ? nowInSeconds() - start : undefined;
}

/**
 * The span between the recorded start and expiry, in seconds: 1000 to 4600 gives 3600. Undefined
 * until the quest has progress with both times.
 */
export function getQuestDuration(container: Container): number | undefined {
  const { started_at: start, expires_at: end } = container?.progress ?? {};
  return start && end ? end - start : undefined;
}
