/*
 * Lists the products of an offer under a heading, one pressable option for each product in the
 * order given. It keeps no state: a press hands the whole product back through the callback, and
 * Option itself decides whether the press is possible.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { RewardProduct } from '../../store/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Option } from './Option';

const messages = {
  offers: {
    id: 'RewardsV2.components.RedeemableRewardDetails.OfferOptions.offers',
    defaultMessage: 'Choose an offer',
  },
};

interface Props {
  options: RewardProduct[];
  onProductSelected: (product: RewardProduct) => void;
}

/**
 * The callback is passed even for a sold-out product, because Option disables itself when
 * `in_stock` is false. Product ids serve as keys, so they must be unique within one offer.
 */
export const OfferOptions = ({ options, onProductSelected }: Props) => (
  <View style={styles.box} testID={rewardsScreen.offerOptionsContainer}>
    <TextStyles.TitleS role="heading" style={styles.heading}>
      <FormattedMessage {...messages.offers} />
    </TextStyles.TitleS>
    {options.map((option) => (
      <Option key={option.id} option={option} onPress={() => onProductSelected(option)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: rem(10),
    marginTop: rem(24),
    padding: rem(16),
    borderRadius: rem(20),
    backgroundColor: Colors.white5,
  },
  heading: { marginBottom: rem(4), color: Colors.white80 },
});
