/*
 * Shows how far locked tokens have unlocked, as a panel with two rows of figures around an
 * animated bar. The period and the percentage come from useUnlockPeriod, while the monthly rate
 * and the unlocked sum come from the store; the rate's selector depends on the period's length.
 * Amounts are shortened and given the locale's decimal sign before they are put into messages. The
 * bar starts empty and fills to the percentage after a short delay.
 */
import { useEffect, useMemo, type ReactNode } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useUnlockPeriod } from 'src/Portfolio/hooks/useUnlockPeriod';
import {
  getFormattedTotalUnlockedRozivBalance,
  makeGetTotalLockedBalanceRate,
} from 'src/shared/chain/balances/balancesSelectors';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { DEFAULT_TOKEN_PRECISION } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { cut, type Tokens } from 'src/utils/decimal';
import { withDecimalSign } from 'src/utils/getDecimalSign';

/**
 * The messages with a plural need value as a number. The rate and the balance get a string that is
 * already formatted, so they insert it as it is.
 */
const messages = {
  unlocking: {
    id: 'Dashboard.components.DetailedBalance.Progress.unlocking',
    defaultMessage: 'Unlocking rate:',
  },
  unlocked: {
    id: 'Dashboard.components.DetailedBalance.Progress.unlocked',
    defaultMessage: 'Unlocked so far',
  },
  rate: { id: 'Dashboard.components.DetailedBalance.Progress.rate', defaultMessage: '{roziv}{value}/month' },
  balance: { id: 'Dashboard.components.DetailedBalance.Progress.balance', defaultMessage: '{roziv}{value}' },
  timePassed: {
    id: 'Dashboard.components.DetailedBalance.Progress.timePassed',
    defaultMessage: 'Time passed',
  },
  timePassedDays: {
    id: 'Dashboard.components.DetailedBalance.Progress.timePassedDays',
    defaultMessage: '{value} {value, plural, one {day} other {days}}',
  },
  timePassedMonths: {
    id: 'Dashboard.components.DetailedBalance.Progress.timePassedMonths',
    defaultMessage: '{value} {value, plural, one {month} other {months}}',
  },
  timeToUnlock: {
    id: 'Dashboard.components.DetailedBalance.Progress.timeToUnlock',
    defaultMessage: 'Time to unlock',
  },
  timeToUnlockMonths: {
    id: 'Dashboard.components.DetailedBalance.Progress.timeToUnlockMonths',
    defaultMessage: '{value} months',
  },
};

/**
 * The last count of months still told in days: with monthsPassed at 3 the text uses daysPassed, as
 * in "95 days", and from 4 on it reads "4 months".
 */
const MONTHS_TOLD_IN_DAYS = 3;
/**
 * In milliseconds. With the duration below, the bar comes to rest about 1.2 seconds after the
 * effect runs.
 */
const FILL_DELAY = 200;
const FILLING = { duration: 1000, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** How far the user's lock-ups have unlocked. */
export function Progress() {
  const intl = useIntl();
  // The order matters: the amount is cut to the token precision as a decimal first, and only then
  // turned into text whose decimal sign can be replaced for the locale.
  const shorten = (amount: Tokens) => withDecimalSign(intl, cut(amount, DEFAULT_TOKEN_PRECISION).toString());
  const { months, monthsPassed, daysPassed, percent } = useUnlockPeriod();
  // The factory builds a selector for one number of months. Memoising it keeps the same selector
  // between renders, so anything it caches survives until months changes.
  const rate = useAppSelector(useMemo(() => makeGetTotalLockedBalanceRate(months), [months]));
  const unlocked = useAppSelector(getFormattedTotalUnlockedRozivBalance);

  // A shared value lets the width animate without a React render for each frame.
  const filled = useSharedValue(0);
  // Runs on mount and again when percent changes; a later change animates from the width reached
  // so far, not from zero. The effect returns nothing that React would have to clean up.
  useEffect(() => filled.set(withDelay(FILL_DELAY, withTiming(percent, FILLING))), [filled, percent]);
  // The percentage is used as a width of the track. It isn't clamped here, though the track's
  // hidden overflow would cut off anything beyond 100.
  const filling = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));

  // Text and value are chosen together, so that a count of days can't end up in the message for
  // months.
  const timePassed =
    monthsPassed > MONTHS_TOLD_IN_DAYS
      ? { text: messages.timePassedMonths, value: monthsPassed }
      : { text: messages.timePassedDays, value: daysPassed };

  // Assistive technology gets the final percentage at once, not the animated one. It is truncated,
  // so 99.9 is announced as 99 and 100 appears only when it is reached.
  return (
    <View style={styles.panel}>
      <Row>
        <Figure label={messages.unlocking} text={messages.rate} value={shorten(rate)} />
        <Figure label={messages.unlocked} text={messages.balance} value={shorten(unlocked)} isAtEnd />
      </Row>
      <View
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.trunc(percent)}
        style={styles.track}
      >
        <Animated.View style={[styles.fill, filling]} />
      </View>
      <Row>
        <Figure label={messages.timePassed} {...timePassed} />
        <Figure label={messages.timeToUnlock} text={messages.timeToUnlockMonths} value={months} isAtEnd />
      </Row>
    </View>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

interface FigureProps {
  label: MessageDescriptor;
  text: MessageDescriptor;
  value: string | number;
  isAtEnd?: boolean;
}

/**
 * The {roziv} placeholder isn't among the values given here, so it has to come from the intl
 * provider's defaults. FittedLine holds the value because the two figures share the row's width
 * equally and a long amount has little room.
 */
const Figure = ({ label, text, value, isAtEnd }: FigureProps) => (
  <View style={[styles.figure, isAtEnd && styles.atEnd]}>
    <TextStyles.Footnote style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.Footnote>
    <FittedLine as={TextStyles.CalloutL}>
      <FormattedMessage {...text} values={{ value }} />
    </FittedLine>
  </View>
);

/**
 * The fill's height is a percentage too, so the track alone sets the bar's thickness.
 */
const styles = StyleSheet.create({
  panel: { gap: rem(12), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white10 },
  row: { flexDirection: 'row', gap: rem(12) },
  figure: { flex: 1 },
  atEnd: { alignItems: 'flex-end' },
  label: { color: Colors.white60 },
  track: { height: rem(8), borderRadius: rem(4), overflow: 'hidden', backgroundColor: Colors.white10 },
  fill: { height: '100%', borderRadius: rem(4), backgroundColor: Colors.white },
});
