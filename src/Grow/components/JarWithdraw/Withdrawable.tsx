/*
 * Shows the jar's principal together with the fees for emptying it. Each fee row opens its own
 * explanation through a ref that is shared with Popups, which is rendered beside the card. Fees
 * that are zero are dropped, and the whole list is hidden for a relayed withdrawal. The amount is
 * the full principal; no fee is subtracted from it here.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeFiJarsConfig } from '../../hooks/useDeFiJarsConfig';
import { getEmptyingFee } from '../../model/maths';
import type { Jar } from '../../model/records';
import { rem } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { Fees } from 'src/shared/ui/Fees/Fees';
import type { PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { AmountCard } from '../shared/AmountCard';
import { Popups } from '../shared/Popups';

const messages = {
  heading: { id: 'Grow.components.JarWithdraw.Withdrawable.heading', defaultMessage: 'Jar size' },
  withdrawFee: {
    id: 'Grow.components.JarWithdraw.Withdrawable.withdrawFee',
    defaultMessage: 'Empty jar fee',
  },
  gasFee: { id: 'Grow.components.JarWithdraw.Withdrawable.gasFee', defaultMessage: 'Gas fee' },
  footnote: {
    id: 'Grow.components.JarWithdraw.Withdrawable.footnote',
    defaultMessage: 'Tokens will appear in your Available Balance',
  },
};

/** The relayer's widget tells what it takes by itself. */
export function Withdrawable({ jar, isRelayed }: { jar: Jar; isRelayed: boolean }) {
  const { gasFees } = useDeFiJarsConfig();
  // These handles are filled once Popups attaches them; until then a press does nothing, thanks to
  // the optional call.
  const unstakeFee = useRef<PopupHandle>(null);
  const gasFee = useRef<PopupHandle>(null);

  // An emptying fee of 0 with a gas fee of 0.05 leaves one row, and with both at 0 the list is
  // empty and Fees isn't rendered.
  const fees = [
    {
      title: messages.withdrawFee,
      value: getEmptyingFee(jar).toNumber(),
      // The handle is read at press time, because the ref is still empty while the first render
      // builds this list.
      onPress: () => unstakeFee.current?.present(),
    },
    { title: messages.gasFee, value: gasFees.unstake, onPress: () => gasFee.current?.present() },
  ].filter(({ value }) => value > 0);

  return (
    <View>
      <AmountCard
        heading={messages.heading}
        footnote={messages.footnote}
        amount={jar.principal_amount.human}
        precision={2}
        headingTestID={jarCreation.withdrawableHeading}
        footnoteTestID={jarCreation.withdrawableFootnote}
        testID={jarCreation.withdrawableAnimatedInterest}
      >
        {!isRelayed && fees.length > 0 && (
          <Fees fees={fees} style={styles.fees} testID={jarCreation.withdrawable} />
        )}
      </AmountCard>
      <Popups unstakeFee={unstakeFee} gasFee={gasFee} />
    </View>
  );
}

const styles = StyleSheet.create({ fees: { marginTop: rem(8) } });
