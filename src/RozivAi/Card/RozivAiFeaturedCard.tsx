/*
 * Frames the promo card for the play hub and passes the section, without which pressing the card
 * would do nothing.
 */
import { memo } from 'react';
import { FeaturedCard } from 'src/PlayHub/components/PlayHub/FeaturedCard';
import { PlaySectionType } from 'src/PlayHub/config';
import { RozivAiPromoCard } from './RozivAiPromoCard';

/** @shared */
export const RozivAiFeaturedCard = memo(function RozivAiFeaturedCard() {
  return (
    <FeaturedCard>
      <RozivAiPromoCard playHubSection={PlaySectionType.Featured} />
    </FeaturedCard>
  );
});
