/*
 * Shows an offer's details in a scrolling page over a cover image, and reports to analytics what
 * the user opens there. The scroll offset is shared with the cover, while the content starts below
 * it. Product presses go through `choose` to the parent, and link presses go through `open`; both
 * events carry the same set of offer parameters.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { detailsScreenEvent } from '../../events';
import { getRedeemingState } from '../../store/offerState';
import type { RedeemableRewardOffer, RewardProduct } from '../../store/types';
import { MaxParamaterLength, analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { rewardsScreen } from 'src/shared/testIds';
import { HowItWorks } from './HowItWorks';
import { COVER_HEIGHT, ImageCover } from './ImageCover';
import { OfferOptions } from './OfferOptions';
import { PartnerInfo } from './PartnerInfo';
import { TermsLink } from './TermsLink';

interface Props {
  offer: RedeemableRewardOffer;
  onProductSelected: (product: RewardProduct) => void;
}

export function OfferView({ offer: { offer, products, purchases }, onProductSelected }: Props) {
  // The ref ties the offset to this scroll view: it must stay on the Animated.ScrollView below, or
  // the cover would get no scroll position.
  const page = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(page);
  const { bottom } = useSafeAreaInsets();
  const { partner, how_it_works_link: terms } = offer;

  // The state comes from the last entry of `purchases`, so the order of that array matters. With
  // no purchases `at(-1)` gives undefined, and a null state is also turned into undefined. The
  // title is cut to the length limit for analytics parameters.
  const params = {
    reward_type: offer.type,
    reward_name: offer.title.slice(0, MaxParamaterLength),
    reward_redeeming_state: getRedeemingState(purchases?.at(-1)) ?? undefined,
    reward_offer_id: offer.id,
  };

  // The event is handed to `openUrl` as a callback, so `openUrl` decides when it is sent. `void`
  // marks the result as deliberately not awaited.
  const open = (link: string) =>
    void openUrl(link, () => analytics.trackEvent(detailsScreenEvent.LINK_CLICKED, { link, ...params }));

  // The parent is told first, then the event is sent with the product's fields added to the shared
  // ones.
  const choose = (product: RewardProduct) => {
    onProductSelected(product);
    analytics.trackEvent(detailsScreenEvent.PRODUCT_CLICKED, {
      product_id: product.id,
      product_type: product.product_type,
      product_name: product.title.slice(0, MaxParamaterLength),
      ...params,
    });
  };

  // The cover comes before the scroll view, so the content is drawn over it. The top padding
  // equals the cover's height, which leaves the image in view until the user scrolls; the bottom
  // inset keeps the last row clear of the system bar.
  return (
    <>
      <ImageCover imageUrl={offer.image_url} offset={offset} />
      <Animated.ScrollView
        ref={page}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: COVER_HEIGHT, paddingBottom: bottom }}
        testID={rewardsScreen.offerViewScrollView}
      >
        <View style={styles.column}>
          <TextStyles.TitleL role="heading" testID={rewardsScreen.offerTitle}>
            {offer.title}
          </TextStyles.TitleL>
          <TextStyles.BodyS style={styles.description} testID={rewardsScreen.offerDescription}>
            {offer.description}
          </TextStyles.BodyS>
          <OfferOptions options={products} onProductSelected={choose} />
          {!!partner?.title && !!partner.web_link && !!partner.image_url && (
            <PartnerInfo partner={partner} onPress={() => open(partner.web_link)} />
          )}
          <HowItWorks text={offer.how_it_works_text} />
          {!!terms && <TermsLink onPress={() => open(terms)} />}
        </View>
      </Animated.ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  column: { padding: rem(16) },
  description: { marginTop: rem(8), color: Colors.white80 },
});
