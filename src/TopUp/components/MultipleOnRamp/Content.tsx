import { BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { analytics } from 'src/shared/analytics/analytics';
import { rem, TextStyles } from 'src/shared/design';
import { warmupInAppBrowser } from 'src/shared/links/inAppBrowser';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { transferScreen } from 'src/shared/testIds';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { balanceBoostersEvent, topUpEvent } from '../../events';
import { useBalanceBoostersCard } from '../../hooks/useBalanceBoostersCard';
import { useOpenTopUpWidget } from '../../hooks/useOpenTopUpWidget';
import { useTopUpProviders } from '../../hooks/useTopUpProviders';
import type { TopUpParams } from '../../sheets';
import { topUpApi, type ProviderLink } from '../../store/topUpApi';
import { getBoosterRedeemed } from '../../store/topUpSlice';
import { OfferCard } from '../Boosters/OfferCard';
import { Empty } from './Empty';
import { Fade } from './Fade';
import { OtherProviderList } from './OtherProviderList';
import { RecommendedProvider } from './RecommendedProvider';

const messages = {
  title: { id: 'TopUp.components.MultipleOnRamp.Content.title', defaultMessage: 'Buy crypto' },
};

const reportSlideUp = () => analytics.trackEvent(topUpEvent.BOTTOM_SHEET_SLIDE_UP);

interface Props {
  params?: TopUpParams;
  hasSecondStop: boolean;
}

export function BottomSheetContent({ params, hasSecondStop }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { goBack, navigate } = useAppNavigation();
  const { animatedIndex } = useBottomSheet();
  const openWidget = useOpenTopUpWidget(params);
  const providers = useTopUpProviders(params?.symbol);
  const { card } = useBalanceBoostersCard();
  const isRedeemed = useAppSelector(getBoosterRedeemed) || card?.state === 'redeemed';

  const [recommended] = providers;
  const offer = isRedeemed ? undefined : card;
  const others = offer ? providers : providers.slice(1);
  const source = params?.source;

  useFocusEffect(
    useCallback(() => {
      analytics.trackEvent(topUpEvent.BOTTOM_SHEET_OPEN, { source });
      void warmupInAppBrowser();
    }, [source]),
  );

  useAnimatedReaction(
    () => animatedIndex.get() === 1,
    (isUp, wasUp) => {
      if (isUp && !wasUp) scheduleOnRN(reportSlideUp);
    },
  );

  const handleOpen = (chosen: ProviderLink) => {
    goBack();
    void openWidget(chosen, chosen.provider === recommended?.provider);
  };

  const openOffer = () => {
    analytics.trackEvent(balanceBoostersEvent.CTA_CLICKED);
    navigate('BalanceBoostersOffer');
  };

  return (
    <BottomSheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + (recommended ? 0 : rem(40)) }}
    >
      {recommended || offer ? (
        <View style={styles.content}>
          <TextStyles.TitleS role="heading" style={styles.title} testID={transferScreen.bottomSheetTitle}>
            <FormattedMessage {...messages.title} />
          </TextStyles.TitleS>
          <OfferCard item={offer} onPress={openOffer} style={styles.offer} />
          {!offer && recommended && <RecommendedProvider provider={recommended} onPress={handleOpen} />}
          <OtherProviderList providers={others} onPress={handleOpen} />
          {hasSecondStop && others.length > 0 && <Fade />}
        </View>
      ) : (
        <NoProviders />
      )}
    </BottomSheetScrollView>
  );
}

/** Only the server's list tells that nobody sells here. */
function NoProviders() {
  const { data, isLoading, isError } = topUpApi.endpoints.getProviderLinks.useQueryState();
  const reload = topUpApi.usePrefetch('getProviderLinks', { force: true });
  if (isLoading) return <Loading />;
  return isError && !data ? <ErrorFace onRetry={() => reload()} /> : <Empty />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: rem(16) },
  title: { textAlign: 'center', marginTop: rem(8), marginBottom: rem(20) },
  offer: { marginBottom: rem(20) },
});
