import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedView } from 'src/Rewards/components/shared/LoadedView';
import { useOpeningRead } from 'src/Rewards/hooks/useOpeningRead';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ContactUs } from '../components/Insctructions/ContactUs';
import { Purchase } from '../components/Insctructions/Purchase';
import { SuccessView } from '../components/Insctructions/SuccessView';
import { redeemEvent } from '../events';
import type { OfferParams } from '../offerRoutes';
import { isDelivered } from '../store/offerState';
import { redeemableRewardsApi } from '../store/redeemableRewardsApi';
import { ProductType } from '../store/types';

const messages = {
  header: { id: 'RewardsV2.screens.Instructions.header', defaultMessage: 'Redeeming instructions' },
};

const { getPurchase } = redeemableRewardsApi.endpoints;

export function Instructions({ route: { params } }: ScreenProps<'Instructions'>) {
  const { goBack } = useAppNavigation();

  const leave = () => {
    analytics.trackEvent(redeemEvent.BACK_CLICKED);
    goBack();
  };

  return (
    <>
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={leave}
        title={<FormattedMessage {...messages.header} />}
      />
      <Bought {...params} />
    </>
  );
}

function Bought({ offerId, purchaseId }: OfferParams['Instructions']) {
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  const { data } = getPurchase.useQueryState({ offerId, purchaseId });
  const isLoading = useOpeningRead(
    () => dispatch(getPurchase.initiate({ offerId, purchaseId }, { forceRefetch: true })),
    () => data ?? goBack(),
  );
  const { purchase, product } = (isLoading ? undefined : data) ?? {};

  // A link may name a purchase that is pending or cancelled.
  const isUndelivered = purchase !== undefined && !isDelivered(purchase);
  useEffect(() => {
    if (isUndelivered) replace('TransactionInProgress', { offerId, purchaseId });
  }, [isUndelivered, offerId, purchaseId, replace]);

  const isLink = product?.product_type === ProductType.PROMOTIONAL_LINK;
  return (
    <LoadedView>
      {purchase && !isUndelivered && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <SuccessView
            url={isLink ? purchase.value : product?.link}
            code={isLink ? undefined : purchase.value}
            purchaseId={purchase.id}
          />
          {product && <Purchase product={product} style={styles.block} />}
          <ContactUs style={styles.block} />
        </ScrollView>
      )}
    </LoadedView>
  );
}

const styles = StyleSheet.create({
  page: { gap: rem(32), paddingBottom: rem(100) },
  block: { marginHorizontal: rem(16) },
});
