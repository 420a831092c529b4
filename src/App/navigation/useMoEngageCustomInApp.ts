/*
 * Waits until the flag is on, the user is signed in and the onboarding has been shown, then
 * requests a campaign and listens for answers. The payload of an answer is parsed and its screen
 * name looked up in a fixed list. A match is opened through openFromOutside, after the modal
 * sheets are closed.
 */
import { useEffect } from 'react';
import { engagement } from 'platform/analyticsServices';
import type { InApp } from 'src/Dashboard/navigation/securitySheets';
import { useOnboardingShown } from 'src/shared/hooks/useOnboardingShown';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { openRoute } from 'src/shared/navigation/appNavigation';
import { closeModalSheets, openFromOutside } from 'src/shared/navigation/openSheets';
import type { AppParams, RouteName } from 'src/shared/navigation/types';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { safeJsonCast } from 'src/utils/safeJsonCast';

const customInApps = featureFlag('feature_moengage_custom_inapps', false);

/**
 * Maps a route to its own name if its parameters may be undefined, and to never otherwise.
 * Indexing by RouteName makes a union of the results, in which never vanishes, so listing a route
 * with required parameters doesn't compile.
 */
type NeedsNoParams = { [Name in RouteName]: undefined extends AppParams[Name] ? Name : never }[RouteName];

/** What a campaign may open: the routes that need no parameters, and no step before them. */
const OPEN_TO_CAMPAIGNS: NeedsNoParams[] = [
  'HomeTab',
  'PortfolioTab',
  'GrowTab',
  'RewardsTab',
  'RewardsV2Tab',
  'RewardsHubTab',
  'PlayHubTab',
  'NftTab',
  'Home',
  'Onboarding',
  'ExchangePlaceholder',
  'MintingCurve',
  'Socials',
  'FAQ',
  'Promo',
  'Votes',
  'ClaimAll',
  'ClaimAllDescription',
  'RavovozodConnect',
  'AboutPromoDiscounts',
  'TopUp',
  'BalanceBoostersOffer',
  'Profile',
  'Security',
  'AddMagicKey',
  'ViewPrivateKey',
  'LogOut',
  'SeedPhraseImprove',
  'NewSecretPhraseNavigator',
  'Portfolio',
  'PortfolioNavigator',
  'Feed',
  'Transfer',
  'Deposit',
  'SendNavigator',
  'MultichainSendNavigator',
  'TradeNavigator',
  'Grow',
  'Category',
  'CreateGrowNavigator',
  'JarsOnboarding',
  'JarsClaim',
  'JarsRegrow',
  'StepsRate',
  'StepsTrends',
  'Rewards',
  'RewardsV2',
  'RewardsHub',
  'RewardsIntro',
  'Learn',
  'LearnNavigator',
  'Quests',
  'PlayHub',
  'Nft',
  'TriviaNavigator',
  'TriviaRoot',
  'RozivAiNavigator',
  'RozivAiRoot',
];

/** Opens the route that a campaign of the engagement service names. */
export function useMoEngageCustomInApp(): void {
  const isSignedIn = useSignedIn();
  const isOnboarded = useOnboardingShown();
  const isOn = useFeatureFlag(customInApps) && isSignedIn && isOnboarded;

  useEffect(() => {
    if (!isOn) return;
    engagement.requestSelfHandledInApp();
    // The returned value is the effect's cleanup, which React runs when isOn changes or the
    // component unmounts.
    return engagement.onSelfHandledInApp((campaign) => {
      const payload = safeJsonCast<NonNullable<InApp['payload']>>(campaign?.campaign?.payload);
      // Taking the name from the list, not from the payload, gives it a checked type. An unknown
      // or absent name finds nothing, and the campaign is ignored.
      const name = OPEN_TO_CAMPAIGNS.find((route) => route === payload?.roziv_inapp_screen_name);
      if (!name) return;
      openFromOutside(() => {
        closeModalSheets();
        openRoute(undefined, name, { inApp: { campaign: { ...campaign }, payload } });
      });
    });
  }, [isOn]);
}
