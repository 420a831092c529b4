/*
 * Shows a partner's offer as a promo card, with texts, picture and link taken from the offer hook.
 * A press is reported with the partner's link, which then opens in the in-app browser.
 */
import { locales } from 'platform/locales';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { IconType } from 'src/shared/design';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { usePartnerPromoOffer } from '../../hooks/useCardOffers';
import { PromoCard } from './PromoCard';

export function PartnerPromoOfferCard() {
  const { isEnabled, title, subtitle, ctaUrl, imageUrl, pillText, ctaText } = usePartnerPromoOffer();
  // A disabled offer leaves no card and no gap.
  if (!isEnabled) return null;

  const open = () => {
    analytics.trackEvent(dashboardEvent.PARTNER_PROMO_CLICKED, { partnerUrl: ctaUrl });
    // Nothing waits for the browser: void marks the promise as deliberately left alone.
    void openUrlInApp(ctaUrl);
  };

  return (
    <PromoCard
      picture={imageUrl ? { uri: imageUrl } : undefined}
      // A partner's picture may show lettering, so it keeps its sides and the text makes way.
      isMirrored={false}
      isTextAtEnd={Boolean(imageUrl) && locales.isRTL()}
      tag={<Tag title={pillText} tagStyle={TagStyle.GOLD} leftIcon={IconType.SPARK} />}
      title={title}
      caption={subtitle}
      action={ctaText}
      onPress={open}
    />
  );
}
