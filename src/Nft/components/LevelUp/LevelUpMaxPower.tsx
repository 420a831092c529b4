/*
 * Shows the level-up card for legs that have reached the last level: the crowned message, the
 * change in power and, once the card has arrived, confetti. The caller controls that moment
 * through a flag, as the card knows nothing of the animation that carries it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { Colors } from 'src/shared/design';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { Crowned } from '../Crowned';
import { PlateHeader } from '../PlateHeader';
import { PowerChange, type PowerProps } from './PowerChange';

const messages = {
  header: { id: 'Nft.components.LevelUp.LevelUpMaxPower.header', defaultMessage: 'Level Up' },
  title: { id: 'Nft.components.LevelUp.LevelUpMaxPower.title', defaultMessage: 'Hero Level' },
  body: {
    id: 'Nft.components.LevelUp.LevelUpMaxPower.body',
    defaultMessage: 'You have completed all levels and have been crowned a ROZIV Hero',
  },
  bottomText: {
    id: 'Nft.components.LevelUp.LevelUpMaxPower.bottomText',
    defaultMessage: 'Max power unlocked',
  },
};

/**
 * Extends the power figures, so the caller passes old and new power alongside the flag.
 */
interface Props extends PowerProps {
  /** The card has come to its place: the confetti bursts. */
  isInPlace: boolean;
}

/**
 * Order matters here: the gradient comes first to lie behind the content, the confetti last to
 * fall in front of it. The confetti is mounted only when the flag turns true, and because it plays
 * on mount, mounting it earlier would spend the burst while the card is still on its way.
 */
export const LevelUpMaxPower = ({ isInPlace, ...power }: Props) => (
  <Card>
    <LinearGradient colors={[Colors.mediumPurple, Colors.darkPurple]} style={StyleSheet.absoluteFill} />
    <PlateHeader>
      <FormattedMessage {...messages.header} />
    </PlateHeader>
    <Crowned
      title={<FormattedMessage {...messages.title} />}
      body={<FormattedMessage {...messages.body} />}
    />
    <PowerChange {...power} />
    <CardFooter>
      <FormattedMessage {...messages.bottomText} />
    </CardFooter>
    {isInPlace && <Animation source={lazyAnimations.confetti} autoPlay fit="cover" style={styles.confetti} />}
  </Card>
);

/**
 * Confetti covers the entire card, so it must let touches through.
 */
const styles = StyleSheet.create({
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
