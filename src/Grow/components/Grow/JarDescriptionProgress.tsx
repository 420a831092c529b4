/*
 * Lays out two pairs of figures for a jar's card: the first and last day as two boxes of equal
 * width, and a caption with a value at either end of a progress bar. Dates arrive as numbers and
 * become text in CardDate, whereas the earnings arrive as ready nodes, so the caller settles their
 * wording and number format. Both exported parts are memoized, but nodes that a caller builds
 * inline are new objects on each render and make the earnings draw again.
 */
import { memo, type ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { looks } from '../shared/looks';
import { CardDate } from './cardParts';

const messages = {
  startDate: { id: 'Grow.components.Grow.JarDescriptionProgress.startDate', defaultMessage: 'Started' },
  endDate: { id: 'Grow.components.Grow.JarDescriptionProgress.endDate', defaultMessage: 'Ended' },
};

/** Both are Unix seconds. */
export const JarDescriptionDates = memo(function JarDescriptionDates(
  dates: Record<'startDate' | 'endDate', number>,
) {
  return (
    <View style={looks.row}>
      <DateBox title={messages.startDate} seconds={dates.startDate} />
      <DateBox title={messages.endDate} seconds={dates.endDate} />
    </View>
  );
});

const DateBox = ({ title, seconds }: { title: MessageDescriptor; seconds: number }) => (
  <View style={styles.box}>
    <TextStyles.Footnote style={looks.dim}>
      <FormattedMessage {...title} />
    </TextStyles.Footnote>
    <FittedLine as={TextStyles.CalloutL}>
      <CardDate seconds={seconds} />
    </FittedLine>
  </View>
);

interface EarningsProps extends Record<'startMessage' | 'startValue' | 'endMessage' | 'endValue', ReactNode> {
  /**
   * Leaves the end value in the text style's own colour. Otherwise it is green like a gain, which
   * wouldn't suit the new jar's card, where this place holds the minimum to stake.
   */
  isForNewJar?: boolean;
}

/** The figures at both ends of a progress bar. */
export const JarDescriptionEarnings = memo(function JarDescriptionEarnings(props: EarningsProps) {
  return (
    <View style={looks.row}>
      <View style={styles.start}>
        <TextStyles.Footnote style={looks.dim} testID={jarCreation.startTitle}>
          {props.startMessage}
        </TextStyles.Footnote>
        <TextStyles.CalloutL allowFontScaling={false} style={styles.running} testID={jarCreation.startValue}>
          {props.startValue}
        </TextStyles.CalloutL>
      </View>
      <View style={styles.end}>
        <TextStyles.Footnote style={looks.dim} testID={jarCreation.endTitle}>
          {props.endMessage}
        </TextStyles.Footnote>
        <TextStyles.CalloutL
          allowFontScaling={false}
          style={!props.isForNewJar && styles.profit}
          testID={jarCreation.endValue}
        >
          {props.endValue}
        </TextStyles.CalloutL>
      </View>
    </View>
  );
});

/**
 * The start column takes the free width, while the end column is as wide as its content and
 * shrinks when space is short. Digits of equal width keep the start value from shifting sideways
 * as it changes.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    padding: rem(8),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  start: { flex: 1, alignItems: 'flex-start' },
  end: { flexShrink: 1, alignItems: 'flex-end' },
  running: { fontVariant: ['tabular-nums'] },
  profit: { color: Colors.tealGreen },
});
