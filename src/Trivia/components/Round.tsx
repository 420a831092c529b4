import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import background from 'assets/images/trivia/round_bg.webp';
import round1 from 'assets/images/trivia/round_1.webp';
import round2 from 'assets/images/trivia/round_2.webp';
import round3 from 'assets/images/trivia/round_3.webp';
import round4 from 'assets/images/trivia/round_4.webp';
import roundFinal from 'assets/images/trivia/round_final.webp';
import { rem } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { useTrivia } from '../hooks/useTrivia';

const messages = {
  round: { id: 'Trivia.components.Round.round', defaultMessage: 'Round {number}' },
  final: { id: 'Trivia.components.Round.final', defaultMessage: 'Final round' },
};

/** The banners of the numbered rounds. The last round has its own. */
const banners = [round1, round2, round3, round4];

/** Announces the next question, counted from 0. */
export function Round({ index }: { index: number }) {
  const { formatMessage } = useIntl();
  const { pool } = useTrivia();
  const isFinal = index === (pool?.quiz.questions_size ?? 0) - 1;
  const banner = isFinal ? roundFinal : banners[index];
  const label = isFinal ? messages.final : messages.round;

  const presence = useSharedValue(0);
  useScreenTransitionEffect({ onFocus: () => presence.set(withSpring(1)) });
  const lit = useAnimatedStyle(() => ({ opacity: presence.get() }));
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: presence.get() }] }));

  return (
    <View accessible role="img" aria-label={formatMessage(label, { number: index + 1 })} style={styles.layer}>
      <AnimatedVazImage source={background} style={[styles.background, lit]} />
      {banner && (
        <AnimatedVazImage
          source={banner}
          resizeMode="contain"
          style={[styles.banner, { aspectRatio: isFinal ? 6.48 : 4.65 }, grown]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  background: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1.06 },
  banner: { position: 'absolute', bottom: rem(128), height: rem(58), maxWidth: '100%' },
});
