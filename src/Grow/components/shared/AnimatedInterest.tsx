import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDeFiJarsConfig } from '../../hooks/useDeFiJarsConfig';
import { Colors, rem } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { StepsTicker } from 'src/shared/ui/StepsTicker/StepsTicker';
import { StepsTickerStyle } from 'src/shared/ui/StepsTicker/styles';
import { getIntegerAndFractionParts } from 'src/utils/amounts';
import { BN, cut, type Tokens } from 'src/utils/decimal';

interface Props {
  amount: Tokens;
  /** On a Grow home the digits may roll. */
  isForL1Page?: boolean;
  /** Decimals in place of the configured ones. */
  defaultPrecision?: number;
  inputStyle?: AnimatedAmountStyle;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Interest as it runs. What would read as zero gets twice the decimals. */
export function AnimatedInterest({
  amount,
  isForL1Page = false,
  defaultPrecision,
  inputStyle = AnimatedAmountStyle.JAR_BALANCE,
  style,
  testID,
}: Props) {
  const config = useDeFiJarsConfig();
  const usual = defaultPrecision ?? config.precision;
  const value = useMemo(() => new BN(amount), [amount]);
  const precision = value.gt(0) && cut(value, usual).isZero() ? 2 * usual : usual;

  if (isForL1Page && config.isSmoothComponentEnabled) {
    const { integerPart, fractionPart } = getIntegerAndFractionParts(value);
    return (
      <View style={[styles.ticker, style]} testID={testID}>
        <StepsTicker
          icon={<RozivLogoSymbol tint={Colors.tealGreen} width={rem(24)} height={rem(18)} />}
          integer={integerPart}
          fraction={fractionPart}
          precision={precision}
          animating
          animationDuration={config.fakeUpdateRate}
          tickerStyle={StepsTickerStyle.CLAIMABLE_INTEREST}
        />
      </View>
    );
  }
  return (
    <AnimatedAmount
      amount={cut(value, precision).toString()}
      tokenSymbol="ROZIV"
      editable={false}
      alwaysDisplayFraction
      forcedPrecision={precision}
      inputStyle={inputStyle}
      style={style}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ ticker: { flexDirection: 'row' } });
