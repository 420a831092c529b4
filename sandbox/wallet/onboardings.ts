/*
 * Remembers which introductions an account is done with, as a list that starts empty. Both the
 * POST and other code go through `finishOnboarding`, which adds at most one mark per feature, and
 * the GET returns the list.
 */
import { fields } from '../server/endpoint';
import { accountState, type World } from '../world/World';
import { forUser } from './endpoints';

/** An introduction that the user has finished or dismissed. */
interface OnboardingMark {
  feature_name: string;
  reason: string;
  /** Milliseconds since the epoch. */
  completed_at: number;
}

const marks = accountState<OnboardingMark[]>(() => []);

/**
 * Marks for other features leave this false.
 */
export const hasPassedOnboarding = (world: World, accountId: string): boolean =>
  marks(world, accountId).some(({ feature_name }) => feature_name === 'main_flow');

export function finishOnboarding(
  world: World,
  accountId: string,
  feature: string,
  reason = 'completed',
): void {
  const passed = marks(world, accountId);
  // The first mark stands: a later call with another reason changes neither its reason nor its
  // time.
  if (passed.some(({ feature_name }) => feature_name === feature)) return;
  passed.push({ feature_name: feature, reason, completed_at: world.clock.now() });
}

export const onboardings = [
  forUser('GET onboardings.json', ({ world, user }) => ({ items: marks(world, user.account_id) })),

  forUser('POST onboardings.json', ({ world, user, body }) => {
    const { feature, reason } = fields<{ feature: string; reason: string }>(body, 'feature', 'reason');
    finishOnboarding(world, user.account_id, feature, reason);
  }),
];
