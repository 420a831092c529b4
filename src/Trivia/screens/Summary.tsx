import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import controller from 'assets/images/trivia/controller.webp';
import cup from 'assets/images/trivia/cup_with_winner.webp';
import background from 'assets/images/trivia/summary_bg.webp';
import { rem } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { Blurb } from '../components/Quiz/Blurb';
import { CloseButton } from '../components/Summary/CloseButton';
import { Loser } from '../components/Summary/Loser';
import { Pattern } from '../components/Summary/Pattern';
import { Winner } from '../components/Summary/Winner';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaOpen } from '../hooks/useTriviaOpen';

const messages = {
  title: { id: 'Trivia.screens.Summary.messages.title', defaultMessage: 'Roziv Kingdom' },
};

const GROWTH = { stiffness: 280, damping: 20, mass: 1 };
const SETTLING = { stiffness: 100, damping: 15, mass: 1 };
const LOWERED = 128;

/** How the user's round has ended. */
export function Summary() {
  const { bottom } = useSafeAreaInsets();
  const { isWinner, membership, questions } = useTrivia();
  const last = questions[membership?.quiz_progress?.question_index ?? 0];
  const { picture, content } = useOpening();
  useTriviaOpen();

  return (
    <View style={styles.screen}>
      <FastImage source={background} aria-hidden style={StyleSheet.absoluteFill} />
      <Pattern />
      <NavigationBar title={<FormattedMessage {...messages.title} />} leftComponent={<CloseButton />} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + rem(16) }}>
        <AnimatedVazImage
          source={isWinner ? cup : controller}
          resizeMode="contain"
          style={[styles.picture, { aspectRatio: isWinner ? 1 : 1.28 }, picture]}
        />
        <Animated.View style={[styles.content, content]}>
          {isWinner ? <Winner /> : <Loser />}
          {last && <Blurb questionId={last.id} isCorrectAnswer={isWinner} />}
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/** The picture grows, then settles smaller and higher, over the texts that have come meanwhile. */
function useOpening() {
  const grown = useSharedValue(0);
  const settled = useSharedValue(0);
  const told = useSharedValue(0);
  useScreenTransitionEffect({
    onTransitionEnd() {
      grown.set(withDelay(1200, withSpring(1, GROWTH)));
      settled.set(withDelay(2000, withSpring(1, SETTLING)));
      told.set(withDelay(2000, withSpring(1, SETTLING)));
    },
  });
  return {
    picture: useAnimatedStyle(() => ({
      opacity: grown.get(),
      transform: [
        { translateY: (1 - settled.get()) * LOWERED },
        { scale: grown.get() * (1 - 0.2 * settled.get()) },
      ],
    })),
    content: useAnimatedStyle(() => ({ opacity: told.get() })),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { width: '100%' },
  content: { gap: rem(16), marginTop: rem(-100), padding: rem(16) },
});
