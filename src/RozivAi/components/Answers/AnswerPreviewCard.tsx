/*
 * Shows as much of an answer as fits into a card, with a button that leads to the rest. The
 * Markdown gets the whole text; the clipping and the fade over it do the shortening, not a cut in
 * the string. The layers are painted in the order they are written: ground, glow, text, fade and
 * button, so moving one changes what it covers.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import glow from 'assets/images/rozivAi/glow.webp';
import { clipped } from 'platform/clipping';
import { LinearGradient } from 'platform/gradient';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  Colors,
  IconPosition,
  IconType,
  rem,
} from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { ForwardIcon } from '../ForwardIcon';
import { Markdown } from '../Markdown/Markdown';

const messages = {
  cta: { id: 'RozivAi.components.Answers.AnswerPreviewCard.cta', defaultMessage: 'Full answer' },
};

interface Props {
  /** Markdown. */
  answer: string;
  /**
   * Serves both a press on the card and one on the button in its corner, so the two lead to the
   * same place.
   */
  onAnswerPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The beginning of an answer. */
export const AnswerPreviewCard = ({ answer, onAnswerPress, style }: Props) => (
  <PressableScale weight="light" delayAnimation onPress={onAnswerPress} style={[styles.card, style]}>
    <LinearGradient
      colors={GROUND}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
    <FastImage source={glow} aria-hidden style={styles.glow} />
    <View style={styles.text}>
      <Markdown text={answer} />
    </View>
    <LinearGradient colors={['rgba(20, 8, 48, 0)', '#140830']} style={styles.fade} />
    <Button
      size={ButtonSize.SMALL}
      color={ButtonColor.WHITE}
      borderRadius={ButtonBorderRadius.ROUNDED_12}
      icon={<ForwardIcon type={IconType.CHEVERON_RIGHT} color={Colors.darkPurple} />}
      iconPosition={IconPosition.RIGHT}
      onPress={onAnswerPress}
      style={styles.button}
    >
      <FormattedMessage {...messages.cta} />
    </Button>
  </PressableScale>
);

/**
 * Runs from the top left corner to the bottom right one. It may stand below the component that
 * reads it, since that reads it only when it renders, after the module has been evaluated.
 */
const GROUND = [
  'rgba(255, 13, 117, 0.16)',
  'rgba(122, 44, 255, 0.22)',
  'rgba(44, 107, 255, 0.16)',
  'rgba(212, 92, 255, 0.2)',
] as const;

/**
 * The glow reaches past the top and end edges, and the card's hidden overflow cuts it there. Its
 * height follows from its width: in a card 300 wide it is 180 by about 170.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: rem(20), borderWidth: 1, borderColor: Colors.white10, overflow: 'hidden' },
  glow: { position: 'absolute', top: -rem(70), end: -rem(40), width: '60%', aspectRatio: 52 / 49 },
  // A tap anywhere opens the whole answer.
  text: { flex: 1, padding: rem(16), paddingBottom: 0, pointerEvents: 'none', ...clipped },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '80%', pointerEvents: 'none' },
  button: { position: 'absolute', end: rem(12), bottom: rem(12) },
});
