/*
 * Shows a waiting prize in steps. useStepsPrize turns the amount into a rate, which goes to the
 * footer, and a worth in $ROZIV, which goes on the button.
 */
import { FormattedMessage } from 'react-intl';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { Button, ButtonColor, ButtonSize } from 'src/shared/design';
import { useStepsPrize } from '../hooks/useStepsPrize';
import { WinningsSteps } from '../ui/WinningsSteps';
import { ActionCard, type ActionProps } from './ActionCard';
import { ActionFooter } from './ActionFooter';

const messages = {
  claim: {
    id: 'SpinTheWeel.Sheet.ActionSteps.claim',
    defaultMessage: 'Claim  {roziv}{amount, number, ::.##}',
  },
  claimAll: { id: 'SpinTheWeel.Sheet.ActionSteps.claimAll', defaultMessage: 'Redeem reward' },
};

export function ActionSteps({ amount, isClaiming, onClaim }: ActionProps) {
  const { isClaimAllEnabled } = useClaimAllFeature();
  const { rate, roziv } = useStepsPrize(amount);
  // The winnings are given 0 for roziv, as the worth is told by the button. The button names that
  // sum only if claim-all is off and the sum isn't 0; otherwise it has the general label, so it
  // never offers to claim 0.
  return (
    <ActionCard footer={<ActionFooter rate={rate} />}>
      <WinningsSteps steps={amount} roziv={0} />
      <Button
        color={ButtonColor.WHITE}
        size={ButtonSize.SMALL}
        loading={isClaiming}
        disabled={isClaiming}
        onPress={onClaim}
      >
        {isClaimAllEnabled || !roziv ? (
          <FormattedMessage {...messages.claimAll} />
        ) : (
          <FormattedMessage {...messages.claim} values={{ amount: roziv }} />
        )}
      </Button>
    </ActionCard>
  );
}
