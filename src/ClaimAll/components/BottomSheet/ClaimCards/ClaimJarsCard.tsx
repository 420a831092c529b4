import { analytics } from 'src/shared/analytics/analytics';
import { navigate } from 'src/shared/navigation/appNavigation';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { claimAllEvent } from '../../../events';
import { ClaimingState, ClaimingType } from '../../../store/claimings';
import { useAllowClaimWithNoRavovozod } from '../../../flags';
import { Label, SecondaryCtaButton } from './CardFoot';
import { ClaimCard } from './ClaimCard';
import type { SourceCardProps } from './ClaimCardConfig';
import { useClaimJarsConfig } from './useClaimJarsConfig';

const messages = {
  claimFromJars: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimJarsCard.claimFromJars',
    defaultMessage: 'Claim from jars',
  },
  growNow: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimJarsCard.growNow',
    defaultMessage: 'Grow now',
  },
};

export function ClaimJarsCard({ isLoading, onClose }: SourceCardProps) {
  const config = useClaimJarsConfig();
  const { openGrow } = useDestinations();
  const hasButton = useAllowClaimWithNoRavovozod();

  const press = () => {
    analytics.trackEvent(claimAllEvent.SOURCE_CARD_CLICKED, { source_name: ClaimingType.JARS });
    onClose();
    // During the jars' maintenance there is nothing to claim with, and the Grow tab says so.
    if (config.state === ClaimingState.UNCLAIMABLE || !navigate('JarsClaim')) openGrow();
  };

  const hasLabel = !isLoading && config.state === ClaimingState.CLAIMABLE;
  return (
    <ClaimCard
      config={config}
      content={hasLabel && <Label message={messages.claimFromJars} />}
      button={!isLoading && hasButton && <SecondaryCtaButton message={messages.growNow} onPress={press} />}
      disabled={isLoading}
      onPress={press}
    />
  );
}
