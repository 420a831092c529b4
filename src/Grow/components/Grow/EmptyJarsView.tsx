/*
 * Draws an invitation to stake: a picture with an animation and a tag over it, a yearly rate
 * between two lines of text, and a button that leads to creating a jar. It takes no props and
 * keeps no state of its own. The rate and the destination come from hooks.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import emptyJar from 'assets/images/grow/grow_empty_jar.webp';
import { emptyJars } from 'assets/lottie/emptyJars';
import { Animation } from 'platform/animation';
import { useMaxAnnualRatePercents } from '../../hooks/useMaxAPYProduct';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { growScreen } from 'src/shared/testIds';
import { APYSingleLineView } from 'src/shared/ui/APY';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Painted } from 'src/shared/ui/Painted';
import { looks } from '../shared/looks';

/**
 * The header and heading texts stand above and below the rate and read as one sentence with it, so
 * a translation has to fit both halves around the number.
 */
const messages = {
  tag: { id: 'Grow.components.Grow.EmptyJarsView.tag', defaultMessage: 'Staking' },
  header: { id: 'Grow.components.Grow.EmptyJarsView.header', defaultMessage: 'Earn up to' },
  heading: {
    id: 'Grow.components.Grow.EmptyJarsView.heading',
    defaultMessage: 'by putting ROZIV away in a Jar',
  },
  button: { id: 'Grow.components.Grow.EmptyJarsView.button', defaultMessage: 'Grow' },
};

/** Invites to a first jar. */
export function EmptyJarsView() {
  const { createJar } = useDestinations();
  const rate = useMaxAnnualRatePercents();
  // Order matters in the picture: the image fills the box and comes first, so the animation and
  // then the tag are painted over it.
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <FastImage
          source={emptyJar}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          testID={growScreen.emptyImage}
        />
        <Animation source={emptyJars} autoPlay loop speed={0.5} style={styles.wind} />
        <Painted paint={[Colors.orange, Colors.pink]} style={styles.tag}>
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.tag} />
          </TextStyles.CalloutM>
        </Painted>
      </View>
      <View style={styles.texts}>
        <TextStyles.TitleS style={looks.centred} testID={growScreen.heading}>
          <FormattedMessage {...messages.header} />
        </TextStyles.TitleS>
        <APYSingleLineView apyValue={rate} />
        <TextStyles.BodyM style={looks.centredDim} testID={growScreen.description}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.BodyM>
      </View>
      <Button onPress={createJar} testID={growScreen.growButton}>
        <FormattedMessage {...messages.button} />
      </Button>
    </View>
  );
}

/**
 * The wind's top margin counts in the centring: in the 240-high box its 138 + 36 leave 66, so it
 * starts at 33 + 36 = 69 rem units, 18 lower than the 51 it would have without the margin. The tag
 * is absolute, so it does not shift the wind.
 */
const styles = StyleSheet.create({
  card: { gap: rem(20) },
  picture: { height: rem(240), marginHorizontal: rem(38), alignItems: 'center', justifyContent: 'center' },
  wind: { width: rem(138), height: rem(138), marginTop: rem(36), opacity: 0.7 },
  tag: {
    position: 'absolute',
    bottom: rem(14),
    end: rem(20),
    paddingHorizontal: rem(14),
    paddingVertical: rem(6),
    borderRadius: rem(16),
  },
  texts: { alignItems: 'center' },
});
