import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';
import { AnimatedInterest } from './AnimatedInterest';
import { GlassCard } from './GlassCard';
import { looks } from './looks';

interface Props {
  heading: MessageDescriptor;
  /** Small capitals in place of plain text. */
  hasCapitals?: boolean;
  amount: Tokens;
  /** Decimals; those of the live interest when absent. */
  precision?: number;
  /** Stands under the card. */
  footnote?: MessageDescriptor;
  /** Stand in the card, under the amount. */
  children?: ReactNode;
  headingTestID?: string;
  footnoteTestID?: string;
  /** The amount's test id. */
  testID?: string;
}

/** What an operation pays out, or has paid. */
export function AmountCard({ heading, hasCapitals, amount, precision, footnote, children, ...ids }: Props) {
  const Heading = hasCapitals ? TextStyles.FootnoteCaps : TextStyles.BodyM;
  return (
    <View style={styles.column}>
      <GlassCard style={styles.card}>
        <Heading style={looks.centredDim} testID={ids.headingTestID}>
          <FormattedMessage {...heading} />
        </Heading>
        <AnimatedInterest
          amount={amount}
          defaultPrecision={precision}
          style={styles.amount}
          testID={ids.testID}
        />
        {children}
      </GlassCard>
      {footnote && (
        <TextStyles.Footnote style={looks.centredDim} testID={ids.footnoteTestID}>
          <FormattedMessage {...footnote} />
        </TextStyles.Footnote>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(12) },
  card: { gap: rem(4), padding: rem(16) },
  amount: { alignSelf: 'center' },
});
