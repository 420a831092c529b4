import { memo, useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type TextProps, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { TextStyles } from 'src/shared/design';

interface Props {
  /** Where the figure starts to run: by default at the value before the last change. */
  startValue?: number;
  toValue: number;
  /** Rows between the two. */
  midValuesCount?: number;
  textComponent?: ComponentType<TextProps>;
  /** How far the figure has run, from 0 to 1, if the owner moves it. */
  animationProgress?: SharedValue<number>;
  numberFormatter?: (value: number) => string;
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const ROLL = { duration: 1200, easing: Easing.inOut(Easing.cubic) };
const PAUSE = 50;

/** A whole number that rolls to its new value. Owners may draw as often as they like: it follows its numbers alone. */
export const AnimatedAmount = memo(function AnimatedAmount({
  startValue,
  toValue,
  midValuesCount = 3,
  textComponent: Row = TextStyles.CalloutL,
  animationProgress,
  numberFormatter,
  onAnimationFinish,
  style,
  testID,
}: Props) {
  const { formatNumber } = useIntl();
  const previous = usePreviousPersistent(toValue);
  const start = startValue ?? previous ?? toValue;
  const format = numberFormatter ?? formatNumber;
  const rows = getRows(start, toValue, midValuesCount).map((value) => format(Math.trunc(value)));
  const widest = rows.reduce((one, other) => (other.length > one.length ? other : one));

  return (
    <View
      accessible
      role="img"
      aria-label={rows[rows.length - 1]}
      style={[styles.window, style]}
      testID={testID}
    >
      <Row numberOfLines={1} style={styles.sizer}>
        {widest}
      </Row>
      {/* Each change has a strip of its own, as one that has rolled would show the new value at once. */}
      <Strip
        key={`${start} ${toValue}`}
        rows={rows}
        textComponent={Row}
        animationProgress={animationProgress}
        onAnimationFinish={onAnimationFinish}
      />
    </View>
  );
}, hasSameNumbers);

function Strip({
  rows,
  textComponent: Row,
  animationProgress,
  onAnimationFinish,
}: { rows: string[] } & Required<Pick<Props, 'textComponent'>> &
  Pick<Props, 'animationProgress' | 'onAnimationFinish'>) {
  const ownProgress = useSharedValue(0);
  const progress = animationProgress ?? ownProgress;
  const last = rows.length - 1;

  const finish = useEffectEvent(() => onAnimationFinish?.());
  const rollsByItself = !animationProgress && last > 0;
  useEffect(() => {
    if (!rollsByItself) return;
    const report = () => finish();
    ownProgress.set(
      withDelay(
        PAUSE,
        withTiming(1, ROLL, (hasArrived) => {
          if (hasArrived) scheduleOnRN(report);
        }),
      ),
    );
  }, [rollsByItself, ownProgress]);

  const rolled = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(-100 * last * progress.get()) / (last + 1)}%` }],
  }));

  return (
    // Phones take a share of the window's height only within a view that fills it: they would take it of the window's parent.
    <View style={StyleSheet.absoluteFill}>
      <Animated.View aria-hidden style={[{ height: `${rows.length * 100}%` }, rolled]}>
        {rows.map((text, index) => (
          <View key={index} style={styles.row}>
            <Row numberOfLines={1} style={styles.figures}>
              {text}
            </Row>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

function hasSameNumbers(one: Props, other: Props): boolean {
  return one.startValue === other.startValue && one.toValue === other.toValue;
}

function getRows(start: number, end: number, midValuesCount: number): number[] {
  if (start === end) return [end];
  const stride = (end - start) / (midValuesCount + 1);
  const middle = Array.from({ length: midValuesCount }, (_, index) => start + stride * (index + 1));
  return [start, ...middle, end];
}

/** What a value was before its last change. Null while it has not changed. */
export function usePreviousPersistent<Value>(value: Value): Value | null {
  const [kept, setKept] = useState<{ current: Value; previous: Value | null }>({
    current: value,
    previous: null,
  });
  if (kept.current === value) return kept.previous;
  setKept({ current: value, previous: kept.current });
  return kept.current;
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  sizer: { opacity: 0, fontVariant: ['tabular-nums'] },
  row: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  figures: { fontVariant: ['tabular-nums'] },
});
