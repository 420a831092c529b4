/*
 * Draws one prize draw as a pressable card: cover, title, subtitle, progress and status. The
 * standing hook turns the offer into a status and figures, which feed the cover, the status row
 * and the tap event alike, so they can't disagree. A tap is recorded first and then opens the draw
 * by its id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getOfferParams, listEvent } from '../../../events';
import { useRewardStanding } from '../../../hooks/useRewardOfferStatus';
import type { RewardOffer } from '../../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { rewardsScreen } from 'src/shared/testIds';
import { ProgressBar } from 'src/shared/ui/ProgressBar';
import { CardFrame, MAX_GROWTH, getRowHeight } from '../../shared/CardFrame';
import { RewardCardCover } from './RewardCardCover';
import { RewardCardStatus } from './RewardCardStatus';

/**
 * Worked out at each call instead of once on loading, and exported so that a list can reserve the
 * same height as its cards.
 */
export const getCardHeight = () => getRowHeight({ height: 470, textHeight: 101 });

interface Props {
  offer: RewardOffer;
  /** What the event of a tap calls the card's kind. */
  type?: string;
  isFullWidth?: boolean;
  /**
   * Otherwise `height` is undefined and `CardFrame` gets no height from here.
   */
  isFixedHeight?: boolean;
}

/** A prize draw in a list. A tap opens its details. @shared */
export const RewardCard = memo(function RewardCard({
  offer,
  type = offer.type,
  isFullWidth,
  isFixedHeight,
}: Props) {
  const { openPrizeDraw } = useDestinations();
  // Without `progress` the bar is left out, and `hasProgress` tells the status row so.
  const { status, isUnsure, stakedRoziv, progress } = useRewardStanding(offer);

  // `type` is laid over a copy of the offer, so the event's `carousel` and its offer parameters
  // name the same kind, and the offer itself isn't changed.
  const open = () => {
    analytics.trackEvent(listEvent.LIST_ITEM_CLICKED, {
      carousel: type,
      ...getOfferParams({ ...offer, type }, status),
    });
    openPrizeDraw(offer.id);
  };

  return (
    <CardFrame
      title={offer.title}
      isFullWidth={isFullWidth}
      height={isFixedHeight ? getCardHeight() : undefined}
      onPress={open}
    >
      <RewardCardCover
        status={status}
        imageUrl={offer.image_url}
        prizedrawAt={offer.prizedraw?.prizedraw_at}
        caption={offer.caption_text}
      />
      <View style={styles.content}>
        <TextStyles.TitleM numberOfLines={1} maxFontSizeMultiplier={MAX_GROWTH} testID={rewardsScreen.title}>
          {offer.title}
        </TextStyles.TitleM>
        <TextStyles.BodyM
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_GROWTH}
          style={styles.subtitle}
          testID={rewardsScreen.subtitle}
        >
          {offer.subtitle}
        </TextStyles.BodyM>
        {progress && <ProgressBar {...progress} />}
        <RewardCardStatus
          status={status}
          isUnsure={isUnsure}
          requiredRoziv={offer.required_roziv}
          stakedRoziv={stakedRoziv}
          hasProgress={Boolean(progress)}
        />
      </View>
    </CardFrame>
  );
});

const styles = StyleSheet.create({
  content: { padding: rem(16) },
  subtitle: { marginTop: rem(2), color: Colors.white80 },
});
