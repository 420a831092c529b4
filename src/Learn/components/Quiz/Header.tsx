/*
 * Shows a quiz's title above a progress bar and a page counter. The page index and the page count
 * give a percentage, an effect animates a shared value towards it, and an animated style turns
 * that value into the width of the filled part. The counter and the accessibility values do not
 * wait for the animation: they show the new page at once.
 */
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { quizScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';

const messages = {
  title: { id: 'Learn.components.Quiz.Header.title', defaultMessage: 'Quiz: <Bold>{title}</Bold>' },
  progress: { id: 'Learn.components.Quiz.Header.progress', defaultMessage: '{current} / {total}' },
};

const GROWTH = { duration: 1000, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
/**
 * Together with the duration above, the bar settles 1200 ms after its target changes.
 */
const GROWTH_DELAY = 200;

interface Props {
  title: string;
  /** Counted from 0. */
  currentPage: number;
  totalPages: number;
}

/** Says which quiz it is, and how far it has got. @shared */
export function Header({ title, currentPage, totalPages }: Props) {
  // The first page already counts as progress, so the counter starts at 1 and the last page fills
  // the bar.
  const current = currentPage + 1;
  // Starting from 0 makes the bar grow from empty when the header first appears.
  const share = useSharedValue(0);
  // Page index 0 of 4 gives 1 / 4 * 100 = 25. With no pages the target is 0, which avoids a
  // division by zero.
  const target = totalPages > 0 ? (current / totalPages) * 100 : 0;
  // The animation is started in an effect, not while rendering, and starts again only when the
  // target changes.
  useEffect(() => share.set(withDelay(GROWTH_DELAY, withTiming(target, GROWTH))), [share, target]);
  // The width is a percentage of the track, so the bar needs no measuring, and the animation's
  // frames do not render the component again.
  const filled = useAnimatedStyle(() => ({ width: `${share.get()}%` }));

  return (
    <View style={styles.box} testID={quizScreen.headerContainer}>
      <TextStyles.Footnote testID={quizScreen.title}>
        <FormattedMessage {...messages.title} values={{ title, Bold: chunk(TextStyles.CalloutM) }} />
      </TextStyles.Footnote>
      <View style={styles.row} testID={quizScreen.progressBar}>
        <View
          role="progressbar"
          aria-valuemin={0}
          aria-valuemax={totalPages}
          aria-valuenow={current}
          style={styles.track}
        >
          <Animated.View style={[styles.fill, filled]} testID={quizScreen.filledProgressBar}>
            <LinearGradient
              colors={['#FF2969', '#B81FFF']}
              start={leftMiddle}
              end={rightMiddle}
              style={[StyleSheet.absoluteFill, mirrored]}
            />
          </Animated.View>
        </View>
        <TextStyles.CalloutL testID={quizScreen.pageCounter}>
          <FormattedMessage {...messages.progress} values={{ current, total: totalPages }} />
        </TextStyles.CalloutL>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: rem(8), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16) },
  track: {
    flex: 1,
    height: rem(8),
    borderRadius: rem(4),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
  fill: { height: '100%', borderRadius: rem(4), overflow: 'hidden' },
});
