import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View, type TextProps } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { GradientText } from 'platform/gradientText';
import { cfs, rem, TextStyles } from 'src/shared/design';
import { GradientCircularProgress } from 'src/shared/ui/GradientCircularProgress';
import { useIsInFront } from '../../../hooks/useIsInFront';

const messages = {
  ready: { id: 'Nft.components.Gameplay.Start.Countdown.ready', defaultMessage: 'Ready' },
};

const COLORS = ['rgba(255, 87, 160, 1)', 'rgba(255, 13, 117, 1)'] as const;
const VALUES = [100, 70, 40, 10];
const STEP_MS = 1000;

export function Countdown({ onComplete }: { onComplete: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.box}>
      <CountdownCircularProgress
        parts={[formatMessage(messages.ready), '3', '2', '1']}
        values={VALUES}
        radius={rem(120)}
        strokeWidth={rem(16)}
        onComplete={onComplete}
      />
    </View>
  );
}

interface Props {
  /** A second for each. */
  parts: readonly string[];
  /** What the ring shows meanwhile, from 0 to 100. */
  values: readonly number[];
  radius: number;
  strokeWidth?: number;
  onComplete: () => void;
}

/** Holds while the user can't see it; then the part on show gets a whole second again. */
function CountdownCircularProgress({ parts, values, radius, strokeWidth = 20, onComplete }: Props) {
  const [partIndex, setPartIndex] = useState(0);
  const isInFront = useIsInFront();
  const complete = useEffectEvent(onComplete);
  const isOver = partIndex === parts.length;
  useEffect(() => {
    if (!isInFront) return;
    if (isOver) return complete();
    const timer = setTimeout(() => setPartIndex(partIndex + 1), STEP_MS);
    return () => clearTimeout(timer);
  }, [isInFront, isOver, partIndex]);

  const progress = useSharedValue(values[0]!);
  const value = values[partIndex] ?? 0;
  useEffect(() => progress.set(withTiming(value)), [progress, value]);
  const part = parts[partIndex] ?? '';
  return (
    <View style={styles.ring}>
      <GradientCircularProgress
        radius={radius}
        progress={progress}
        startColor={COLORS[0]}
        endColor={COLORS[1]}
        strokeWidth={strokeWidth}
        rotation={-90}
        withSnail={false}
      />
      <View style={styles.middle}>
        <GradientText as={part.length > 1 ? Word : Digit} colors={COLORS} role="timer">
          {part}
        </GradientText>
      </View>
    </View>
  );
}

const Word = ({ style, ...props }: TextProps) => (
  <TextStyles.CardL {...props} allowFontScaling={false} style={[styles.word, style]} />
);
const Digit = ({ style, ...props }: TextProps) => (
  <TextStyles.CardL {...props} allowFontScaling={false} style={[styles.digit, style]} />
);

const styles = StyleSheet.create({
  box: { width: rem(240), height: rem(240), marginTop: rem(43) },
  ring: { alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  word: { fontSize: cfs(44), lineHeight: cfs(52.8) },
  digit: { fontSize: cfs(70), lineHeight: cfs(84) },
});
