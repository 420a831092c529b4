/*
 * Small stateless pieces that the jar cards share: a gradient panel, a progress bar, a date and an
 * amount. They turn plain values into finished elements, so the cards agree on colours, date style
 * and what an unknown figure looks like.
 */
import type { ReactNode } from 'react';
import { FormattedDate, FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { ProgressBar, ProgressBarType } from 'src/shared/ui/ProgressBar';
import type { DecimalValue } from 'src/utils/decimal';

/** Holds the figures of a jar's card. */
export const Panel = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={[Colors.white10, 'rgba(255, 255, 255, 0.02)']} style={styles.panel}>
    {children}
  </LinearGradient>
);

export const TermBar = ({ value, isCompleted = false }: { value: number; isCompleted?: boolean }) => (
  <ProgressBar
    value={value}
    type={isCompleted ? ProgressBarType.GREEN : ProgressBarType.DEFAULT}
    ignoreMargin
  />
);

/**
 * FormattedDate reads a number as milliseconds. Without the factor, 1,700,000,000 seconds would
 * come out as a day in January 1970.
 */
export const CardDate = ({ seconds }: { seconds: number }) => (
  <FormattedDate value={seconds * 1000} year="numeric" month="short" day="numeric" />
);

/** An amount that isn't known is a dash. */
export const Amount = ({ message, value }: { message: MessageDescriptor; value?: DecimalValue }) =>
  value === undefined ? '-' : <FormattedMessage {...message} values={{ amount: value.toString() }} />;

const styles = StyleSheet.create({ panel: { gap: rem(4), padding: rem(16), borderRadius: rem(16) } });
