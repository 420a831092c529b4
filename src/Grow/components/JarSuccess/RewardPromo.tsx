/*
 * Tells the user how many rewards they are eligible for and offers a button that leads on. Both
 * the number and what the press does come from the caller; the card itself holds no state and
 * doesn't hide itself at zero.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import cover from 'assets/images/grow/intro-card.webp';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonBorderRadius, Colors, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { GlassBorder } from '../shared/GlassCard';
import { rising } from '../shared/looks';

/**
 * The number is printed first and then picks the noun: 1 gives "1 Reward", while 0 and 3 give "0
 * Rewards" and "3 Rewards".
 */
const messages = {
  title: {
    id: 'Grow.components.JarSuccess.RewardPromo.title',
    defaultMessage:
      'You’re eligible for {rewardsNumber} {rewardsNumber, plural, one {Reward} other {Rewards}}',
  },
  action: { id: 'Grow.components.JarSuccess.RewardPromo.action', defaultMessage: 'Check out Rewards' },
};

export const RewardPromo = ({ rewardsNumber, onPress }: { rewardsNumber: number; onPress: () => void }) => (
  <LinearGradient colors={[Colors.white5, 'rgba(255, 255, 255, 0.2)']} {...rising} style={styles.card}>
    <View style={styles.cover}>
      <BackgroundImage source={cover} testID={jarCreation.rewardPromoCover} />
    </View>
    <TextStyles.CalloutL style={styles.title} testID={jarCreation.rewardTitle}>
      <FormattedMessage {...messages.title} values={{ rewardsNumber }} />
    </TextStyles.CalloutL>
    <Button borderRadius={ButtonBorderRadius.ROUNDED_12} onPress={onPress} testID={jarCreation.promoButton}>
      <FormattedMessage {...messages.action} />
    </Button>
    <GlassBorder radius={16} />
  </LinearGradient>
);

/**
 * The cover takes 80% of the card's inner width, and its height follows from the ratio: 250 wide
 * gives 124 high. The title's negative top margin draws it up over the lower edge of the cover.
 */
const styles = StyleSheet.create({
  card: { padding: rem(16), paddingTop: 0, borderRadius: rem(16) },
  cover: { alignSelf: 'center', width: '80%', aspectRatio: 250 / 124 },
  title: { marginTop: rem(-24), marginBottom: rem(12), textAlign: 'center' },
});
