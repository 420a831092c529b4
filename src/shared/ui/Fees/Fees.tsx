/*
 * Lists the fees of an operation in a panel, one row for each. `Fees` turns each title into plain
 * text, and `FeeRow` picks the look and the number format by the fee's style and token. A fee that
 * can explain itself becomes a button with an info icon; the others can't be pressed.
 */
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';

/**
 * Both round to four decimals at most: 0.12346 shows as 0.1235, and 0.00004 as 0.
 */
const messages = {
  rozivValue: { id: 'shared.ui.Fees.Fees.rozivValue', defaultMessage: '{roziv} {value, number, ::.####}' },
  value: { id: 'shared.ui.Fees.Fees.value', defaultMessage: '{value, number, ::.####} {token}' },
};

/**
 * Numbered from 0, so `PRIMARY` is falsy. The default in `FeeRow` replaces only undefined and
 * keeps it, which `||` wouldn't.
 */
export enum FeeStyle {
  PRIMARY,
  SECONDARY,
  TERTIARY,
}

export interface Fee {
  /** Different for each row of a list. */
  title: string | MessageDescriptor;
  value: number;
  token?: string;
  style?: FeeStyle;
  /** Explains the fee. */
  onPress?: () => void;
}

/**
 * Each style needs an entry, as `FeeRow` takes the label's component and both colours from here
 * without a fallback.
 */
const looks = {
  [FeeStyle.PRIMARY]: { Label: TextStyles.Footnote, color: Colors.white, amountColor: Colors.white },
  [FeeStyle.SECONDARY]: { Label: TextStyles.Footnote, color: Colors.white60, amountColor: Colors.white },
  [FeeStyle.TERTIARY]: { Label: TextStyles.CalloutM, color: Colors.white80, amountColor: Colors.white80 },
};

interface Props {
  fees: readonly Fee[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What an operation costs, fee by fee. */
export function Fees({ fees, style, testID }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.panel, style]} testID={testID}>
      {fees.map((fee) => {
        // Translated before the row is made, since the text is also the row's key and test id. Two
        // fees with the same text would clash as keys, even if their descriptors differ.
        const title = typeof fee.title === 'string' ? fee.title : formatMessage(fee.title);
        // The title comes after the spread, so that the text replaces a descriptor.
        return <FeeRow key={title} {...fee} title={title} />;
      })}
    </View>
  );
}

/**
 * A fee without a token counts as ROZIV and takes that token's own message. With the token NEAR, a
 * value of 0.5 reads "0.5 NEAR".
 */
function FeeRow({
  title,
  value,
  token = 'ROZIV',
  style = FeeStyle.SECONDARY,
  onPress,
}: Fee & { title: string }) {
  const { Label, color, amountColor } = looks[style];
  return (
    <View style={styles.row} testID={title}>
      <TouchableOpacity role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.label}>
        <Label style={[styles.title, { color }]} testID={jarCreation.feesLabel}>
          {title}
        </Label>
        {onPress && <Icon type={IconType.INFO} color={color} testID={jarCreation.info} />}
      </TouchableOpacity>
      <TextStyles.CalloutM style={{ color: amountColor }} testID={jarCreation.feeValue}>
        <FormattedMessage
          {...(token === 'ROZIV' ? messages.rozivValue : messages.value)}
          values={{ value, token }}
        />
      </TextStyles.CalloutM>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: rem(8),
    padding: rem(16),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(16) },
  label: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: rem(4), ...touchReach(rem(8)) },
  title: { flexShrink: 1 },
});
