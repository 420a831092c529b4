/*
 * Shows the address at which the user will hear of a win, in a box under a short heading.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';

const messages = {
  heading: {
    id: 'Rewards.components.RewardDetails.RewardEmail.heading',
    defaultMessage: 'If you won, we’ll let you know on:',
  },
};

/**
 * Expects a non-empty address, as the box and heading are drawn regardless; the caller checks for
 * it first.
 */
export const RewardEmail = ({ email }: { email: string }) => (
  <View style={styles.box}>
    <TextStyles.BodyS style={styles.heading}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.BodyS>
    <TextStyles.TitleS testID={rewardsScreen.rewardEmailField}>{email}</TextStyles.TitleS>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: rem(4), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  heading: { color: Colors.white60 },
});
