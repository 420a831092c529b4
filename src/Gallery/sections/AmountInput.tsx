import { configureStore } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { cfs, Colors, rem, TextStyles } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';

const store = configureStore({ reducer: { config: () => ({ features: {} }) } });

/** Amounts to type into, one that grows by itself, and every look. */
export default function AmountInput() {
  return (
    <Provider store={store}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Field tokenSymbol="ROZIV" />
        <Field tokenSymbol="NEAR" />
        <LiveInterest />
        <View style={styles.looks}>
          {Object.values(AnimatedAmountStyle).map((look) => (
            <View key={look} style={styles.look}>
              <TextStyles.Footnote style={styles.caption}>{look}</TextStyles.Footnote>
              <AnimatedAmount
                amount="1234.5"
                tokenSymbol="ROZIV"
                inputStyle={look}
                editable={false}
                alwaysDisplayFraction
              />
            </View>
          ))}
        </View>
      </ScrollView>
    </Provider>
  );
}

function Field({ tokenSymbol }: { tokenSymbol: string }) {
  const [amount, setAmount] = useState('');
  return (
    <AnimatedAmount
      amount={amount}
      tokenSymbol={tokenSymbol}
      onChange={setAmount}
      onRenderRightView={(scale) =>
        tokenSymbol !== 'ROZIV' && (
          <TextStyles.TitleL style={{ fontSize: cfs(28 * scale) }}>{tokenSymbol}</TextStyles.TitleL>
        )
      }
      testID={`field ${tokenSymbol}`}
    />
  );
}

function LiveInterest() {
  const [interest, setInterest] = useState(12.3456);
  useEffect(() => {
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
  page: { padding: rem(16), gap: rem(16), alignItems: 'center' },
  looks: { alignSelf: 'stretch', gap: rem(12) },
  look: { alignItems: 'flex-start' },
  caption: { color: Colors.white60 },
});
