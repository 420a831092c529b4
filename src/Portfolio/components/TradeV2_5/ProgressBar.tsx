/*
 * Draws three dots joined by two lines, with a label under each dot. The status is turned into an
 * index in the list of steps, and every dot, line and label compares its own index with that one.
 * The line that leads to the next step shimmers to show that the trade is still moving.
 */
import { Fragment } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Shimmer } from 'src/shared/ui/Shimmer';

const messages = {
  sending: { id: 'Portfolio.components.TradeV2_5.ProgressBar.sending', defaultMessage: 'Sending to Orderly' },
  processing: { id: 'Portfolio.components.TradeV2_5.ProgressBar.processing', defaultMessage: 'Processing' },
  completed: { id: 'Portfolio.components.TradeV2_5.ProgressBar.completed', defaultMessage: 'Completed' },
};

/**
 * The order is the order of progress, since steps are compared by index. A line is drawn before
 * each step but the first.
 */
const steps = [
  { status: 'pending', label: messages.sending },
  { status: 'processing', label: messages.processing },
  { status: 'completed', label: messages.completed },
];
/**
 * One alignment for each step, matched by index, so that the outer labels sit under the outer
 * dots. A new step needs an entry here too.
 */
const places = [textAlign.start, { textAlign: 'center' }, textAlign.end] as const;
const LIGHT = ['rgba(255, 255, 255, 0)', Colors.white60, 'rgba(255, 255, 255, 0)'] as const;

/** The way of a trade, lit as far as it has come. One that has failed lights nothing. */
export function ProgressBar({ status = 'pending' }: { status?: string }) {
  // For 'processing' this is 1: dots 0 and 1 and the line between them are lit, and the second
  // line shimmers. For 'completed' it is 2, so all is lit and nothing shimmers. A status outside
  // the list, such as 'refund', gives -1, which no index matches.
  const current = steps.findIndex((step) => step.status === status);
  return (
    <View style={styles.column}>
      <View style={styles.track}>
        {steps.map((step, index) => (
          <Fragment key={step.status}>
            {index > 0 && (
              <View style={[styles.line, current >= index && styles.lit]}>
                {current === index - 1 && (
                  <Shimmer colors={LIGHT} locations={[0.25, 0.5, 0.75]} shift={0.7} duration={1500} />
                )}
              </View>
            )}
            <View style={[styles.dot, current >= index && styles.lit]} />
          </Fragment>
        ))}
      </View>
      <View style={styles.labels}>
        {steps.map((step, index) => (
          <TextStyles.Footnote
            key={step.status}
            style={[styles.label, places[index], index === current && styles.current]}
          >
            <FormattedMessage {...step.label} />
          </TextStyles.Footnote>
        ))}
      </View>
    </View>
  );
}

/**
 * The hidden overflow keeps the moving shimmer inside its thin line.
 */
const styles = StyleSheet.create({
  column: { gap: rem(8) },
  track: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: rem(8), height: rem(8), borderRadius: rem(4), backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  lit: { backgroundColor: Colors.white },
  line: { flex: 1, height: rem(2), backgroundColor: 'rgba(255, 255, 255, 0.2)', overflow: 'hidden' },
  labels: { flexDirection: 'row', gap: rem(8) },
  label: { flex: 1, color: Colors.white60 },
  current: { color: Colors.white },
});
