import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { useRef, useState, type RefObject } from 'react';
import { useIntl } from 'react-intl';
import defaultBackground from 'assets/images/rewards/default_background.webp';
import successBackground from 'assets/images/success_background.webp';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { ScreenSheet } from 'src/shared/ui/BottomSheet/ScreenSheet';
import { RewardOfferView } from '../components/RewardDetails/RewardOffer';
import { Background } from '../components/RewardOptIn/Background';
import { OVERLAY_HOST, RewardOptInBottomSheetState as Step } from '../components/RewardOptIn/steps';
import { CoverBar } from '../components/shared/CoverBar';
import { LoadedView } from '../components/shared/LoadedView';
import { useOpeningRead } from '../hooks/useOpeningRead';
import { useRewardOfferStatus } from '../hooks/useRewardOfferStatus';
import { rewardsApi } from '../store/rewardsApi';
import { getKnownRewardOffer } from '../store/rewardsSelectors';
import { getEntryStage, getWasDrawRead } from '../store/rewardsSlice';
import type { RewardOffer } from '../store/types';
import { RewardOptIn } from './RewardOptIn';

const messages = {
  title: { id: 'Rewards.screens.RewardDetails.title', defaultMessage: 'Reward opting in failed' },
  body: { id: 'Rewards.screens.RewardDetails.body', defaultMessage: 'Your funds will be returned to you' },
};

const { getRewardOffer } = rewardsApi.endpoints;

const DefaultBackground = ({ style }: BottomSheetBackgroundProps) => (
  <Background source={defaultBackground} style={style} />
);
const SuccessBackground = ({ style }: BottomSheetBackgroundProps) => (
  <Background source={successBackground} style={style} />
);

export function RewardDetails({ route }: ScreenProps<'RewardDetails'>) {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { createJar } = useDestinations();
  const { regenerateId } = useQuoteId('reward_offer_opt_in_payment');
  const sheet = useRef<SheetHandle>(null);
  const wasSheetOpened = useRef(false);

  const offer = useAppSelector(getKnownRewardOffer(id));
  const wasRead = useAppSelector(getWasDrawRead(id));
  const isRelaying = useAppSelector((state) => offer && getEntryStage(offer.id)(state)) === 'relaying';

  useOpeningRead(
    () => dispatch(getRewardOffer.initiate(id, { forceRefetch: true })),
    () => wasSheetOpened.current || goBack(),
  );

  const openSheet = () => {
    wasSheetOpened.current = true;
    // The relayer goes by the quote while it is paid.
    if (!isRelaying) regenerateId();
    sheet.current?.present();
  };

  return (
    <>
      <LoadedView>
        {offer && wasRead && <RewardOfferView offer={offer} onGrowMore={createJar} onOptIn={openSheet} />}
      </LoadedView>
      <CoverBar onBack={goBack} />
      {offer && <EntrySheet offer={offer} sheet={sheet} />}
    </>
  );
}

function EntrySheet({ offer, sheet }: { offer: RewardOffer; sheet: RefObject<SheetHandle | null> }) {
  const intl = useIntl();
  const toast = useToast();
  const status = useRewardOfferStatus(offer);
  const stage = useAppSelector(getEntryStage(offer.id));
  const [chosenStep, setStep] = useState(Step.OPT_IN);
  // A run may have begun on an earlier visit of this screen.
  const step = offer.reward ? Step.CONGRATS : stage === 'entering' ? Step.LOADING : chosenStep;

  useDisableBackNavigation(stage === 'relaying');

  const showPaymentFailure = () =>
    toast.show(
      ToastFabric.notification(intl.formatMessage(messages.title), intl.formatMessage(messages.body), {
        eventType: NotificationEventType.FAILURE,
      }),
    );

  return (
    <>
      <ScreenSheet
        ref={sheet}
        backgroundComponent={step === Step.CONGRATS ? SuccessBackground : DefaultBackground}
        enablePanDownToClose={stage !== 'relaying'}
      >
        <RewardOptIn
          offer={offer}
          status={status}
          state={step}
          setState={setStep}
          onMetaTxnFailed={showPaymentFailure}
          onClose={() => sheet.current?.close()}
        />
      </ScreenSheet>
      <PortalHost name={OVERLAY_HOST} />
    </>
  );
}
