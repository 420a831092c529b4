/*
 * Shows one sheet at a time of the steps for entering a draw, chosen by the `state` that the
 * parent holds and changes through `setState`. The opt-in step builds an `EntryRun` from the
 * offer, the email and the phone number, and its outcome comes back through `onEnd` to
 * `tellOutcome`, which moves on to the congratulations, reports a problem or closes the sheet. A
 * typed email is kept here, above the steps, so that it outlives the edit sheet.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { EditEmailSheet } from '../components/RewardOptIn/EditEmailSheet';
import { EmailCongratsSheet } from '../components/RewardOptIn/EmailCongratsSheet';
import { LoadingSheet } from '../components/RewardOptIn/LoadingSheet';
import { OptInSheet } from '../components/RewardOptIn/OptInSheet';
import { PhoneNumberCongratsSheet } from '../components/RewardOptIn/PhoneNumberCongratsSheet';
import { RewardOptInBottomSheetState as Step } from '../components/RewardOptIn/steps';
import { getOfferParams, optInEvent } from '../events';
import { useExistedEmail } from '../hooks/useExistedEmail';
import { notices } from '../notices';
import { EntryRun, type EntryOutcome } from '../store/entryRun';
import { useRewardsPhoneNumberOptIn } from '../flags';
import type { RewardOfferStatus } from '../store/offerStatus';
import type { RewardOffer } from '../store/types';

const messages = {
  error: { id: 'Rewards.screens.RewardOptIn.error', defaultMessage: 'Reward opting in failed' },
  endedBody: { id: 'Rewards.screens.RewardOptIn.endedBody', defaultMessage: 'No entry fee was taken.' },
};

interface Props {
  offer: RewardOffer;
  status: RewardOfferStatus;
  state: Step;
  setState: (step: Step) => void;
  onMetaTxnFailed: () => void;
  onClose: () => void;
}

/** The steps of the sheet in which the user enters a prize draw. */
export function RewardOptIn({ offer, status, state, setState, onMetaTxnFailed, onClose }: Props) {
  const intl = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const account = useAccount();
  const handleError = useHandleError('rewards', messages.error);
  const defaultEmail = useExistedEmail();
  const [typedEmail, setTypedEmail] = useState<string>();
  // The step must not change while the sheet slides away.
  const [asksForPhone] = useState(useRewardsPhoneNumberOptIn());

  // `??` passes over null and undefined only. The email of the reward wins over a typed one, and a
  // typed one over the default, so typing changes nothing once the reward has an email.
  const email = offer.reward?.email ?? typedEmail ?? defaultEmail;
  // Unlike for the email, `||` lets an empty string fall through to the next source, and the last
  // `undefined` turns it into no number at all.
  const phoneNumber =
    offer.reward?.phone_number || account?.phone_number || account?.ravovozod_user?.phone_number || undefined;
  const params = getOfferParams(offer, status);

  // `email` is that of the current render. Someone who enters a first email is therefore still
  // reported as 'new_added' on leaving the edit step.
  const goTo = (step: Step, event: string) => {
    analytics.trackEvent(event, { ...params, update_type: email ? 'update' : 'new_added' });
    setState(step);
  };

  // 'busy', 'failed' and 'unknown' set no step and close nothing from here, while 'unpaid' and
  // 'ended' close the sheet.
  const tellOutcome = (outcome: EntryOutcome) => {
    switch (outcome.type) {
      case 'busy':
        return;
      case 'entered':
        analytics.trackEvent(optInEvent.OPTED_IN, params);
        return setState(Step.CONGRATS);
      case 'failed':
        return handleError(outcome.error);
      case 'unknown':
        return showUnknownOutcome(intl, toast);
      case 'unpaid':
        onMetaTxnFailed();
        return onClose();
      case 'ended':
        // The claim that no fee was taken may be shown only if the outcome rules a fee out; with
        // `isFeeInDoubt` another text takes its place.
        toast.show(
          ToastFabric.warning(
            intl.formatMessage(notices.ended),
            intl.formatMessage(outcome.isFeeInDoubt ? notices.endedInDoubt : messages.endedBody),
          ),
        );
        return onClose();
    }
  };

  switch (state) {
    case Step.OPT_IN:
      return (
        <OptInSheet
          rewardOffer={offer}
          email={email}
          createRun={() => new EntryRun(store, { offer, email: email ?? '', phoneNumber })}
          onEnd={tellOutcome}
          onEditEmail={() => goTo(Step.EDIT_EMAIL, optInEvent.CHANGE_CLICKED)}
          onClose={onClose}
        />
      );
    case Step.EDIT_EMAIL:
      return (
        <EditEmailSheet
          email={email}
          onContinue={(text) => {
            goTo(Step.OPT_IN, optInEvent.EMAIL_UPDATED);
            // Reaches the opt-in sheet, and the run that it creates, with the next render.
            setTypedEmail(text);
          }}
          onBack={() => setState(Step.OPT_IN)}
        />
      );
    case Step.LOADING:
      return <LoadingSheet title={offer.title} />;
    case Step.CONGRATS:
      return asksForPhone ? (
        <PhoneNumberCongratsSheet offerId={offer.id} phoneNumber={phoneNumber} onClose={onClose} />
      ) : (
        <EmailCongratsSheet email={email} onClose={onClose} />
      );
  }
}
