/*
 * Shows a prize paid in steps, with its worth in tokens, the spins and the buttons to claim or
 * spin again. The wheel hook gives the section, whose value is turned into a rate and a token
 * amount by a second hook. The claim-all flag then decides whether the note and the gas fee appear
 * and what the claim button says. Both actions are left to the parent.
 */
import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { Button, ButtonColor, TextStyles, rem } from 'src/shared/design';
import { FeeStyle, Fees } from 'src/shared/ui/Fees/Fees';
import { Spins } from '../Sheet/Spins';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { useStepsPrize } from '../hooks/useStepsPrize';
import { WinningsStepsPopupContent } from './WinningsStepsPopupContent';
import { popupText } from './popupParts';

/**
 * The pattern `::.##` prints at most two decimals and drops trailing zeros, so 12.50 reads 12.5
 * and 12 stays 12.
 */
const messages = {
  title: { id: 'SpinTheWeel.ui.SomeWinningsSteps.title', defaultMessage: 'You won!' },
  body: {
    id: 'SpinTheWeel.ui.SomeWinningsSteps.body',
    defaultMessage: 'Your winnings will be added to Available{br}Balance in a few minutes after claiming',
  },
  gasFeeLabel: { id: 'SpinTheWeel.ui.SomeWinningsSteps.gasFeeLabel', defaultMessage: 'Gas fee' },
  ctaPrimary: {
    id: 'SpinTheWeel.ui.SomeWinningsSteps.ctaPrimary',
    defaultMessage: 'Claim {roziv}{value, number, ::.##}',
  },
  ctaClaimAll: { id: 'SpinTheWeel.ui.SomeWinningsSteps.ctaClaimAll', defaultMessage: 'Redeem reward' },
  ctaSecondary: { id: 'SpinTheWeel.ui.SomeWinningsSteps.ctaSecondary', defaultMessage: 'Spin again' },
};

/**
 * The claim button names an amount only when claim-all is off and `roziv` is not 0. With claim-all
 * off, 12.5 gives "Claim" with 12.5, while 0 falls back to "Redeem reward", so the user is not
 * asked to claim nothing.
 */
export function SomeWinningsSteps({ onClaim, onSpin }: { onClaim: () => void; onSpin: () => void }) {
  // `spinsAvailable` governs only the second button; claiming stays possible after the last spin.
  const { section, fee, spinsAvailable } = useSpinTheWheel();
  const { isClaimAllEnabled } = useClaimAllFeature();
  // Hooks must run on each render, so a missing section becomes 0 steps here instead of an early
  // return before `useStepsPrize`. The panel below still tests `section`, so that this 0 is not
  // shown as a prize.
  const steps = section?.value ?? 0;
  const { rate, roziv } = useStepsPrize(steps);
  return (
    <>
      <TextStyles.TitleS style={popupText}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {section && <WinningsStepsPopupContent {...{ steps, roziv, rate }} />}
      {!isClaimAllEnabled && (
        <TextStyles.Footnote style={popupText}>
          <FormattedMessage {...messages.body} />
        </TextStyles.Footnote>
      )}
      <Spins />
      <View style={{ gap: rem(12) }}>
        {!isClaimAllEnabled && (
          <Fees fees={[{ title: messages.gasFeeLabel, value: fee, style: FeeStyle.TERTIARY }]} />
        )}
        <Button onPress={onClaim}>
          {isClaimAllEnabled || !roziv ? (
            <FormattedMessage {...messages.ctaClaimAll} />
          ) : (
            <FormattedMessage {...messages.ctaPrimary} values={{ value: roziv }} />
          )}
        </Button>
        {spinsAvailable && (
          <Button color={ButtonColor.SEMIWHITE} onPress={onSpin}>
            <FormattedMessage {...messages.ctaSecondary} />
          </Button>
        )}
      </View>
    </>
  );
}
