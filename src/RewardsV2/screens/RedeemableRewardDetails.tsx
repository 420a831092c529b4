import { useRef, useState } from 'react';
import { CoverBar } from 'src/Rewards/components/shared/CoverBar';
import { LoadedView } from 'src/Rewards/components/shared/LoadedView';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { useExistedEmail } from 'src/Rewards/hooks/useExistedEmail';
import { useOpeningRead } from 'src/Rewards/hooks/useOpeningRead';
import type { OfferId } from 'src/Rewards/store/types';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { RedeemableRewardCheckout } from '../components/RedeemableRewardCheckout/RedeemableRewardCheckout';
import { OfferView } from '../components/RedeemableRewardDetails/OfferView';
import { useHandleOfferError } from '../hooks/useOfferError';
import { redeemableRewardsApi, reloadPurchases } from '../store/redeemableRewardsApi';
import { getRedeemableRewardOfferById } from '../store/rewardsV2Selectors';
import type { RewardProduct } from '../store/types';

const { getRedeemableRewardOffer } = redeemableRewardsApi.endpoints;

export function RedeemableRewardDetails({ route }: ScreenProps<'RedeemableRewardDetails'>) {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  const { debouncedHandleOfferError } = useHandleOfferError();
  const email = useExistedEmail();
  const sheet = useRef<SheetHandle>(null);
  const [product, setProduct] = useState<RewardProduct>();
  const [isPurchasing, setPurchasing] = useState(false);

  const offer = useAppSelector(
    (state) =>
      getRedeemableRewardOfferById(id)(state) ?? getRedeemableRewardOffer.select(id)(state).data?.offer,
  );
  // What is paid is what the sheet says. Once it is being paid, that stays.
  const listed = offer?.products.find((one) => one.id === product?.id);
  if (!isPurchasing && listed && !isEqual(listed, product)) setProduct(listed);
  // What the list knows may be an old price.
  const isOpening = useOpeningRead(
    () => dispatch(getRedeemableRewardOffer.initiate(id, { forceRefetch: true })),
    goBack,
  );
  useDisableBackNavigation();

  const choose = (chosen: RewardProduct) => {
    if (isPurchasing) return;
    setProduct(chosen);
    sheet.current?.present();
  };

  const followPurchase = (purchaseId: OfferId) => {
    sheet.current?.close();
    void dispatch(reloadPurchases());
    replace('TransactionInProgress', { offerId: id, purchaseId, afterTransaction: true });
  };

  const fail = (error: unknown) => {
    sheet.current?.close();
    setPurchasing(false);
    // The order may be open on the server, and stand in the way of the next.
    void dispatch(reloadPurchases());
    debouncedHandleOfferError(error);
  };

  return (
    <>
      <LoadedView>{offer && !isOpening && <OfferView offer={offer} onProductSelected={choose} />}</LoadedView>
      <CoverBar onBack={isPurchasing ? undefined : goBack} />
      <RedeemableRewardCheckout
        ref={sheet}
        offerId={id}
        product={product}
        email={email}
        isPurchasing={isPurchasing}
        onStartPurchase={() => setPurchasing(true)}
        onPurchase={followPurchase}
        onError={fail}
      />
    </>
  );
}
