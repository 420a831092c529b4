/*
 * Celebrates an entry and asks for a phone number. PhoneNumberInput reports what it parsed, this
 * sheet keeps it, and submit checks it before sending the update. The request runs on after
 * onClose, so its failure is shown as a toast. The stored flag that ends the asking is set on
 * success, on an unchanged number or on an explicit close.
 */
import type { PhoneNumber } from 'libphonenumber-js';
import { useCallback, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { rewardsApi } from '../../store/rewardsApi';
import { getKnownRewardOffer } from '../../store/rewardsSelectors';
import { rewardsActions } from '../../store/rewardsSlice';
import type { OfferId } from '../../store/types';
import { Button, ButtonColor, ButtonType, CloseButton, Colors, TextStyles, rem } from 'src/shared/design';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { Confetti } from 'src/shared/ui/Confetti';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { ThumbsUp } from 'src/shared/ui/ThumbsUp';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { looks } from './looks';
import { PhoneNumberState } from './PhoneNumberInput/config';
import { PhoneNumberInput } from './PhoneNumberInput/PhoneNumberInput';

const messages = {
  title: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberCongratsSheet.title',
    defaultMessage: 'You’re in. Good luck!',
  },
  phoneNumberBody: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberCongratsSheet.phoneNumberBody',
    defaultMessage: 'Share your number and we’ll call you when you win',
  },
  submit: { id: 'Rewards.components.RewardOptIn.PhoneNumberCongratsSheet.submit', defaultMessage: 'Submit' },
  notSaved: {
    id: 'Rewards.components.RewardOptIn.PhoneNumberCongratsSheet.notSaved',
    defaultMessage: 'Your phone number wasn’t saved',
  },
};

interface Props {
  offerId: OfferId;
  /**
   * Prefills the field and is compared with parsed.number, which libphonenumber-js gives as a plus
   * sign and digits without spaces. A number in another format would count as changed.
   */
  phoneNumber?: string;
  onClose: () => void;
}

export function PhoneNumberCongratsSheet({ offerId, phoneNumber, onClose }: Props) {
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  // Undefined until the offer in the store has a reward with an id. The update needs that id, so
  // submit does nothing before then.
  const entryId = useAppSelector((state) => getKnownRewardOffer(offerId)(state)?.reward?.id);
  const [parsed, setParsed] = useState<PhoneNumber>();
  const [state, setState] = useState<PhoneNumberState>(PhoneNumberState.DEFAULT);

  // Must keep its identity between renders. PhoneNumberInput runs an effect when this function
  // changes, so a new one on each render would reset INVALID right after submit had set it.
  const change = useCallback((next?: PhoneNumber) => {
    setParsed(next);
    setState(PhoneNumberState.DEFAULT);
  }, []);

  const stopAsking = () => dispatch(rewardsActions.setPhoneNumberOptInShown());

  // Dismissing the sheet counts as an answer, so the flag is set here too.
  const close = () => {
    stopAsking();
    onClose();
  };

  const showFailure = (error: unknown) =>
    toast.show(
      ToastFabric.notification(intl.formatMessage(messages.notSaved), getErrorMessage(error, intl), {
        eventType: NotificationEventType.FAILURE,
      }),
    );

  // An invalid or missing number keeps the sheet open and marks the field. The next edit clears
  // the mark through change.
  const submit = () => {
    if (entryId === undefined) return;
    if (!parsed?.isValid()) return setState(PhoneNumberState.INVALID);
    // Nothing to send, so this ends like a normal close.
    if (parsed.number === phoneNumber) return close();

    // unwrap turns a failed result into a rejection, which is what brings showFailure into play.
    const update = rewardsApi.endpoints.updateRewardPhoneNumber.initiate({
      id: entryId,
      phoneNumber: parsed.number,
    });
    // A number that wasn't stored is asked for again at the next entry.
    withDeadline(dispatch(update)).unwrap().then(stopAsking, showFailure);
    // Runs at once, without waiting for the request.
    onClose();
  };

  return (
    <>
      <View style={looks.step}>
        <Confetti />
        <ThumbsUp size={rem(100)} />
        <TextStyles.TitleM role="heading" style={looks.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleM>
        <View style={[looks.card, styles.box]}>
          <TextStyles.BodyM style={looks.text}>
            <FormattedMessage {...messages.phoneNumberBody} />
          </TextStyles.BodyM>
          <PhoneNumberInput defaultPhoneNumber={phoneNumber} state={state} onPhoneNumberChange={change} />
        </View>
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={submit}>
          <FormattedMessage {...messages.submit} />
        </Button>
        <View style={styles.close}>
          <View style={styles.disc} />
          <CloseButton padding={14} onPress={close} />
        </View>
      </View>
      <KeyboardAvoidingView />
    </>
  );
}

/**
 * The disc fills the close button's wrapper less a margin, and is rendered first so that it lies
 * behind the button.
 */
const styles = StyleSheet.create({
  box: { gap: rem(16) },
  close: { position: 'absolute', top: 0, end: rem(10) },
  disc: {
    ...StyleSheet.absoluteFill,
    margin: rem(6),
    borderRadius: rem(16),
    backgroundColor: Colors.white30,
  },
});
