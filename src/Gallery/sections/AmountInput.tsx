/*
 * Shows the animated amount in three ways: as fields that keep what is typed, as a number that
 * grows on a timer, and as a fixed sample of each look. The looks come from `AnimatedAmountStyle`,
 * so a new one gets its shelf without a change here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cfs, TextStyles } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { FeatureFlags } from '../FeatureFlags';
import { Page, Shelf } from '../Shelf';

/** Amounts to type into, one that grows by itself, and every look. */
export default function AmountInput() {
  return (
    <FeatureFlags>
      <Page>
        <View style={styles.fields}>
          <Field tokenSymbol="ROZIV" />
          <Field tokenSymbol="NEAR" />
          <LiveInterest />
        </View>
        {Object.values(AnimatedAmountStyle).map((look) => (
          <Shelf key={look} title={look}>
            <AnimatedAmount
              amount="1234.5"
              tokenSymbol="ROZIV"
              inputStyle={look}
              editable={false}
              alwaysDisplayFraction
            />
          </Shelf>
        ))}
      </Page>
    </FeatureFlags>
  );
}

/**
 * Keeps the typed text in its own state, so the two fields don't affect each other. The symbol is
 * drawn on the right for tokens other than ROZIV, and shrinks with the digits: at a scale of 0.5
 * its size is `cfs(10)`.
 */
function Field({ tokenSymbol }: { tokenSymbol: string }) {
  const [amount, setAmount] = useState('');
  return (
    <AnimatedAmount
      amount={amount}
      tokenSymbol={tokenSymbol}
      onChange={setAmount}
      onRenderRightView={(scale) =>
        tokenSymbol !== 'ROZIV' && (
          <TextStyles.TitleS style={{ fontSize: cfs(20 * scale) }}>{tokenSymbol}</TextStyles.TitleS>
        )
      }
      testID={`field ${tokenSymbol}`}
    />
  );
}

/**
 * Goes from "12.345600" to "12.359300" after the first second. The six digits of `toFixed` match
 * `forcedPrecision`.
 */
function LiveInterest() {
  const [interest, setInterest] = useState(12.3456);
  useEffect(() => {
    // The updater form lets one timer serve the whole life of the component. With `interest` read
    // directly, the empty dependency list would freeze it at its first value.
    const timer = setInterval(() => setInterest((before) => before + 0.0137), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <AnimatedAmount
      amount={interest.toFixed(6)}
      tokenSymbol="ROZIV"
      forcedPrecision={6}
      inputStyle="jar_balance_widget"
      editable={false}
      alwaysDisplayFraction
      testID="live"
    />
  );
}

const styles = StyleSheet.create({
  fields: { alignItems: 'center', gap: 16 },
});
