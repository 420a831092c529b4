/*
 * Draws a promotional card for jar rewards: a cover picture, two looping copies of one sparkle
 * animation and, towards the bottom, a heading, a text and a button. It keeps no state and passes
 * the press to its caller. The order of the children matters, since later ones are painted over
 * earlier ones: the sparkles lie on the cover, and the texts on both.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import cover from 'assets/images/grow/intro-card-small.webp';
import { rewardPromo } from 'assets/lottie/rewardPromo';
import { Animation } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, rem, TextStyles } from 'src/shared/design';
import { growScreen, jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { looks } from '../shared/looks';

const messages = {
  title: { id: 'Grow.components.Grow.RewardPromo.title', defaultMessage: 'Jar rewards' },
  body: {
    id: 'Grow.components.Grow.RewardPromo.body',
    defaultMessage:
      'The more ROZIV you have staked in Vovivi Zede, the more amazing rewards you will be able to claim',
  },
  action: { id: 'Grow.components.Grow.RewardPromo.action', defaultMessage: 'View all rewards' },
};

/**
 * Where the button leads is up to the screen that shows the card. Both animations run at half
 * speed, so one round takes twice the animation's own length.
 */
export const RewardPromo = ({ onPress }: { onPress: () => void }) => (
  <LinearGradient colors={['#3D0B45', Colors.black]} style={styles.card} testID={growScreen.rewardPromo}>
    <FastImage source={cover} style={styles.cover} testID={jarCreation.rewardPromoCover} />
    <Animation source={rewardPromo} autoPlay loop speed={0.5} style={[styles.sparkles, styles.small]} />
    <Animation source={rewardPromo} autoPlay loop speed={0.5} style={[styles.sparkles, styles.big]} />
    <View style={styles.texts}>
      <TextStyles.TitleM role="heading" style={looks.centred} testID={jarCreation.rewardTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <TextStyles.BodyS style={looks.centredDim}>
        <FormattedMessage {...messages.body} />
      </TextStyles.BodyS>
      <Button
        color={ButtonColor.WHITE}
        onPress={onPress}
        style={styles.button}
        testID={jarCreation.promoButton}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  </LinearGradient>
);

/**
 * The negative margin pulls the texts up over the foot of the cover. With a card 343 wide and
 * rem(64) equal to 64, the cover is 260 high and the text block begins at 196. The sparkles are
 * placed from the start edge, so they switch sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(20), overflow: 'hidden' },
  cover: { width: '100%', aspectRatio: 343 / 260 },
  sparkles: { position: 'absolute', opacity: 0.7 },
  small: { top: 0, start: '65%', width: rem(94), height: rem(94) },
  big: { top: rem(64), start: '10%', width: rem(130), height: rem(130) },
  texts: { gap: rem(6), marginTop: rem(-64), padding: rem(20) },
  button: { marginTop: rem(12) },
});
