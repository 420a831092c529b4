import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type TextProps } from 'react-native';
import { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { rem, Colors, TextStyles } from 'src/shared/design';
import { RectangleProgress } from 'src/shared/ui/RectangleProgress';
import { AnimatedAmount } from '../../AnimatedAmount';

const messages = {
  accuracy: { id: 'Nft.components.Gameplay.Finish.Accuracy.accuracy', defaultMessage: '% Perfect' },
};

const ROLL = { duration: 2000, easing: Easing.inOut(Easing.cubic) };

/** The share of perfect taps, in per cent: it rolls up as its outline fills. */
export function Accuracy({ accuracy }: { accuracy: number }) {
  // The taps that start a practice run come on top.
  const share = Math.min(accuracy, 100);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(0);
    progress.set(withDelay(1000, withTiming(1, ROLL)));
  }, [share, progress]);
  return (
    <RectangleProgress
      width={rem(187)}
      height={rem(43)}
      borderRadius={rem(16)}
      strokeWidth={rem(2)}
      progress={share}
      animationProgress={progress}
      startColor="rgba(91, 234, 179, 1)"
      endColor="rgba(63, 217, 237, 1)"
      emptyColor={Colors.white10}
      background={
        <LinearGradient
          colors={['rgba(58, 214, 238, 0.22)', 'rgba(9, 122, 137, 0.19)']}
          start={{ x: 0.16, y: 0 }}
          end={{ x: 0.83, y: 1 }}
          style={styles.ground}
        />
      }
    >
      <View style={styles.row}>
        <AnimatedAmount
          startValue={0}
          toValue={share}
          midValuesCount={7}
          animationProgress={progress}
          textComponent={Figure}
        />
        <Figure>
          <FormattedMessage {...messages.accuracy} />
        </Figure>
      </View>
    </RectangleProgress>
  );
}

const Figure = ({ style, ...props }: TextProps) => (
  <TextStyles.CalloutL {...props} allowFontScaling={false} style={[styles.figure, style]} />
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, borderRadius: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center' },
  figure: { color: 'rgba(77, 222, 213, 1)' },
});
