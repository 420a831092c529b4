import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type TextProps } from 'react-native';
import { getBalanceHidden } from 'src/shared/chain/balances/balancesSelectors';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { TickerLabel } from 'src/shared/ui/TickerLabel';
import { getDisplayingMintedRoziv } from '../../../hooks/useClaimAmounts';
import { getShouldFreezeBalance } from '../../../store/claimAllSelectors';

const messages = {
  hidden: { id: 'ClaimAll.components.Widget.States.Balance.hidden', defaultMessage: '{roziv} ✱ ✱ ✱' },
};

const Greyed = ({ style, ...props }: TextProps) => (
  <TextStyles.TitleS {...props} style={[styles.greyed, style]} />
);

interface Props {
  isTotalDue: boolean;
  disabled?: boolean;
}

/** The claimable amount. It counts only when a claim has taken it down to 0. */
export const Balance = memo(function Balance({ isTotalDue, disabled = false }: Props) {
  const displayingMintedRoziv = useAppSelector(getDisplayingMintedRoziv);
  const isHidden = useAppSelector(getBalanceHidden);
  const isFrozen = useAppSelector(getShouldFreezeBalance);
  const Label = disabled ? Greyed : TextStyles.TitleS;
  if (!isHidden && !isTotalDue) return <AmountPlaceholder style={styles.placeholder} />;
  return isHidden ? (
    <Label>
      <FormattedMessage {...messages.hidden} />
    </Label>
  ) : (
    <TickerLabel
      value={displayingMintedRoziv}
      LabelComponent={Label}
      maxPrecision={8}
      skipAnimation={!isFrozen}
      style={styles.line}
      testID="claimableAmount"
    />
  );
});

const styles = StyleSheet.create({
  line: { maxWidth: '100%' },
  placeholder: { width: rem(120), height: rem(20), marginVertical: rem(4), borderRadius: rem(6) },
  greyed: { color: Colors.white60 },
});
