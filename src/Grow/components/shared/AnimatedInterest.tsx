import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDeFiJarsConfig } from 'src/Grow/hooks/useDeFiJarsConfig';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { BN, cut } from 'src/utils/decimal';

interface Props {
  /** In whole tokens. */
  amount: string;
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
  defaultPrecision,
  inputStyle = AnimatedAmountStyle.JAR_BALANCE,
  style,
  testID,
}: Props) {
  const config = useDeFiJarsConfig();
  const usual = defaultPrecision ?? config.precision;
  const value = useMemo(() => new BN(amount), [amount]);
  const precision = value.gt(0) && cut(value, usual).isZero() ? 2 * usual : usual;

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
