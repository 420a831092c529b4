/*
 * Congratulates the winner on a gold card and names the address to which the instructions will be
 * sent. The card and its text looks come from the parts of the results screen, so a change there
 * shows up here too.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { FadingPanel, GoldBlock, resultLooks } from '../RewardResults/parts';

const messages = {
  title: { id: 'Rewards.components.RewardDetails.WinnerInfo.title', defaultMessage: 'You’re the winner' },
  header: {
    id: 'Rewards.components.RewardDetails.WinnerInfo.header',
    defaultMessage: 'We will send you an email within 24h to:',
  },
  heading: {
    id: 'Rewards.components.RewardDetails.WinnerInfo.heading',
    defaultMessage: 'with instrunctions{br}on how to redeem the prize',
  },
};

/**
 * Used twice, as the rise given to the gold block and as the padding above it. Both must stay
 * equal, so that the space kept free matches the rise.
 */
const RISE = rem(56);

export const WinnerInfo = ({ email }: { email: string }) => (
  <View style={styles.block}>
    <GoldBlock rise={RISE} style={styles.card}>
      <TextStyles.TitleM role="heading" style={resultLooks.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <FadingPanel>
        <TextStyles.Footnote style={resultLooks.text}>
          <FormattedMessage {...messages.header} />
        </TextStyles.Footnote>
        <TextStyles.CalloutL style={resultLooks.title}>{email}</TextStyles.CalloutL>
        <TextStyles.Footnote style={resultLooks.text}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.Footnote>
      </FadingPanel>
    </GoldBlock>
  </View>
);

/**
 * The padding belongs to the outer block because the card hides its overflow, and room inside the
 * card would not separate it from the content above.
 */
const styles = StyleSheet.create({
  block: { paddingTop: RISE, marginBottom: rem(12) },
  card: { borderRadius: rem(16), overflow: 'hidden' },
});
