import { useState } from 'react';
import { useSpinTheWheel } from 'src/SpinTheWeel/hooks/useSpinTheWheel';
import { getPool } from 'src/Trivia/store/triviaSelectors';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppSelector } from 'src/shared/store/hooks';
import { DashboardCardKind as Kind } from '../../../constants/DashboardCardKind';
import { useDashboardTopics, useDashboardVotes } from '../../../hooks/polls/useDao';
import { usePartnerPromoOffer } from '../../../hooks/useCardOffers';
import { useGrowPromoView } from '../../../hooks/useGrowPromoView';
import { useStepsPerRozivLocal } from '../../../hooks/useMintingRate';
import { getCards } from '../../../store/home/dashboardSlice';

const useDashboardCards = () => useAppSelector(getCards);

/** How long the others wait for a card in front. In milliseconds. */
const PATIENCE = 2000;

/**
 * After a sign-in the chain tells the minting rate a moment after the other cards have come. Where its card goes in front, it
 * would push back the one that the user is about to press.
 */
function useIsFrontAwaited(): boolean {
  const [isPatient, setPatient] = useState(true);
  useTimeout(() => setPatient(false), PATIENCE);
  const isUnread = useStepsPerRozivLocal() === undefined;
  return useDashboardCards()[0]?.kind === Kind.minting_rate && isUnread && isPatient;
}

/** The server's kinds that have something to show, each once. */
export function useAvailableKinds(): string[] {
  const isAvailable: Partial<Record<string, boolean>> = {
    [Kind.grow_promo]: useGrowPromoView().isProductAvailable,
    [Kind.minting_rate]: Boolean(useStepsPerRozivLocal()),
    [Kind.partner_promo]: usePartnerPromoOffer().isEnabled,
    [Kind.spin_the_wheel]: useSpinTheWheel().canShowTheCard,
    [Kind.topic_promo]: useDashboardTopics().length > 0,
    [Kind.trivia]: Boolean(useAppSelector(getPool)),
    [Kind.vote_promo]: useDashboardVotes().length > 0,
  };
  const kinds = new Set(useDashboardCards().map((block) => block?.kind));
  return useIsFrontAwaited() ? [] : [...kinds].filter((kind) => isAvailable[kind] ?? true);
}
