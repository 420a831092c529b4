import { FormattedMessage } from 'react-intl';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonBorderRadius, ButtonColor } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { rewardsScreen } from 'src/shared/testIds';
import { StatusScene } from '../components/shared/StatusScene';
import { backToRewardsEvent } from '../events';
import { OffersErrorCode } from '../store/types';

const messages = {
  title: { id: 'RewardsV2.screens.OfferError.title', defaultMessage: 'Something went wrong' },
  subtitle: { id: 'RewardsV2.screens.OfferError.subtitle', defaultMessage: 'Please try again later' },
  button: { id: 'RewardsV2.screens.OfferError.button', defaultMessage: 'Keep browsing' },
  titleOutOfStock: {
    id: 'RewardsV2.screens.OfferError.titleOutOfStock',
    defaultMessage: 'Offer is out of stock',
  },
  subtitleOutOfStock: {
    id: 'RewardsV2.screens.OfferError.subtitleOutOfStock',
    defaultMessage: 'Don’t worry. We sent your $ROZIV back. ',
  },
  buttonOutOfStock: { id: 'RewardsV2.screens.OfferError.buttonOutOfStock', defaultMessage: 'Back to Offers' },
  titleTooManyPurchases: {
    id: 'RewardsV2.screens.OfferError.titleTooManyPurchases',
    defaultMessage: 'You have an open order',
  },
  subtitleTooManyPurchases: {
    id: 'RewardsV2.screens.OfferError.subtitleTooManyPurchases',
    defaultMessage: 'Please complete your previous order before continuing',
  },
  buttonTooManyPurchases: {
    id: 'RewardsV2.screens.OfferError.buttonTooManyPurchases',
    defaultMessage: 'Back to Offers',
  },
};

function getTexts(errorCode?: string) {
  switch (errorCode) {
    case OffersErrorCode.OUT_OF_STOCK:
      return [messages.titleOutOfStock, messages.subtitleOutOfStock, messages.buttonOutOfStock] as const;
    case OffersErrorCode.TOO_MANY_PENDING_PURCHASES:
      return [
        messages.titleTooManyPurchases,
        messages.subtitleTooManyPurchases,
        messages.buttonTooManyPurchases,
      ] as const;
    default:
      return [messages.title, messages.subtitle, messages.button] as const;
  }
}

export function OfferError({ route }: ScreenProps<'OfferError'>) {
  const { goBack } = useAppNavigation();
  const [title, subtitle, button] = getTexts(route.params?.errorCode);

  const leave = () => {
    analytics.trackEvent(backToRewardsEvent.CLICKED);
    goBack();
  };

  return (
    <StatusScene animation={lazyAnimations.rozivFailure} title={title} subtitle={subtitle}>
      <Button
        color={ButtonColor.SEMIWHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_16}
        onPress={leave}
        testID={rewardsScreen.offerErrorBackButton}
      >
        <FormattedMessage {...button} />
      </Button>
    </StatusScene>
  );
}
