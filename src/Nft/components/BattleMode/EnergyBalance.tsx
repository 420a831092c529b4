/*
 * Shows the energy left out of the maximum beside its icon, so that 3 of 10 reads 3/10. The props
 * object itself is handed to the message as its values, so the prop names must stay the same as
 * the placeholders.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { EnergyIcon } from '../icons';

/**
 * The slash belongs to the message, so a translation can change how the two numbers are set.
 */
const messages = {
  energyValue: {
    id: 'Nft.components.BattleMode.EnergyBalance.energyValue',
    defaultMessage: '{current}/{max}',
  },
};

/** How many battles the chosen legs are good for. */
export const EnergyBalance = (energy: { current: number; max: number }) => (
  <View style={styles.pill}>
    <EnergyIcon size={12} testID={heroScreen.styledEnergyIcon} />
    <TextStyles.BodyM testID={heroScreen.energyValue}>
      <FormattedMessage {...messages.energyValue} values={energy} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: rem(46),
    paddingHorizontal: rem(12),
    borderWidth: 0.5,
    borderRadius: rem(12),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
});
