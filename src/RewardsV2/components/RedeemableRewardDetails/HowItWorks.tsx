/*
 * Shows a "How it works" heading with the product's explanation under it. The heading is
 * translated here, but the text is displayed as it comes.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  howItWorks: {
    id: 'RewardsV2.components.RedeemableRewardDetails.HowItWorks.howItWorks',
    defaultMessage: 'How it works',
  },
};

export const HowItWorks = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <TextStyles.TitleS role="heading">
      <FormattedMessage {...messages.howItWorks} />
    </TextStyles.TitleS>
    <TextStyles.BodyM style={styles.text}>{text}</TextStyles.BodyM>
  </View>
);

/**
 * The vertical padding adds to the margin above, setting the block apart from its neighbours.
 */
const styles = StyleSheet.create({
  block: { gap: rem(8), marginTop: rem(8), paddingVertical: rem(16) },
  text: { color: Colors.white80 },
});
