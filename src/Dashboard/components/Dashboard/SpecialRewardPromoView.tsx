/*
 * Promotes the special reward on a promo card and opens its prize draw on a press. The texts are
 * fixed, while the draw's id and the picture come from the offer hook.
 */
import { useIntl } from 'react-intl';
import background from 'assets/images/home/bg_promo_special_reward.webp';
import backgroundRtl from 'assets/images/home/bg_promo_special_reward_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { useSpecialReward } from '../../hooks/useCardOffers';
import { PromoCard } from './PromoCard';

/**
 * The caption holds a {br} placeholder, so it goes through FlowingMessage; the heading and button
 * have none and are formatted directly.
 */
const messages = {
  tag: { id: 'Dashboard.components.Dashboard.SpecialRewardPromoView.tag', defaultMessage: 'Special reward' },
  heading: {
    id: 'Dashboard.components.Dashboard.SpecialRewardPromoView.heading',
    defaultMessage: 'The Roziv Wanderer',
  },
  caption: {
    id: 'Dashboard.components.Dashboard.SpecialRewardPromoView.caption',
    defaultMessage: 'Visit the seven wonders{br}of the world',
  },
  button: {
    id: 'Dashboard.components.Dashboard.SpecialRewardPromoView.button',
    defaultMessage: 'Opt in now',
  },
};

export function SpecialRewardPromoView() {
  const { formatMessage } = useIntl();
  const { openPrizeDraw } = useDestinations();
  // The id is compared with undefined, so an id of 0 would still open the draw. The bundled
  // pictures come as a pair for the two directions, so only a picture from a URL is marked for
  // mirroring.
  const { id, imageUrl } = useSpecialReward();
  return (
    <PromoCard
      picture={imageUrl ? { uri: imageUrl } : byDirection(background, backgroundRtl)}
      isMirrored={Boolean(imageUrl)}
      tag={<Tag title={messages.tag} tagStyle={TagStyle.GOLD} />}
      title={formatMessage(messages.heading)}
      caption={<FlowingMessage {...messages.caption} />}
      action={formatMessage(messages.button)}
      onPress={() => id !== undefined && openPrizeDraw(id)}
    />
  );
}
