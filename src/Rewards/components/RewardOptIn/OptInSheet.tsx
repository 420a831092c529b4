/*
 * Shows the fee, the results address and the one action that fits the current state of the entry.
 * Balance, payment note and entry stage come from hooks and the store, and renderAction weighs
 * them to offer the relayed widget, a plain button, a swipe or a refusal. The button and the swipe
 * create a run when used and pass its outcome to onEnd. The relayed widget gets the same two
 * callbacks through useOptInMetaTransaction.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useOptInMetaTransaction } from '../../hooks/useOptInMetaTransaction';
import type { EntryOutcome, EntryRun } from '../../store/entryRun';
import { useEmployeeToggle } from '../../flags';
import { getEntryFeePurpose } from '../../store/rewardsApi';
import { getEntryStage } from '../../store/rewardsSlice';
import type { RewardOffer } from '../../store/types';
import { useBalances } from 'src/RewardsV2/hooks/useBalances';
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import { UnreadAction } from 'src/shared/ui/Unread';
import { formatBalance } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';
import { EmployeeToggle } from './EmployeeToggle';
import { FeeNotice } from './FeeNotice';
import { FeeTag } from './FeeTag';
import { looks } from './looks';

const messages = {
  title: { id: 'Rewards.components.RewardOptIn.OptInSheet.title', defaultMessage: 'Opting in' },
  feeDescription: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.feeDescription',
    defaultMessage: 'By introducing the Entry Fee you will get access to higher value rewards.',
  },
  emailDescription: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.emailDescription',
    defaultMessage: 'We’ll send the reward results to:',
  },
  dummyEmail: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.dummyEmail',
    defaultMessage: 'name@example.com',
  },
  change: { id: 'Rewards.components.RewardOptIn.OptInSheet.change', defaultMessage: 'Change email' },
  add: { id: 'Rewards.components.RewardOptIn.OptInSheet.add', defaultMessage: 'Add email' },
  confirm: { id: 'Rewards.components.RewardOptIn.OptInSheet.confirm', defaultMessage: 'Enter prize draw' },
  cancel: { id: 'Rewards.components.RewardOptIn.OptInSheet.cancel', defaultMessage: 'Cancel' },
  feeActionTitle: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.feeActionTitle',
    defaultMessage: 'Swipe to opt in for <Value>{roziv}{fee, number, ::.##}</Value>',
  },
  unavailableFeeAction: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.unavailableFeeAction',
    defaultMessage: 'ROZIV required to opt in <Value>{roziv}{fee, number, ::.##}</Value>',
  },
  unavailableFeeDescription: {
    id: 'Rewards.components.RewardOptIn.OptInSheet.unavailableFeeDescription',
    defaultMessage: '<Red>!!</Red> Insufficient balance. Walk more to enter',
  },
};

/**
 * Renderers for the Value and Red tags in the messages, made once when the module loads.
 */
const Value = chunk(TextStyles.CalloutL);
const Red = chunk(TextStyles.CalloutM, { color: Colors.red });

interface Props {
  rewardOffer: RewardOffer;
  /**
   * Without an address the button, the swipe and the relayed widget are all given disabled as
   * true.
   */
  email?: string;
  /**
   * Called inside the press and swipe handlers, not during render, so each attempt gets its own
   * run.
   */
  createRun: () => EntryRun;
  onEnd: (outcome: EntryOutcome) => void;
  onEditEmail: () => void;
  onClose: () => void;
}

