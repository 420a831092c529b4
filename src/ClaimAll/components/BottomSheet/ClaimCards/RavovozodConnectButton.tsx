import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { TextStyles } from 'src/shared/design';
import { navigate } from 'src/shared/navigation/appNavigation';
import { RavovozodIcon } from 'src/shared/ravovozod/logos';
import { useAppSelector } from 'src/shared/store/hooks';
import { ButtonVPaddingSize, TastyButton } from 'src/shared/ui/TastyButton';
import { claimAllEvent } from '../../../events';
import { useConnectRavovozod } from '../../../hooks/useConnectRavovozod';
import { getIsClaimAllLoading } from '../../../store/claimAllSelectors';
import type { ClaimingType } from '../../../store/claimings';
import { useClaimAllImprovements } from '../../../flags';
import { MAX_GROWTH } from './ClaimCard';

const messages = {
  connect: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.RavovozodConnectButton.connect',
    defaultMessage: 'Connect',
  },
};

export function RavovozodConnectButton({ cardType }: { cardType: ClaimingType }) {
  const { connectOrDownload } = useConnectRavovozod();
  const connectsAtOnce = useClaimAllImprovements();
  const isClaiming = useAppSelector(getIsClaimAllLoading);

  const connect = () => {
    analytics.trackEvent(claimAllEvent.CONNECT_RAVOVOZOD_CLICKED, { source: cardType });
    if (connectsAtOnce) void connectOrDownload();
    else navigate('RavovozodConnect');
  };

  return (
    <TastyButton
      vPaddingSize={ButtonVPaddingSize.SMALL}
      icon={<RavovozodIcon />}
      disabled={isClaiming}
      onPress={connect}
    >
      <TextStyles.CalloutS maxFontSizeMultiplier={MAX_GROWTH}>
        <FormattedMessage {...messages.connect} />
      </TextStyles.CalloutS>
    </TastyButton>
  );
}
