import { getMayPlay } from 'src/Nft/store/accessSelectors';
import { getOnboardingStage } from 'src/Nft/store/nftGameSelectors';
import { OnboardingStage } from 'src/Nft/store/nftGameSlice';
import type { OfferId } from 'src/Rewards/store/types';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';

type PartnerPromo = Partial<
  Record<'title' | 'subtitle' | 'ctaUrl' | 'imageUrl' | 'pillText' | 'ctaText', string>
>;

const heroPromo = featureFlag<boolean>('feature_hero_promo_card');
const premiumPromo = featureFlag('feature_vaz_premium_promo_enabled', false);
const learnLink = featureFlag<string>('feature_special_learn_deeplink');
const learnImage = featureFlag<string>('feature_special_learn_image_url');
const rewardId = featureFlag<OfferId>('feature_special_reward_id');
const rewardImage = featureFlag<string>('feature_special_reward_image_url');
const partnerPromo = featureFlag<PartnerPromo>('feature_partner_promo_card', {});

/** The Hero game is promoted to those who may play it and have hardly begun. */
export function useShowHeroPromoCard(): boolean {
  const isPromoted = Boolean(useFeatureFlag(heroPromo));
  const hasAccess = useAppSelector(getMayPlay);
  const stage = useAppSelector(getOnboardingStage);
  return (
    isPromoted && hasAccess && stage !== OnboardingStage.UNAVAILABLE && stage <= OnboardingStage.DEMO_BATTLES
  );
}

/** The account doesn't tell who has Premium already: the server decides by the flag. */
export const useShowEarnMoreRozivUpsell = () => useFeatureFlag(premiumPromo);

export const useSpecialLearn = () => ({
  deeplink: useFeatureFlag(learnLink),
  imageUrl: useFeatureFlag(learnImage),
});

export const useSpecialReward = () => ({
  id: useFeatureFlag(rewardId),
  imageUrl: useFeatureFlag(rewardImage),
});

/** An outside partner's offer. Its texts come from the server, and show as they are in every language. */
export function usePartnerPromoOffer() {
  const { title, subtitle, ctaUrl, imageUrl, pillText, ctaText } = useFeatureFlag(partnerPromo);
  return {
    isEnabled: Boolean(title && subtitle && ctaUrl),
    title: title ?? '',
    subtitle: subtitle ?? '',
    ctaUrl: ctaUrl ?? '',
    imageUrl,
    pillText: pillText ?? 'Special offer',
    ctaText: ctaText ?? 'Take me there',
  };
}
