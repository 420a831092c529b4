/*
 * Promotes the special lesson on a promo card, with fixed texts and a link and picture from the
 * offer hook. A press opens the link.
 */
import { useIntl } from 'react-intl';
import background from 'assets/images/home/bg_promo_special_reward.webp';
import backgroundRtl from 'assets/images/home/bg_promo_special_reward_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { openUrl } from 'src/shared/links/openUrl';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { useSpecialLearn } from '../../hooks/useCardOffers';
import { PromoCard } from './PromoCard';

const messages = {
  tag: { id: 'Dashboard.components.Dashboard.SpecialLearnPromoView.tag', defaultMessage: 'Special lesson' },
  heading: {
    id: 'Dashboard.components.Dashboard.SpecialLearnPromoView.heading',
    defaultMessage: 'What are Stablecoins',
  },
  caption: {
    id: 'Dashboard.components.Dashboard.SpecialLearnPromoView.caption',
    defaultMessage: 'Pass the quiz and try to win 1 USDT',
  },
  button: { id: 'Dashboard.components.Dashboard.SpecialLearnPromoView.button', defaultMessage: 'Visit now' },
};

export function SpecialLearnPromoView() {
  const { formatMessage } = useIntl();
  // Either value may be missing. Without a deeplink the card is still drawn, but a press does
  // nothing. Without an imageUrl a bundled picture is used, which has a version for each direction
  // and so must not be mirrored; a picture from a URL has just one version and is marked for
  // mirroring.
  const { deeplink, imageUrl } = useSpecialLearn();
  return (
    <PromoCard
      picture={imageUrl ? { uri: imageUrl } : byDirection(background, backgroundRtl)}
      isMirrored={Boolean(imageUrl)}
      tag={<Tag title={messages.tag} tagStyle={TagStyle.GOLD} />}
      title={formatMessage(messages.heading)}
      caption={formatMessage(messages.caption)}
      action={formatMessage(messages.button)}
      onPress={() => deeplink && void openUrl(deeplink)}
    />
  );
}
