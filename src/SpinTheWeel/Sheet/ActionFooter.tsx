/*
 * Builds the footer of a steps prize from up to two columns, the conversion rate and the gas fee,
 * and leaves the footer out when neither applies.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { View } from 'react-native';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { Colors, TextStyles } from 'src/shared/design';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { Band } from './ActionCard';

/**
 * The number pattern keeps at most two decimals and drops trailing zeros: 0.128 is shown as 0.13,
 * and 2 as 2.
 */
const messages = {
  conversion: { id: 'SpinTheWeel.Sheet.ActionFooter.conversion', defaultMessage: 'Steps conversion' },
  conversionRate: {
    id: 'SpinTheWeel.Sheet.ActionFooter.conversionRate',
    defaultMessage: '{roziv} 1={steps} {value, number, ::.##}',
  },
  fee: { id: 'SpinTheWeel.Sheet.ActionFooter.fee', defaultMessage: 'Gas fee' },
  feeValue: {
    id: 'SpinTheWeel.Sheet.ActionFooter.feeValue',
    defaultMessage: '{roziv} {fee, number, ::.##}',
  },
};

interface ColumnProps {
  label: MessageDescriptor;
  value: MessageDescriptor;
  values: Record<string, number>;
}

const Column = ({ label, value, values }: ColumnProps) => (
  <View>
    <TextStyles.Footnote style={{ color: Colors.white60 }}>
      <FormattedMessage {...label} />
    </TextStyles.Footnote>
    <TextStyles.CalloutM>
      <FormattedMessage {...value} values={values} />
    </TextStyles.CalloutM>
  </View>
);

/** What the steps of a prize are worth, if that is known, and what a claim costs. */
export function ActionFooter({ rate }: { rate: number }) {
  const { fee } = useSpinTheWheel();
  // With claim-all on, the fee isn't mentioned here.
  const hasFee = !useClaimAllFeature().isClaimAllEnabled;
  // A rate of 0 stands for one that isn't known. Without this return, a card with neither value
  // would end in an empty band.
  if (!rate && !hasFee) return null;
  // The rate is compared with 0 rather than used as the condition itself, since React Native would
  // try to render a bare 0 as text outside a Text.
  return (
    <Band>
      {rate > 0 && (
        <Column label={messages.conversion} value={messages.conversionRate} values={{ value: rate }} />
      )}
      {hasFee && <Column label={messages.fee} value={messages.feeValue} values={{ fee }} />}
    </Band>
  );
}
