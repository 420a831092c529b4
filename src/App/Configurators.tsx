/*
 * Starts the app's background work, which draws nothing. Loading the module runs the first-open
 * step and builds two fixed lists, one of requests to make ahead and one of hooks. The requests
 * reach the app through the first hook of the second list. Once mounted, Configurators turns each
 * hook into a component that calls it at every redraw of its own. A feature joins by adding to
 * these lists, and its place there sets its turn.
 */
import { memo } from 'react';
import { useAddKey } from 'src/Authentication/hooks/useAddKey';
import * as claimAll from 'src/ClaimAll/startUp';
import * as home from 'src/Dashboard/startUp/home';
import * as polls from 'src/Dashboard/startUp/polls';
import * as security from 'src/Dashboard/startUp/security';
import * as feedback from 'src/Feedback/startUp';
import { onboardingApi } from 'src/shared/api/onboardingApi';
import * as grow from 'src/Grow/startUp';
import * as multichain from 'src/MultichainPortfolio/startUp';
import * as hero from 'src/Nft/startUp';
import * as portfolio from 'src/Portfolio/startUp';
import * as rewards from 'src/Rewards/startUp';
import * as rewardsV2 from 'src/RewardsV2/startUp';
import * as rozivAi from 'src/RozivAi/startUp';
import { appApi } from 'src/shared/api/appApi';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import * as wheel from 'src/SpinTheWeel/startUp';
import * as boosters from 'src/TopUp/startUp/boosters';
import * as topUpProviders from 'src/TopUp/startUp/providers';
import * as trivia from 'src/Trivia/startUp';
import { useCodepush } from './codepush/useCodepush';
import { setFirstAppOpenIfNeeded } from './hooks/firstAppOpen';
import { useAccountPreviews } from './hooks/useAccountPreviews';
import { useAnalyticsSetup } from './hooks/useAnalyticsSetup';
import { useBalanceFetcher } from './hooks/useBalanceFetcher';
import { useCustomMigrations } from './hooks/useCustomMigrations';
import { useCutOffPayments } from './hooks/useCutOffPayments';
import { useDeferredInstallInfo } from './hooks/useDeferredInstallInfo';
import { useI18nISOCountriesSetup } from './hooks/useI18nISOCountriesSetup';
import { useIronSourceSetup } from './hooks/useIronSourceSetup';
import { useLinksHandler } from './hooks/useLinksHandler';
import { useMintingRateLocalBehavior } from './hooks/useMintingRateLocalBehavior';
import { useMoEngage } from './hooks/useMoEngage';
import { usePendingTransactions } from './hooks/usePendingTransactions';
import { usePrivateKeyValidation } from './hooks/usePrivateKeyValidation';
import { usePushNotifications } from './hooks/usePushNotifications';
import { useRozivApiPrefetching } from './hooks/useRozivApiPrefetching';
import { useRozivPerStepsFromChain } from './hooks/useRozivPerStepsFromChain';
import { useToastsOfUser } from './hooks/useToastsOfUser';
import { useTrackUserBalance } from './hooks/useTrackUserBalance';

// Runs once, as the module loads, and so before any hook below is called. The imported modules
// have been evaluated by then, even though this is the first statement.
setFirstAppOpenIfNeeded();

/** What is read ahead, in the order in which it is requested. */
const WARM_UP: WarmUp[] = [
  warm(appApi.endpoints.getAccount, undefined),
  ...multichain.warmUp,
  ...rewards.warmUp,
  ...grow.warmUp,
  warm(onboardingApi.endpoints.getOnboardingStatus, undefined),
  ...rewardsV2.warmUp,
  ...topUpProviders.warmUp,
  ...claimAll.warmUp,
  ...rozivAi.warmUp,
  ...home.warmUp,
  ...boosters.warmUp,
  ...security.warmUp,
];

/**
 * Job calls its hook without arguments, so this one binds the list. WARM_UP is built once, which
 * means that every redraw passes the same array.
 */
const useWarmUp = () => useRozivApiPrefetching(WARM_UP);

/** The features' work, in the order in which it starts. None waits for another. */
const HOOKS: StartUpHook[] = [
  useWarmUp,
  useCustomMigrations,
  useAnalyticsSetup,
  useToastsOfUser,
  useBalanceFetcher,
  useCodepush,
  usePrivateKeyValidation,
  useTrackUserBalance,
  usePushNotifications,
  useRozivPerStepsFromChain,
  useMintingRateLocalBehavior,
  useMoEngage,
  ...boosters.hooks,
  ...security.hooks,
  ...hero.hooks,
  ...polls.hooks,
  ...claimAll.hooks,
  useIronSourceSetup,
  ...wheel.hooks,
  ...grow.hooks,
  ...rewards.hooks,
  ...portfolio.hooks,
  ...multichain.hooks,
  ...rozivAi.hooks,
  useAccountPreviews,
  ...trivia.hooks,
  ...feedback.hooks,
  useI18nISOCountriesSetup,
  usePendingTransactions,
  useCutOffPayments,
  useLinksHandler,
  useAddKey,
  useDeferredInstallInfo,
];

/** Runs the app's background work. Each hook has a component of its own, so that what wakes one leaves the others be. */
export const Configurators = memo(function Configurators() {
  // The index can serve as key because HOOKS never changes after loading: key 0 stays useWarmUp.
  // If entries came and went, removing the first would hand its component to useCustomMigrations,
  // and React would find other hooks there than at the last redraw. Without props, memo also
  // spares all jobs a redraw when the parent redraws, as it does when the navigation appears.
  return HOOKS.map((useJob, index) => <Job key={index} useJob={useJob} />);
});

/**
 * Gives one hook a component to live in, with its own state and effects. The hook must stay the
 * same for as long as the component is mounted. Errors thrown while it runs aren't caught here and
 * go up to the nearest error boundary.
 */
function Job({ useJob }: { useJob: StartUpHook }): null {
  // Called without a condition, as React requires. Whatever the hook returns is dropped, so it can
  // only act through effects, stores or other side effects.
  useJob();
  return null;
}
