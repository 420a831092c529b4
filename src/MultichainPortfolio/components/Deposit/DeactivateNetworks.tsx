/*
 * Shows a button that gives up the user's EVM address, and the popup that asks before it happens.
 * A press first reads the portfolio and the networks afresh, then opens the popup; confirming
 * there closes it and dispatches the deactivation. Both steps go through one helper, which holds
 * the busy state of the button and reports failures. The popup takes the amounts it lists from the
 * store, not from its parent.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { FRESH, readAfterChange } from 'src/shared/api/fresh';
import { getNetworkString } from 'src/shared/chain/network';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import {
  PopupPresenter,
  type PopupBodyProps,
  type PopupHandle,
} from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { getHumanAmount } from 'src/utils/amounts';
import { getBalancesOnEvm, getEvmAddress, toSixPlaces } from '../../store/multichainSelectors';
import { deactivateNetworks } from '../../store/multichainSlice';
import { portfolioApi } from '../../store/portfolioApi';

/**
 * The number format in `amount` allows up to six decimals and adds no zeros: in English 1.5 stays
 * 1.5. The values are put through toSixPlaces before they get here.
 */
const messages = {
  action: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.action',
    defaultMessage: 'Deactivate networks',
  },
  title: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.title',
    defaultMessage: 'Give up this address?',
  },
  loss: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.loss',
    defaultMessage: 'You will lose for good what lies there:',
  },
  empty: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.empty',
    defaultMessage: 'Nothing lies there now. Whatever is sent there later will be lost.',
  },
  amount: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.amount',
    defaultMessage: '{amount, number, ::.######} {symbol} on {network}',
  },
  keep: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.keep',
    defaultMessage: 'Keep it',
  },
  failed: {
    id: 'MultichainPortfolio.components.Deposit.DeactivateNetworks.failed',
    defaultMessage: 'Your networks are still active',
  },
};

const { getPortfolio, getNetworks, getChainKeyTokens } = portfolioApi.endpoints;

const feature_deactivate_networks = featureFlag('feature_deactivate_networks', false);

/** Gives the user's EVM address away, after a question that names what goes with it. */
export function DeactivateNetworks() {
  const dispatch = useAppDispatch();
  const isOn = useFeatureFlag(feature_deactivate_networks);
  const hasAddress = useAppSelector(getEvmAddress) !== undefined;
  // The accounts are looked up by network. A network without an entry gives undefined, which hides
  // the button below.
  const returnAccount = buildSettings.chainKeyReturnAccounts[useAppSelector(getNetworkString)];
  const showFailure = useHandleError('xchain_deposit', messages.failed);
  const question = useRef<PopupHandle>(null);
  const [isBusy, setBusy] = useState(false);
  // This return has to stay below the hooks, as React needs the same hooks in the same order on
  // each render, and each of these three conditions can change while the component is mounted.
  if (!isOn || !hasAddress || !returnAccount) return null;

  // Wraps a task in the busy state and does nothing if the button is already busy. The catch turns
  // a rejection into a call of showFailure, so the line that ends the busy state is reached after
  // a failed task as well.
  const work = async (task: () => Promise<unknown>) => {
    if (isBusy) return;
    setBusy(true);
    await task().catch(showFailure);
    setBusy(false);
  };
  const ask = () =>
    work(async () => {
      // What has arrived a minute ago would be lost, too, and on a new network as well.
      await Promise.all([
        dispatch(getPortfolio.initiate(undefined, FRESH)).unwrap(),
        dispatch(getNetworks.initiate(undefined, FRESH)).unwrap(),
      ]);
      // Reached only when both reads have succeeded: unwrap turns a failed request into a
      // rejection, Promise.all passes it on, and the popup stays shut while the failure is shown.
      // The user is thus not asked about amounts that could not be read.
      question.current?.present();
    });
  const deactivate = () =>
    work(async () => {
      try {
        // Without unwrap a failed thunk would still resolve, and showFailure would not be called.
        // The finally block doesn't swallow the rejection, and as its read isn't awaited, the
        // button needn't wait for it.
        await dispatch(deactivateNetworks()).unwrap();
      } finally {
        // Read also when nobody knows how it ended: the address may no longer be the user's.
        void dispatch(readAfterChange(getChainKeyTokens, undefined));
      }
    });

  return (
    <>
      <Button
        color={ButtonColor.SEMIWHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_16}
        loading={isBusy}
        disabled={isBusy}
        onPress={() => void ask()}
      >
        <FormattedMessage {...messages.action} />
      </Button>
      <PopupPresenter
        ref={question}
        component={Question}
        forwardProps={{ onConfirm: () => void deactivate() }}
        tapBackgroundToClose
      />
    </>
  );
}

/**
 * The body of the popup. It selects the balances itself, so the list follows the store while the
 * popup is open. With two balances the user sees the text about the loss and two red lines; with
 * none, the warning about what is sent there later. The keys join network and symbol, because one
 * symbol can occur on several networks.
 */
function Question({ close, onConfirm }: PopupBodyProps & { onConfirm: () => void }) {
  const held = useAppSelector(getBalancesOnEvm);
  return (
    <PopupCard onClose={close}>
      <View style={styles.content}>
        <TextStyles.TitleS role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleS>
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage {...(held.length > 0 ? messages.loss : messages.empty)} />
        </TextStyles.BodyS>
        {held.map(({ token, balance, network }) => (
          <TextStyles.CalloutL key={`${network.id}/${token.symbol}`} style={styles.amount}>
            <FormattedMessage
              {...messages.amount}
              values={{
                amount: toSixPlaces(getHumanAmount(balance, token.decimals)),
                symbol: token.symbol,
                network: network.name,
              }}
            />
          </TextStyles.CalloutL>
        ))}
        <View style={styles.buttons}>
          <Button color={ButtonColor.WHITE} onPress={close}>
            <FormattedMessage {...messages.keep} />
          </Button>
          <Button
            color={ButtonColor.SEMIWHITE}
            onPress={() => {
              // The popup closes first. The task belongs to the parent, so it goes on after this
              // body has gone, and the parent's button shows its progress.
              close();
              onConfirm();
            }}
          >
            <FormattedMessage {...messages.action} />
          </Button>
        </View>
      </View>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(8), padding: rem(20), paddingTop: rem(44) },
  title: { textAlign: 'center' },
  text: { textAlign: 'center', color: Colors.white80 },
  amount: { textAlign: 'center', color: Colors.lightRed },
  buttons: { gap: rem(10), marginTop: rem(16) },
});
