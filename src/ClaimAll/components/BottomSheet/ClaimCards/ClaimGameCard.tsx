import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useOpenTelegramMiniApp } from 'src/shared/hooks/useOpenTelegramMiniApp';
import { claimAllEvent } from '../../../events';
import { ClaimingState, ClaimingType } from '../../../store/claimings';
import { useAllowClaimWithNoRavovozod, useClaimAllFeature } from '../../../flags';
import { Label, SecondaryCtaButton } from './CardFoot';
import { ClaimCard } from './ClaimCard';
import type { SourceCardProps } from './ClaimCardConfig';
import { useClaimGameConfig } from './useClaimGameConfig';

const messages = {
  cta: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimGameCard.cta',
    defaultMessage: 'Play on Telegram',
  },
};

export function ClaimGameCard({ isLoading, onClose }: SourceCardProps) {
  const config = useClaimGameConfig();
  const hasButton = useAllowClaimWithNoRavovozod();
  const { rozuCardCtaEnabled } = useClaimAllFeature();
  const openGame = useOpenTelegramMiniApp();
  const isClaiming = useLatest(isLoading);

  const press = async () => {
    analytics.trackEvent(claimAllEvent.SOURCE_CARD_CLICKED, { source_name: ClaimingType.TG_GAME });
    analytics.trackEvent(telegramEvent.GAME_CARD_PRESSED);
    await openGame();
    // The user may have swiped while the server took its time.
    if (!isClaiming.current) onClose();
  };

  const hasLabel = !isLoading && rozuCardCtaEnabled && config.state === ClaimingState.UNCLAIMABLE;
  return (
    <ClaimCard
      config={config}
      content={hasLabel && <Label message={messages.cta} />}
      button={!isLoading && hasButton && <SecondaryCtaButton message={messages.cta} onPress={press} />}
      disabled={isLoading}
      onPress={press}
    />
  );
}
