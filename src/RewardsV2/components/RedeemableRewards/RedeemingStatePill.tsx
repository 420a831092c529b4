/*
 * Shows how far a purchase has come, as a coloured pill with an icon and a label. The state is
 * looked up in a table that joins a colour scheme with its own icon and text, so a new state needs
 * an entry there and no new branch.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { RedeemingState } from '../../store/types';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';

const messages = {
  pending: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemingStatePill.pending',
    defaultMessage: 'Pending purchase',
  },
  waiting: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemingStatePill.waiting',
    defaultMessage: 'Ready for use',
  },
  bought: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemingStatePill.bought',
    defaultMessage: 'Bought',
  },
};

/**
 * `testID` is set to undefined on purpose of shape: both schemes then have the same keys and can
 * be destructured alike. A pending pill therefore has no test id.
 */
const grey = {
  color: Colors.white80,
  plate: { backgroundColor: Colors.white10, borderColor: Colors.white30 },
  testID: undefined,
};
/**
 * Shared by the two states after pending, so their pills have the same test id and differ in icon
 * and text.
 */
const green = {
  color: Colors.tealGreen,
  plate: { backgroundColor: Colors.tealGreen10, borderColor: Colors.tealGreen30 },
  testID: rewardsScreen.readyForUseContainerGreen,
};

const looks = {
  [RedeemingState.PENDING]: { ...grey, icon: IconType.CLOCK, text: messages.pending },
  [RedeemingState.WAITING_FOR_REDEEM]: { ...green, icon: IconType.ALARM_CLOCK, text: messages.waiting },
  [RedeemingState.BOUGHT]: { ...green, icon: IconType.TICK, text: messages.bought },
};

export function RedeemingStatePill({ redeemingState }: { redeemingState: RedeemingState | null }) {
  // Null means there is no state to show. The check drops any falsy value, so a state with the
  // value 0 or an empty string would not be shown either.
  if (!redeemingState) return null;
  const { color, plate, icon, text, testID } = looks[redeemingState];
  return (
    <View style={[styles.pill, plate]} testID={testID}>
      <Icon type={icon} color={color} />
      <TextStyles.CalloutM style={[styles.text, { color }]}>
        <FormattedMessage {...text} />
      </TextStyles.CalloutM>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: rem(6),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderRadius: rem(24),
    borderWidth: 1,
  },
  text: { flexShrink: 1 },
});
