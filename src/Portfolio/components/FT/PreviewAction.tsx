/*
 * Puts a button into the bottom bar that can be pressed only while the amount lies within its
 * limits. On each render findBrokenLimit compares the entry with the minimum and the balance. Its
 * result is either undefined, which leaves the Preview label, or a message with a value, which
 * replaces the label and disables the button.
 */
import { FormattedMessage } from 'react-intl';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { BN, type Tokens } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';
import { BottomBar } from './BottomBar';
import { PillButton } from './PillButton';

const messages = {
  action: { id: 'Portfolio.components.FT.PreviewAction.action', defaultMessage: 'Preview' },
  minimumRozivValue: {
    id: 'Portfolio.components.FT.PreviewAction.minimumRozivValue',
    defaultMessage: 'MIN you can send {roziv}{value, number, ::.######}',
  },
  minimumValue: {
    id: 'Portfolio.components.FT.PreviewAction.minimumValue',
    defaultMessage: 'MIN you can send {value, number, ::.######} {token}',
  },
  maximumRozivValue: {
    id: 'Portfolio.components.FT.PreviewAction.maximumRozivValue',
    defaultMessage: 'MAX you can send {roziv}{value, number, ::.##}',
  },
  maximumValue: {
    id: 'Portfolio.components.FT.PreviewAction.maximumValue',
    defaultMessage: 'MAX you can send {value, number, ::.######} {token}',
  },
};

interface Entry {
  amount: TransferAmount;
  /** The most that can be sent. */
  balance: Tokens;
  minAmount: BN;
  selectedToken: string;
}

interface Props extends Entry {
  bottomInset: number;
  onPress: () => void;
  testID?: string;
}

/** Leads on to the summary, or names the limit that the amount is beyond. */
export function PreviewAction({ bottomInset, onPress, testID, ...entry }: Props) {
  const limit = findBrokenLimit(entry);
  return (
    <BottomBar bottomInset={bottomInset} testID={testID}>
      <PillButton disabled={limit !== undefined} onPress={onPress}>
        <FormattedMessage
          {...(limit?.message ?? messages.action)}
          values={{ value: limit?.value, token: entry.selectedToken }}
        />
      </PillButton>
    </BottomBar>
  );
}

/**
 * Both limits are inclusive. With a minimum of 1 and a balance of 5, an amount of 0.5 names the
 * minimum, 7 names the maximum, and 1 or 5 passes. The minimum is tested first, so if the balance
 * itself is below it, an amount under the minimum is still told about the minimum.
 */
function findBrokenLimit({ amount, balance, minAmount, selectedToken }: Entry) {
  const isRoziv = selectedToken === TokenSymbol.ROZIV;
  // An amount that is no number fails the first comparison and is reported as below the minimum.
  // Testing for "less than" instead would let it through.
  const clear = new BN(amount.clear);
  // What is no number is within neither.
  if (!clear.gte(minAmount)) {
    return {
      message: isRoziv ? messages.minimumRozivValue : messages.minimumValue,
      value: minAmount.toString(),
    };
  }
  if (!clear.lte(balance)) {
    return { message: isRoziv ? messages.maximumRozivValue : messages.maximumValue, value: balance };
  }
  return undefined;
}
