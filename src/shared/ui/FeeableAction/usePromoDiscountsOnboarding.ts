import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';

/** Whether the user has yet to be told of the discounted transactions. */
export const usePromoDiscountsOnboarding = () => useOnboardingMark('promo_discounts');
