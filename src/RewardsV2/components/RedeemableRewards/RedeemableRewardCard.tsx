/*
 * Draws an offer's card for two uses: a list of offers to buy and a history of purchases. In the
 * first it shows a state tag and a button with the lowest price; in the second it shows the state
 * of the last purchase and a plain arrow. The handler is shared by the frame and the price button,
 * so pressing either does the same, and without it the button is disabled and loses its pink look.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { CardFrame, MAX_GROWTH, getRowHeight } from 'src/Rewards/components/shared/CardFrame';
import { useRedeemableOffersCTAPink } from '../../flags';
import { getRedeemingState, isOutOfStock } from '../../store/offerState';
import type { RedeemableOffer, RewardProduct, RewardPurchase } from '../../store/types';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonHPaddingSize,
  Colors,
  Icon,
  IconPosition,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { RedeemingStatePill } from './RedeemingStatePill';
import { StateTag } from './StateTag';

const messages = {
  from: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemableRewardCard.from',
    defaultMessage: 'From {roziv} {amount, number}',
  },
};

/**
 * A function rather than a constant, so the height is worked out anew at each call. Both numbers
 * describe this card's layout: review them when its paddings, cover or text lines change.
 */
export const getCardHeight = () => getRowHeight({ height: 350, textHeight: 76 });

interface Props {
  offer: RedeemableOffer;
  /**
   * Left out, the tag is not told that the offer is sold out; an empty list removes the price
   * button.
   */
  products?: RewardProduct[];
  /**
   * Read in history mode alone, where it decides which pill is shown.
   */
  lastPurchase?: RewardPurchase;
  /** The card is disabled without it. */
  onPress?: () => void;
  isFullWidth?: boolean;
  /** Shows how far the purchase is, in place of the price. */
  isHistory?: boolean;
  /**
   * Sets the frame to `getCardHeight()`; otherwise no height is passed and the frame decides.
   */
  isFixedHeight?: boolean;
}

export const RedeemableRewardCard = memo(function RedeemableRewardCard({
  offer,
  products,
  lastPurchase,
  onPress,
  isFullWidth,
  isHistory,
  isFixedHeight,
}: Props) {
  // Titles are held to one line and their growth is capped by `MAX_GROWTH`, so large system text
  // can't stretch a card of fixed height without limit. In history mode the pill may render
  // nothing, and the arrow still keeps to the end of the row through its automatic start margin.
  return (
    <CardFrame
      title={offer.title}
      isFullWidth={isFullWidth}
      height={isFixedHeight ? getCardHeight() : undefined}
      onPress={onPress}
    >
      <View style={styles.cover}>
        <FastImage source={{ uri: offer.image_url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        {!isHistory && <StateTag {...offer} isSoldOut={products && isOutOfStock(products)} />}
      </View>
      <View style={styles.content}>
        <TextStyles.TitleM numberOfLines={1} maxFontSizeMultiplier={MAX_GROWTH}>
          {offer.title}
        </TextStyles.TitleM>
        <TextStyles.BodyS numberOfLines={1} maxFontSizeMultiplier={MAX_GROWTH} style={styles.subtitle}>
          {offer.subtitle}
        </TextStyles.BodyS>
        <View style={styles.bottom}>
          {isHistory ? (
            <>
              <RedeemingStatePill redeemingState={getRedeemingState(lastPurchase)} />
              <View style={styles.square}>
                <Arrow color={Colors.darkPurple} />
              </View>
            </>
          ) : (
            <PriceButton products={products} onPress={onPress} />
          )}
        </View>
      </View>
    </CardFrame>
  );
});

const Arrow = ({ color }: { color: string }) => (
  <View style={mirrored}>
    <Icon type={IconType.ARROW_RIGHT} color={color} />
  </View>
);

function PriceButton({ products, onPress }: Pick<Props, 'products' | 'onPress'>) {
  // The flag's hook stands first in the expression and above the early return, so it runs on every
  // render, as React requires. A card that can't be pressed stays white even with the flag on.
  const isPink = useRedeemableOffersCTAPink() && Boolean(onPress);
  // This must come before the minimum is taken: `Math.min` of no arguments is Infinity, which
  // would be shown as the price.
  if (products?.length === 0) return null;
  // Prices are turned into numbers before they are compared: 300, 120 and 450 give 120. Products
  // out of stock count too, and one price that isn't a number would make the whole result NaN.
  const amount = products ? Math.min(...products.map(({ price_roziv }) => Number(price_roziv.human))) : 0;
  return (
    <Button
      color={isPink ? ButtonColor.COLOURED : ButtonColor.WHITE}
      borderRadius={ButtonBorderRadius.ROUNDED_16}
      hPaddingSize={ButtonHPaddingSize.MEDIUM}
      icon={<Arrow color={isPink ? Colors.white : Colors.darkPurple} />}
      iconPosition={IconPosition.RIGHT}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={styles.price}
    >
      <FormattedMessage {...messages.from} values={{ amount }} />
    </Button>
  );
}

const styles = StyleSheet.create({
  cover: { height: rem(176), justifyContent: 'flex-end', padding: rem(16) },
  content: { padding: rem(16) },
  subtitle: { marginTop: rem(2), color: Colors.white80 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: rem(8), marginTop: rem(24) },
  price: { flexShrink: 1, marginStart: 'auto' },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(40),
    height: rem(40),
    marginStart: 'auto',
    borderRadius: rem(12),
    backgroundColor: Colors.white,
  },
});
