import { useRef } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { Popups } from 'src/Grow/components/shared/Popups';
import { useAreJarsLoaded } from 'src/Grow/hooks/useJarReads';
import { useMinimumStakingAmount } from '../../../flags';
import { useBalances } from 'src/RewardsV2/hooks/useBalances';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { StakedBalance } from 'src/shared/ui/StakedBalance/StakedBalance';
import type { BN } from 'src/utils/decimal';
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
  // A part of them would look like a loss.
  const areJarsLoaded = useAreJarsLoaded();
  const canGrow = availableBalance.gte(useMinimumStakingAmount());
  const popup = useRef<PopupHandle>(null);
  const growInfo = useRef<PopupHandle>(null);
  // Acted on once the popup has gone, so that nothing opens beneath it.
  const intent = useRef<'grow' | 'info'>(undefined);

  const format = (amount: BN) => intl.formatMessage(figure, { balance: amount.toNumber() });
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
    intent.current ??= 'info';
    popup.current?.close();
  };
  const followIntent = () => {
    if (intent.current === 'grow') createJar();
    if (intent.current === 'info') growInfo.current?.present();
    intent.current = undefined;
  };

  return (
    <>
      {areJarsLoaded && <StakedBalance onPress={open} />}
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
