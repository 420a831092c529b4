/*
 * Stacks a warning, the two transfer cards, a divider and the details for a transfer about to be
 * confirmed. It only passes data down: the network comes from a hook, the rest from props.
 */
import { StyleSheet, View } from 'react-native';
import { Warning } from 'src/MultichainPortfolio/components/Send/InputAmount/SummaryBottomSheet/components/Warning';
import { Colors, rem } from 'src/shared/design';
import type { TransferAmount } from 'src/utils/transferAmount';
import { useNetwork } from '../../hooks/Send/useNetwork';
import { StepBody } from '../Send/StepBody';
import { Transaction } from './Transaction';
import { TransactionDetails } from './TransactionDetails';

interface Props {
  address: string;
  amount: TransferAmount;
  selectedToken: string;
  /**
   * When absent, Transaction shows the network's icon in its place.
   */
  avatar?: string;
  /**
   * Reaches Warning inverted: a known user gives isMeta false, an unknown one true.
   */
  isKnownUser: boolean;
}

/** The summary of a relayed transfer. Its fee is the fee widget's to tell. */
export function SendContainerNew({ address, amount, selectedToken, avatar, isKnownUser }: Props) {
  const network = useNetwork();
  // Spread into both Transaction and TransactionDetails, so the cards and the details cannot show
  // different transfers.
  const transfer = { amount: amount.clear, symbol: selectedToken, address };
  return (
    <StepBody>
      <Warning symbol={selectedToken} network={network.name} isMeta={!isKnownUser} />
      <Transaction {...transfer} avatar={avatar} />
      <View style={styles.divider} />
      <TransactionDetails {...transfer} />
    </StepBody>
  );
}

const styles = StyleSheet.create({ divider: { height: rem(1), backgroundColor: Colors.white10 } });
