/*
 * Draws a product as a card with its texts above a price row. Stock drives the look as well as the
 * press: a product in stock shows its type beside the price, while a sold-out one is dimmed and
 * gets a tag in that same corner.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { RewardProduct } from '../../store/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { OptionType } from './OptionType';
import { SoldOutTag } from './SoldOutTag';

/**
 * `group-min2` adds a thousands separator once at least two digits stand before it: in English
 * 9500 stays 9500, while 12000 becomes 12,000.
 */
const messages = {
  price: {
    id: 'RewardsV2.components.RedeemableRewardDetails.Option.price',
    defaultMessage: '{roziv} {price, number, ::group-min2}',
  },
};

/** One product of an offer. It can't be pressed without `onPress`, or when it is sold out. */
export const Option = ({ option, onPress }: { option: RewardProduct; onPress?: () => void }) => (
  <PressableScale
    role="button"
    weight="light"
    delayAnimation
    disabled={!onPress || !option.in_stock}
    onPress={onPress}
    testID={`offerOption-${option.title}`}
  >
    <View style={[styles.card, !option.in_stock && styles.soldOut]}>
      <View style={styles.texts}>
        <TextStyles.TitleS>{option.title}</TextStyles.TitleS>
        <TextStyles.Footnote style={styles.description}>{option.description}</TextStyles.Footnote>
      </View>
      <View style={styles.priceRow} testID={rewardsScreen.priceContainer}>
        {option.in_stock && <OptionType />}
        <TextStyles.TitleS style={styles.price}>
          <FormattedMessage {...messages.price} values={{ price: option.price_roziv.human }} />
        </TextStyles.TitleS>
      </View>
    </View>
    {!option.in_stock && <SoldOutTag style={styles.tag} />}
  </PressableScale>
);

/**
 * The half opacity of `soldOut` applies to the card alone; the tag is its sibling, not its child,
 * and so stays at full strength. `overflow` clips the price row's background to the rounded
 * corners. The automatic start margin holds the price at the far end even when no type tag stands
 * before it.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white5,
  },
  soldOut: { opacity: 0.5 },
  texts: { gap: rem(2), padding: rem(16) },
  description: { color: Colors.white80 },
  priceRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    padding: rem(16),
    backgroundColor: Colors.white10,
  },
  price: { marginStart: 'auto' },
  tag: { position: 'absolute', bottom: rem(16), start: rem(16) },
});
