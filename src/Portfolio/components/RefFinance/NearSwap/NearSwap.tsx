import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { triggerHaptic } from 'platform/haptics';
import type { RequestedTransaction } from 'src/Dashboard/components/TransactionRequest/instructions';
import { signAndSendTransactions } from 'src/Dashboard/components/TransactionRequest/signAndSendTransactions';
import { Colors, rem } from 'src/shared/design';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FeeCard } from 'src/shared/ui/FeeableAction/Quote/FeeCard';
import { Action } from './Action';
import { CompactContent } from './GasFees/CompactContent';

interface Props {
  transactions: readonly RequestedTransaction[];
  /** In NEAR. */
  gasFee: string;
  /** The request is being carried out, or closes. */
  loading: boolean;
  /** Right at the swipe. Without its yes nothing is signed. */
  onStart: () => boolean;
  /** Gets the hashes in the order in which the transactions ran. */
  onSuccess: (hashes: string[]) => void;
  /** `done` counts the transactions that were carried out. */
  onFailure: (error: unknown, done: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Has the user approve a swap that the phone itself signs and pays the gas for. @shared */
export function NearSwap({ transactions, gasFee, loading, onStart, onSuccess, onFailure, style }: Props) {
  const dispatch = useAppDispatch();
  const { run, isRunning, swipeKey } = useDirectRun();

  const sign = () => {
    let done = 0;
    if (!onStart()) return;
    triggerHaptic('impactMedium');
    run(
      async () => {
        const onExecuted = () => void done++;
        onSuccess(await dispatch(signAndSendTransactions({ transactions, onExecuted })).unwrap());
      },
      (error) => onFailure(error, done),
    );
  };

  return (
    <View style={[styles.panel, style]}>
      <FeeCard>
        <CompactContent gasFee={gasFee} />
      </FeeCard>
      <Action key={swipeKey} loading={loading || isRunning} onSwipe={sign} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: rem(12), padding: rem(4), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
