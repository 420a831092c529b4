/*
 * Shows the summary of a transfer and the swipe that sends it, either directly or relayed. Both
 * ways report to the same callbacks, which end the phase and open the result screen. A direct
 * transfer replaces the page with a loader once started, while a relayed one keeps its swipe on
 * screen and locks the way back.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useTransferAmount } from 'src/shared/hooks/useTransferAmount';
import { useWhileInFront } from 'src/shared/hooks/useWhileInFront';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { ExchangesWarn } from '../../components/FT/ExchangesWarn/Popup';
import { SendActionNew } from '../../components/FT/SendActionNew';
import { SendActionOld } from '../../components/FT/SendActionOld';
import { SendContainerNew } from '../../components/FT/SendContainerNew';
import { SendContainerOld } from '../../components/FT/SendContainerOld';
import { Loader } from '../../components/Send/Loader';
import { useDirectTransfer } from '../../hooks/Send/useDirectTransfer';
import { useOpenResult } from '../../hooks/Send/useOpenResult';
import { useTransferConfig } from '../../hooks/Send/useTransferConfig';
import { useUnrecognizedMetaTxnsOnboarding } from '../../hooks/Send/useUnrecognizedMetaTxnsOnboarding';
import { useToken } from '../../hooks/useTokensData';
import { getIsOtherSending, sendActions } from '../../store/send/sendSlice';

const messages = {
  title: { id: 'Portfolio.screens.Send.Preview.title', defaultMessage: 'Summary' },
};

/** The last step before money moves. One preview makes one transfer at most. */
export function Preview({ route }: ScreenProps<'Preview'>) {
  const { account, amount, selectedToken } = route.params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const token = useToken(selectedToken);
  // The 0 only fills in for missing decimals. `renderAction` disables sending in that case, so
  // units scaled by it are never sent.
  const units = useTransferAmount(amount, token?.decimals ?? 0);
  const { shouldShowOnboarding } = useUnrecognizedMetaTxnsOnboarding();
  // A flag that changes during a transfer must not bring up the other kind's swipe.
  const [isRelayed] = useState(useTransferConfig().isMetaEnabled);

  // Only the relayed swipe sets 'sending'; a direct transfer is followed through
  // `direct.hasStarted`.
  const [phase, setPhase] = useState<'open' | 'sending' | 'ended'>('open');
  const { noteSent, openSuccess, openError } = useOpenResult({
    account,
    amount: amount.clear,
    selectedToken,
  });
  // Leaving 'sending' lifts the lock on going back, and 'ended' tells the relayed swipe that it is
  // over.
  const callbacks = {
    onSuccess() {
      setPhase('ended');
      openSuccess();
    },
    onFailure(error: unknown) {
      setPhase('ended');
      openError(error);
    },
  };
  const direct = useDirectTransfer(route.key, { ...callbacks, onSigned: (hash) => noteSent({ hash }) });
  // Asked with the same key that `started` records below, so this preview's transfer can be told
  // from another's.
  const isOtherSending = useAppSelector((state) => getIsOtherSending(state, route.key));

  const isLocked = useWhileInFront(phase === 'sending');
  useDisableBackNavigation(isLocked);

  // Stands after the hooks, which must run in the same order on each render. It takes the swipe
  // away, so no second transfer can be begun from here.
  if (direct.hasStarted || isOtherSending) return <Loader tokenSymbol={selectedToken} />;

  const receiverId = account.account_id;
  const isKnownUser = Boolean(account.id);
  // `||` also passes over an empty username, so the address then falls back to the account id.
  const summary = { address: account.username || receiverId, amount, selectedToken };

  const renderAction = () => {
    // NEAR passes by its symbol, any other token needs a contract address. Decimals are compared
    // with undefined because 0 is a valid count: a token with 0 decimals and a contract stays
    // sendable.
    const isSendable =
      token?.decimals !== undefined && (token.symbol === TokenSymbol.NEAR || token.contractAddress);
    if (!receiverId || !isSendable) return <SendActionOld disabled />;
    if (!isRelayed)
      return <SendActionOld onSwipe={() => direct.send({ token, receiverId, amount: units })} />;
    // The relayed way takes the clear amount, not the scaled units that the direct one gets.
    return (
      <SendActionNew
        {...callbacks}
        token={token}
        amount={amount.clear}
        receiverId={receiverId}
        isOver={phase === 'ended'}
        onSent={(trace) => {
          setPhase('sending');
          noteSent(trace);
        }}
        onStart={() => {
          // The phase locks this screen, while the store lets other previews know that a transfer
          // is under way.
          setPhase('sending');
          dispatch(sendActions.started(route.key));
        }}
      />
    );
  };

  // The back button disappears under the same condition that blocks back navigation. The warning
  // opens by itself only for a relayed transfer to an account without an id, and only while the
  // onboarding is due.
  return (
    <>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={isLocked ? undefined : LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID="navigationBarTitle"
      />
      {isRelayed ? (
        <SendContainerNew
          {...summary}
          avatar={account.avatar?.preview ?? undefined}
          isKnownUser={isKnownUser}
        />
      ) : (
        <SendContainerOld {...summary} />
      )}
      <Accessory.View>{renderAction()}</Accessory.View>
      <PopupPresenter
        component={ExchangesWarn}
        position="bottom"
        autoPresent={shouldShowOnboarding && isRelayed && !isKnownUser}
      />
      <KeyboardAvoidingView />
    </>
  );
}