/** The first step: the fee, the address, and what starts the entry. */
export function OptInSheet({ rewardOffer: offer, email, createRun, onEnd, onEditEmail, onClose }: Props) {
  const { rewardsOptIn: isRelayed } = useMetaTransactions();
  const { availableBalance } = useBalances();
  const reading = useAvailableReading();
  const decimals = useAppSelector(getRozivDecimals);
  // Undefined when no payment is recorded for this offer's fee. A present note decides below
  // whether the fee may be asked for again.
  const note = useAppSelector(getPaymentRecord(getEntryFeePurpose(offer.id)))?.state;
  // While this is true the notice and the Cancel button are hidden and the email can't be edited.
  const isRelaying = useAppSelector(getEntryStage(offer.id)) === 'relaying';
  const asksEmployee = useEmployeeToggle();
  // Follows EmployeeToggle through onChange and starts as false, like the switch itself.
  const [isConfirmed, setConfirmed] = useState(false);

  // The confirmation counts only when the toggle is shown. With an address and the toggle on
  // screen, the action stays disabled until the switch is on.
  const disabled = !email || (asksEmployee && !isConfirmed);
  // A hook, so it runs on every render, although its render() is used in just two branches of
  // renderAction.
  const relayed = useOptInMetaTransaction(offer, { disabled, createRun, onEnd });
  // Tests for the payment object, not its amount, so a payment with a zero amount still counts as
  // a fee.
  const hasFee = Boolean(offer.required_opt_in_payment);
  // Used both for display and for the comparison with the balance. The fallback only gives
  // formatBalance an amount when the offer has no fee, and the result isn't shown then.
  const fee = formatBalance(offer.required_opt_in_payment?.amount ?? '0', decimals);
  // A balance equal to the fee is enough: 5 covers a fee of 5.
  const isAffordable = availableBalance.gte(fee);

  // The order of the checks matters: a running relay comes first, then an unread balance, then
  // whether a fee is due, and only then whether it can be paid.
  const renderAction = () => {
    // The payment lowers the balance and leaves its note long before the widget has ended.
    if (isRelaying) return relayed.render();

    // A "paid" or "unknown" note rules out a second charge, so both lead to the plain button,
    // which calls enter() instead of payAndEnter(). The balance has to be known only when a fee
    // may still be owed.
    const mayOweFee = hasFee && (!note || note === 'unconfirmed');
    if (mayOweFee && !reading.isKnown) return <UnreadAction reading={reading} />;
    // With a fee of 10 and a balance of 4, no note means the fee is due and the refusal shows. An
    // "unconfirmed" note gives the plain button instead, so a user whose balance was lowered by
    // that payment can still enter. With a balance of 12, both cases go on to payment.
    const isFeeDue = mayOweFee && (!note || isAffordable);
    if (!isFeeDue) {
      return (
        <Button disabled={disabled} onPress={() => void createRun().enter().then(onEnd)}>
          <FormattedMessage {...messages.confirm} />
        </Button>
      );
    }
    // Reached only without a note, because an "unconfirmed" fee that can't be afforded was handled
    // above.
    if (!isAffordable) return <Unaffordable fee={fee} />;
    if (isRelayed) return relayed.render();
    return (
      <SwipeableButton disabled={disabled} onSwipe={() => void createRun().payAndEnter().then(onEnd)}>
        <SwipeLabel>
          <FormattedMessage {...messages.feeActionTitle} values={{ fee, Value }} />
        </SwipeLabel>
      </SwipeableButton>
    );
  };

  // Built once and placed either in the fee block or in the email card, so there is one heading in
  // both layouts.
  const title = (
    <TextStyles.TitleM role="heading" style={hasFee && looks.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
  );

  return (
    <View style={looks.step}>
      {hasFee && (
        <View style={styles.fee}>
          {title}
          <TextStyles.BodyS style={looks.text}>
            <FormattedMessage {...messages.feeDescription} />
          </TextStyles.BodyS>
          <FeeTag fee={fee} style={styles.tag} />
        </View>
      )}
      {note && !isRelaying && <FeeNotice note={note} />}
      <View style={looks.card}>
        {!hasFee && title}
        <TextStyles.BodyS style={styles.dim}>
          <FormattedMessage {...messages.emailDescription} />
        </TextStyles.BodyS>
        <View style={styles.emailRow}>
          <TextStyles.CalloutL style={[styles.email, !email && styles.placeholder]}>
            {email ?? <FormattedMessage {...messages.dummyEmail} />}
          </TextStyles.CalloutL>
          <Button
            type={ButtonType.SECONDARY}
            color={ButtonColor.WHITE}
            size={ButtonSize.SMALL}
            disabled={isRelaying}
            onPress={onEditEmail}
          >
            <FormattedMessage {...(email ? messages.change : messages.add)} />
          </Button>
        </View>
      </View>
      {asksEmployee && (
        <View style={looks.card}>
          <EmployeeToggle onChange={setConfirmed} />
        </View>
      )}
      {renderAction()}
      {!isRelaying && (
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={onClose}>
          <FormattedMessage {...messages.cancel} />
        </Button>
      )}
    </View>
  );
}

/**
 * Stands in place of the action and has nothing to press.
 */
const Unaffordable = ({ fee }: { fee: Tokens }) => (
  <>
    <View style={styles.unaffordable}>
      <TextStyles.BodyM style={looks.title}>
        <FormattedMessage {...messages.unavailableFeeAction} values={{ fee, Value }} />
      </TextStyles.BodyM>
    </View>
    <TextStyles.Footnote style={looks.text}>
      <FormattedMessage {...messages.unavailableFeeDescription} values={{ Red }} />
    </TextStyles.Footnote>
  </>
);

/**
 * The radius of the refusal is half its minimum height, which gives it fully round ends until the
 * text makes it taller.
 */
const styles = StyleSheet.create({
  fee: { alignItems: 'center', gap: rem(8), paddingHorizontal: rem(16), paddingBottom: rem(8) },
  tag: { marginTop: rem(8) },
  dim: { color: Colors.white60 },
  emailRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(8) },
  email: { flexGrow: 1, maxWidth: '100%' },
  placeholder: { color: Colors.white30 },
  unaffordable: {
    minHeight: rem(56),
    justifyContent: 'center',
    paddingHorizontal: rem(16),
    borderRadius: rem(28),
    backgroundColor: Colors.red30,
  },
});
