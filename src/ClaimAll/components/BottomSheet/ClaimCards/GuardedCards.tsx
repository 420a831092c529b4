// The sources that the companion app and the fraud check guard.
import { analytics } from 'src/shared/analytics/analytics';
import { navigate, type Destination } from 'src/shared/navigation/appNavigation';
import { claimAllEvent } from '../../../events';
import { useConnectRavovozod } from '../../../hooks/useConnectRavovozod';
import { ClaimingType } from '../../../store/claimings';
import { useClaimAllImprovements } from '../../../flags';
import { CardFoot } from './CardFoot';
import { ClaimCard } from './ClaimCard';
import type { ClaimCardConfig, SourceCardProps } from './ClaimCardConfig';
import { LockedView } from './LockedView';
import { RavovozodConnectButton } from './RavovozodConnectButton';
import { useClaimLessonsConfig } from './useClaimLessonsConfig';
import { useClaimQuestsConfig } from './useClaimQuestsConfig';
import { useClaimStepsConfig } from './useClaimStepsConfig';
import { useClaimWheelConfig } from './useClaimWheelConfig';
import { useShowRavovozodConnectionBasedCta } from './useShowRavovozodConnectionBasedCta';

/** The sheet is on its way out before the next screen comes in. */
function navigateSoon(...destination: Destination): void {
  setTimeout(() => navigate(...destination), 200);
}

export const ClaimStepsCard = (props: SourceCardProps) => (
  <GuardedCard
    {...props}
    type={ClaimingType.STEPS}
    config={useClaimStepsConfig()}
    onOpen={() => navigate('MintingCurve')}
  />
);

export const ClaimLessonsCard = (props: SourceCardProps) => (
  <GuardedCard
    {...props}
    type={ClaimingType.LESSONS}
    config={useClaimLessonsConfig()}
    onOpen={() => navigateSoon('LearnNavigator', { screen: 'Learn' })}
  />
);

export const ClaimQuestsCard = (props: SourceCardProps) => (
  <GuardedCard
    {...props}
    type={ClaimingType.QUESTS}
    config={useClaimQuestsConfig()}
    onOpen={() => navigateSoon('LearnNavigator', { screen: 'Quests' })}
  />
);

export const ClaimWheelCard = (props: SourceCardProps) => (
  <GuardedCard
    {...props}
    type={ClaimingType.WHEEL}
    config={useClaimWheelConfig()}
    onOpen={() => navigateSoon('Home', { popupType: 'stw' })}
  />
);

interface Props extends SourceCardProps {
  type: ClaimingType;
  config: ClaimCardConfig;
  /** Leads to where more of it is earned. */
  onOpen: () => void;
}

function GuardedCard({ type, config, onOpen, isLoading, onClose }: Props) {
  const { showConnectRavovozod, showLockedView } = useShowRavovozodConnectionBasedCta(config.state);
  const { connectOrDownload } = useConnectRavovozod();
  const hasImprovements = useClaimAllImprovements();

  const press = () => {
    analytics.trackEvent(claimAllEvent.SOURCE_CARD_CLICKED, { source_name: type });
    if (hasImprovements && showConnectRavovozod) return void connectOrDownload();
    onClose();
    onOpen();
  };

  return (
    <ClaimCard
      config={config}
      content={showLockedView && <LockedView />}
      button={
        showConnectRavovozod && (
          <CardFoot>
            <RavovozodConnectButton cardType={type} />
          </CardFoot>
        )
      }
      disabled={isLoading || (!hasImprovements && (showConnectRavovozod || showLockedView))}
      onPress={press}
    />
  );
}
