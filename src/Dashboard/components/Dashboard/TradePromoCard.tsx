/*
 * Promotes trading on a promo card and opens the trade screens on a press. It takes no props and
 * has no condition of its own, so whether it appears is up to the parent.
 */
import { useIntl } from 'react-intl';
import background from 'assets/images/home/bg_trade_promo.webp';
import backgroundRtl from 'assets/images/home/bg_trade_promo_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { tradeScreen } from 'src/shared/testIds';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { PromoCard } from './PromoCard';

/**
 * The description has a {br} placeholder and is drawn by FlowingMessage; the title and button text
 * are plain strings by the time they reach the card.
 */
const messages = {
  label: { id: 'Dashboard.components.Dashboard.TradePromoCard.label', defaultMessage: 'NEW FEATURE' },
  title: { id: 'Dashboard.components.Dashboard.TradePromoCard.title', defaultMessage: 'Start trading' },
  description: {
    id: 'Dashboard.components.Dashboard.TradePromoCard.description',
    defaultMessage: 'Build your crypto portfolio{br}right in Roziv Wallet',
  },
  cta: { id: 'Dashboard.components.Dashboard.TradePromoCard.cta', defaultMessage: 'Trade now' },
};

export function TradePromoCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();

  // The event is reported before the navigation starts.
  const open = () => {
    analytics.trackEvent(tradeEvent.PROMO_CARD_PRESSED);
    navigate('TradeNavigator');
  };

  // The picture is already chosen for the direction, so mirroring is turned off; with it on, the
  // right-to-left version would be flipped back.
  return (
    <PromoCard
      picture={byDirection(background, backgroundRtl)}
      isMirrored={false}
      tag={<Tag title={messages.label} tagStyle={TagStyle.SEMIWHITE} />}
      title={formatMessage(messages.title)}
      caption={<FlowingMessage {...messages.description} />}
      action={formatMessage(messages.cta)}
      onPress={open}
      testID={tradeScreen.tradePromoCard}
    />
  );
}
