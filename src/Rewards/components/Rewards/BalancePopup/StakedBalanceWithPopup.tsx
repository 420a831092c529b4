/*
 * Shows the staked balance as a pill and opens a popup with the details. A choice in the popup is
 * only noted in a ref and the popup told to close; its `onClose` then carries the choice out.
 * Until both readings are known, a placeholder stands in for the pill, so the popup can't be
 * opened from it.
 */
import { useRef } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { Popups } from 'src/Grow/components/shared/Popups';
import { useCanGrow } from 'src/Grow/hooks/useCanGrow';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useBalances } from 'src/RewardsV2/hooks/useBalances';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { allOf } from 'src/shared/store/reading';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { StakedBalance } from 'src/shared/ui/StakedBalance/StakedBalance';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { cut, type BN } from 'src/utils/decimal';
import { BalancePopup } from './BalancePopup';

interface Props {
  /** The screen's message that writes a `balance`. */
  figure: MessageDescriptor;
  onOpen?: () => void;
  onPressGrow?: () => void;
}

/** The pill of a heading row, with the popup that it opens and what follows from there. @shared */
export function StakedBalanceWithPopup({ figure, onOpen, onPressGrow }: Props) {
  const intl = useIntl();
  const { createJar } = useDestinations();
  const { stakedBalance, availableBalance } = useBalances();
  const { canGrow, reading: available } = useCanGrow();
  // The popup tells of both.
  const reading = allOf(useJarsReading(), available);
  const popup = useRef<PopupHandle>(null);
  // Handle of the explanation in `Popups`, which is mounted beside the balance popup and not
  // inside it, so it outlives that popup's closing.
  const growInfo = useRef<PopupHandle>(null);
  // What to open once the popup has gone, so that nothing opens beneath it.
  const intent = useRef<'grow' | 'info'>(undefined);

  // The total is added up before it is cut, so it need not equal the sum of the two figures shown.
  const format = (amount: BN) => intl.formatMessage(figure, { balance: cut(amount, 2).toNumber() });
  const open = () => {
    onOpen?.();
    popup.current?.present();
  };
  const grow = () => {
    onPressGrow?.();
    intent.current = 'grow';
    popup.current?.close();
  };
  const explain = () => {
    // Keeps an earlier "grow" if both are tapped while the popup closes; `grow` overwrites "info",
    // so growing wins in either order.
    intent.current ??= 'info';
    popup.current?.close();
  };
  const followIntent = () => {
    if (intent.current === 'grow') createJar();
    if (intent.current === 'info') growInfo.current?.present();
    // Reset so that a later close by the cross or the background opens nothing.
    intent.current = undefined;
  };

  return (
    <>
      {reading.isKnown ? (
        <StakedBalance balance={stakedBalance} onPress={open} />
      ) : (
        <UnreadAmount reading={reading} style={styles.unread} />
      )}
      <Popups growInfo={growInfo} />
      <PopupPresenter
        ref={popup}
        component={BalancePopup}
        forwardProps={{
          stakedBalance: format(stakedBalance),
          availableBalance: format(availableBalance),
          totalBalance: format(stakedBalance.plus(availableBalance)),
          onPressGrow: canGrow ? grow : undefined,
          onPressInfo: explain,
        }}
        tapBackgroundToClose
        onClose={followIntent}
      />
    </>
  );
}

/**
 * The automatic start margin pushes the placeholder to the end of its row.
 */
const styles = StyleSheet.create({
  unread: { width: rem(96), height: rem(44), marginStart: 'auto', marginEnd: rem(16), borderRadius: rem(22) },
});
