import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type TextProps } from 'react-native';
import { laidOutAlone } from 'platform/motion';
import { getBalanceHidden } from 'src/shared/chain/balances/balancesSelectors';
import { cfs, Colors, TextStyles, rem } from 'src/shared/design';
import { useRunningFigure } from 'src/shared/hooks/useRunningFigure';
import { useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import { TickerLabel } from 'src/shared/ui/TickerLabel';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { getDisplayingMintedRoziv } from '../../../hooks/useClaimAmounts';
import { getShouldFreezeBalance } from '../../../store/claimAllSelectors';

const messages = {
  hidden: { id: 'ClaimAll.components.Widget.States.Balance.hidden', defaultMessage: '{roziv} ✱ ✱ ✱' },
};

const Greyed = ({ style, ...props }: TextProps) => (
  <TextStyles.TitleS {...props} style={[styles.greyed, style]} />
);

interface Props {
  total: Reading;
  disabled?: boolean;
}

/** The claimable amount. It counts only when a claim has taken it down to 0. */
export const Balance = memo(function Balance({ total, disabled = false }: Props) {
  const displayingMintedRoziv = useRunningFigure(getDisplayingMintedRoziv);
  const isHidden = useAppSelector(getBalanceHidden);
  const isFrozen = useAppSelector(getShouldFreezeBalance);
  const Label = disabled ? Greyed : TextStyles.TitleS;
  if (!isHidden && !total.isKnown) return <UnreadAmount reading={total} style={styles.placeholder} />;
  return isHidden ? (
    <Label>
      <FormattedMessage {...messages.hidden} />
    </Label>
  ) : (
    <View style={styles.line}>
      <TickerLabel
        value={displayingMintedRoziv}
        LabelComponent={Label}
        maxPrecision={8}
        skipAnimation={!isFrozen}
        style={styles.label}
        testID="claimableAmount"
      />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', height: cfs(28) },
  label: { ...laidOutAlone, alignItems: 'flex-start' },
  placeholder: { width: rem(120), height: rem(20), marginVertical: rem(4), borderRadius: rem(6) },
  greyed: { color: Colors.white60 },
});
