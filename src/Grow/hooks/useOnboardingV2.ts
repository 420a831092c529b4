/*
 * Decides whether the tour of the Grow home is due and builds its steps. The highlighter's frames
 * say which views are on the page, and they serve twice: to pick the steps and to hold the tour
 * back until the required views are there. A feature flag, the presence of a jar and the user's
 * mark for the tour have their say as well. The caller gets steps only when all of these agree,
 * but `closeOnboarding` in either case.
 */
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { useOnboardingMark, useOnboardingStatus } from 'src/shared/hooks/useOnboardingMark';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { useHighlighter } from 'src/shared/ui/Highlighter';
import type { OnboardingStep } from 'src/shared/ui/Onboarding/Onboarding';
import { drawEmojis } from '../components/shared/drawEmojis';
import { hasAnyJar } from '../store/jarListSelectors';

const messages = {
  title: { id: 'Grow.hooks.useOnboardingV2.title', defaultMessage: '✨ What’s new' },
  totalGrowingHeading: {
    id: 'Grow.hooks.useOnboardingV2.totalGrowingHeading',
    defaultMessage: 'How much am I growing?',
  },
  totalGrowingBody: {
    id: 'Grow.hooks.useOnboardingV2.totalGrowingBody',
    defaultMessage: 'This is the total amount of $ROZIV in all your Jars currently.',
  },
  lifetimeEarningsHeading: {
    id: 'Grow.hooks.useOnboardingV2.lifetimeEarningsHeading',
    defaultMessage: 'How much have I earned?',
  },
  lifetimeEarningsBody: {
    id: 'Grow.hooks.useOnboardingV2.lifetimeEarningsBody',
    defaultMessage: 'This is the total amount of $ROZIV you have earned since day one. Pretty impressive!',
  },
  claimableInterestHeading: {
    id: 'Grow.hooks.useOnboardingV2.claimableInterestHeading',
    defaultMessage: 'Redeeming Jar rewards',
  },
  claimableInterestBody: {
    id: 'Grow.hooks.useOnboardingV2.claimableInterestBody',
    defaultMessage:
      'Every second your Jars are earning you $ROZIV, we call this "rewards". Redeem your rewards here as often as you like.',
  },
  promoHeading: { id: 'Grow.hooks.useOnboardingV2.promoHeading', defaultMessage: 'Limited time offers' },
  promoBody: {
    id: 'Grow.hooks.useOnboardingV2.promoBody',
    defaultMessage: 'Keep an eye on this space for promotions available for a limited amount of time',
  },
  categoriesHeading: { id: 'Grow.hooks.useOnboardingV2.categoriesHeading', defaultMessage: 'Jar categories' },
  categoriesBody: {
    id: 'Grow.hooks.useOnboardingV2.categoriesBody',
    defaultMessage:
      'To better manage your Jars, we have merged them in categories.\n\nEach of your Jars will be found in there. Get in and explore!',
  },
};

const tourFlag = featureFlag('feature_grow_v2_onboarding', false);

/**
 * Ties the mark that is set on closing to the status that is read back. If the two names differed,
 * a closed tour would come again.
 */
const FEATURE = 'jars_v2';
/**
 * The order here is the order of the steps, whatever the order of the frames. A key is also the
 * start of its message names, so `promo` needs `promoHeading` and `promoBody`.
 */
const TOUR = ['totalGrowing', 'lifetimeEarnings', 'claimableInterest', 'promo', 'categories'] as const;
/**
 * The views left out here are optional: without a promo the tour has one step less, but without
 * the categories there is no tour at all.
 */
const REQUIRED = ['totalGrowing', 'lifetimeEarnings', 'categories'];

/** The tour of the home while it is due: a step for each of its views that is on the page. */
export function useOnboardingV2() {
  const { formatMessage } = useIntl();
  const { frames } = useHighlighter();
  const isEnabled = useFeatureFlag(tourFlag);
  const hasJars = useAppSelector(hasAnyJar);
  const { closeOnboarding } = useOnboardingMark(FEATURE);
  const isDone = useOnboardingStatus()?.items.some(({ feature_name }) => feature_name === FEATURE);

  // New steps are made only when `frames` is another object, so a change within the same one would
  // go unnoticed here.
  const steps = useMemo(
    () =>
      TOUR.filter((key) => frames.has(key)).map((key): OnboardingStep => ({
        key,
        title: drawEmojis(formatMessage(messages.title)),
        heading: formatMessage(messages[`${key}Heading`]),
        body: formatMessage(messages[`${key}Body`]),
      })),
    [formatMessage, frames],
  );

  const isDue = isEnabled && hasJars && !isDone && REQUIRED.every((key) => frames.has(key));
  return { onboardingSteps: isDue ? steps : undefined, closeOnboarding };
}
