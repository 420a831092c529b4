import { memo } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { claimEvent } from 'src/shared/analytics/growEvents';
import { Button, ButtonBorderRadius, ButtonColor, ButtonHPaddingSize, ButtonSize } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { growScreen } from 'src/shared/testIds';

interface Props {
  label: MessageDescriptor;
  /** Steps back behind an offer to refill. */
  isQuiet: boolean;
}

/** Leads to the claim of all jars' interest. */
export const ClaimButton = memo(function ClaimButton({ label, isQuiet }: Props) {
  const { navigate } = useAppNavigation();
  const { regenerateId } = useQuoteId('jars_claim_total');
  const claim = () => {
    regenerateId();
    analytics.trackEvent(claimEvent.WIDGET_BUTTON_CLICKED);
    navigate('JarsClaim');
  };
  return (
    <Button
      size={ButtonSize.SMALL}
      color={isQuiet ? ButtonColor.SEMIWHITE : ButtonColor.WHITE}
      borderRadius={ButtonBorderRadius.ROUNDED_12}
      hPaddingSize={ButtonHPaddingSize.BIG}
      onPress={claim}
      testID={growScreen.claimButton}
    >
      <FormattedMessage {...label} />
    </Button>
  );
});
