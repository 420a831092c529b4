import { useEffectEvent, useLayoutEffect, useRef, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type Text, type TextProps, type ViewStyle } from 'react-native';
import { useIntl } from 'react-intl';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { fitLine } from 'platform/fitLine';
import { locales } from 'platform/locales';
import { rewriteLine } from 'platform/rewriteLine';
import { rem, TextStyles } from 'src/shared/design';
import type { BN, DecimalValue } from 'src/utils/decimal';
import { useCounting } from './useCounting';

const messages = {
  rozivAmount: {
    id: 'shared.ui.TickerLabel.rozivAmount',
    defaultMessage: '{roziv}{amount, number, ::.########}',
  },
  lessThenMinRoziv: {
    id: 'shared.ui.TickerLabel.lessThenMinRoziv',
    defaultMessage: '< {roziv}{amount, number, ::.######}',
  },
  usdAmount: {
    id: 'shared.ui.TickerLabel.usdAmount',
    defaultMessage: '{amount, number, ::.######} USD',
  },
  stepsAmount: {
    id: 'shared.ui.TickerLabel.stepsAmount',
    defaultMessage: '{steps}{amount, number, ::.######}',
  },
};

type TickerCurrency = 'roziv' | 'usd' | 'steps';

const amountMessages = {
  roziv: messages.rozivAmount,
  usd: messages.usdAmount,
  steps: messages.stepsAmount,
};

interface Props {
  value?: DecimalValue;
  currency?: TickerCurrency;
  maxPrecision?: number;
  /** Shows every change at once. */
  skipAnimation?: boolean;
  /** Lets the label grow, and move towards its end, while it counts. */
  shouldScale?: boolean;
  /** Lets a growing label stay where it is. */
  applyStartOffset?: boolean;
  /** Milliseconds before the label grows and counts. */
  delay?: number;
  /** A smaller amount shows as "less than this". */
  minDisplayedAmount?: number;
  onStart?: () => void;
  onFinish?: () => void;
  LabelComponent?: ComponentType<TextProps & { ref?: React.Ref<Text> }>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An amount that counts to its new value when it changes. Only the label itself is drawn again then. */
export function TickerLabel({
  shouldScale = false,
  applyStartOffset = false,
  style,
  testID,
  ...props
}: Props) {
  const pulse = useSharedValue(0);
  const label = <CountingLabel {...props} pulse={pulse} />;
  return shouldScale ? (
    <Pulsing pulse={pulse} offset={applyStartOffset ? 0 : rem(16)} style={style} testID={testID}>
      {label}
    </Pulsing>
  ) : (
    <View style={style} testID={testID}>
      {label}
    </View>
  );
}

function CountingLabel({
  value = 0,
  currency = 'roziv',
  maxPrecision = 2,
  skipAnimation = false,
  delay = 0,
  minDisplayedAmount,
  onStart,
  onFinish,
  LabelComponent = TextStyles.TitleL,
  pulse,
}: Props & { pulse: SharedValue<number> }) {
  const { formatMessage } = useIntl();
  const line = useRef<Text>(null);
  const fittedLength = useRef(0);

  const getFigure = (exact: BN) => {
    const isBelowMinimum = !!minDisplayedAmount && exact.lt(minDisplayedAmount);
    const amount = isBelowMinimum ? minDisplayedAmount : exact.decimalPlaces(maxPrecision).toString();
    const isLess = isBelowMinimum && currency === 'roziv';
    const message = isLess ? messages.lessThenMinRoziv : (amountMessages[currency] ?? messages.rozivAmount);
    return { words: formatMessage(message, { amount }), length: String(amount).length, message };
  };

  // Its digits are all of one width, and measuring costs frames: a count does it only for a longer figure.
  const fit = (length: number) => {
    fittedLength.current = length;
    fitLine(line.current);
  };

  const shown = useCounting({
    value,
    skipAnimation,
    delay,
    onStart,
    onFinish,
    onGrow: () => pulse.set(withTiming(1)),
    onShrink: () => pulse.set(withSpring(0)),
    writeStep(step) {
      const { words, length } = getFigure(step);
      const isWritten = rewriteLine(line.current, words);
      if (isWritten && length > fittedLength.current) fit(length);
      return isWritten;
    },
  });

  const { words, length, message } = getFigure(shown);
  const catchUp = useEffectEvent(() => {
    // React writes only words that differ from those it drew last, and knows nothing of the steps since.
    rewriteLine(line.current, words);
    if (length !== fittedLength.current) fit(length);
  });
  useLayoutEffect(() => void (fittedLength.current = 0), [message]);
  useLayoutEffect(() => catchUp(), [shown, length, message]);

  return (
    <LabelComponent
      ref={line}
      numberOfLines={1}
      adjustsFontSizeToFit
      allowFontScaling={false}
      style={styles.label}
      testID={`label-${currency}`}
    >
      {words}
    </LabelComponent>
  );
}

interface PulsingProps {
  /** From 0 at rest to 1. */
  pulse: SharedValue<number>;
  offset: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

function Pulsing({ pulse, offset, style, testID, children }: PulsingProps) {
  const towardsEnd = locales.isRTL() ? -offset : offset;
  const grown = useAnimatedStyle(() => ({
    transform: [{ translateX: towardsEnd * pulse.get() }, { scale: 1 + 0.2 * pulse.get() }],
  }));
  return (
    <View style={[styles.place, style]} testID={testID}>
      <Animated.View style={[styles.text, grown]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What grows is as wide as the text, however wide its place is.
  place: { alignItems: 'flex-start' },
  text: { maxWidth: '100%' },
  // Digits of one width keep the label from trembling while it counts.
  label: { maxWidth: '100%', fontVariant: ['tabular-nums'] },
});
