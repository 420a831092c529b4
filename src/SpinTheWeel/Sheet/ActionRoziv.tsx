/*
 * Shows a waiting prize in $ROZIV with its claim button, and the transaction fee in the footer.
 * The claim itself belongs to the parent, which passes onClaim and says when it is running.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonColor, ButtonSize, TextStyles } from 'src/shared/design';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { WinningsRoziv } from '../ui/WinningsRoziv';
import { ActionCard, Band, type ActionProps } from './ActionCard';

const messages = {
  winnings: { id: 'SpinTheWeel.Sheet.ActionRoziv.winnings', defaultMessage: 'Winnings' },
  claim: { id: 'SpinTheWeel.Sheet.ActionRoziv.claim', defaultMessage: 'Add to my wallet' },
  fee: {
    id: 'SpinTheWeel.Sheet.ActionRoziv.fee',
    defaultMessage: 'Transaction fee {roziv} {fee, number, ::.##}',
  },
};

export function ActionRoziv({ amount, isClaiming, onClaim }: ActionProps) {
  const { fee } = useSpinTheWheel();
  // The fee is shown whatever the claim-all flag says, unlike in the footer of a steps prize.
  const footer = (
    <Band>
      <TextStyles.Footnote style={styles.fee}>
        <FormattedMessage {...messages.fee} values={{ fee }} />
      </TextStyles.Footnote>
    </Band>
  );
  // One flag both shows the spinner and disables the button, so a second press can't start another
  // claim.
  return (
    <ActionCard footer={footer}>
      <WinningsRoziv title={<FormattedMessage {...messages.winnings} />} amount={amount} />
      <Button
        color={ButtonColor.SEMIWHITE}
        size={ButtonSize.SMALL}
        loading={isClaiming}
        disabled={isClaiming}
        onPress={onClaim}
      >
        <FormattedMessage {...messages.claim} />
      </Button>
    </ActionCard>
  );
}

/**
 * Filling the band's row is what lets the text be centred across the whole card.
 */
const styles = StyleSheet.create({ fee: { flex: 1, textAlign: 'center' } });
